import { use } from 'react';
import type { Router } from '../base/navigator';
import type { AnyRouteTables, Argument } from '../base/routes';
import { visitorsRoutes } from './visitors/routes';

/** The pages of the first screen, until the others have come. */
let routes: readonly AnyRouteTables[] = [visitorsRoutes];

/** The root calls it soon after the start, so that no page has to wait for it. */
export async function loadLaterFeatures() {
  routes = [visitorsRoutes, ...(await import('./later_features')).laterRoutes];
}

const builderOf = (feature: string, { routeName }: Argument) =>
  routes.map(tables => tables[feature]?.[routeName]).find(found => found);

/** Finds a page by its feature and inner route name. What is wrong with a name shows when the page is built. */
export const featureRouter: Router = (feature, argument) => {
  let loading: Promise<void> | undefined; // one try for each page that is opened
  return {
    name: argument.routeName,
    screen: argument.analyticsClassName,
    build() {
      // Even a fulfilled promise would show the spinner, and React lets that stand for 300 ms.
      const build = loading ? undefined : builderOf(feature, argument);
      if (build) return build(argument.payload);
      return <AwaitedPage loading={(loading ??= loadLaterFeatures())} feature={feature} argument={argument} />;
    },
  };
};

function AwaitedPage({ loading, feature, argument }: { loading: Promise<void>; feature: string; argument: Argument }) {
  use(loading);
  const build = builderOf(feature, argument);
  if (build) return build(argument.payload);
  const isKnown = routes.some(tables => tables[feature]);
  throw new Error(
    isKnown
      ? `The feature "${feature}" declares no route "${argument.routeName}"`
      : `No routes.tsx declares the feature "${feature}"`,
  );
}
