import type { ReactElement } from 'react';
import type { Router } from '../base/navigator';
import { accountSettingsRoutes } from './account_settings/routes';
import { galleryRoutes } from './gallery/routes';
import { homeRoutes } from './home/routes';
import { plannedRoutes } from './planned_routes';
import { policiesRoutes } from './policies/routes';
import { signInRoutes } from './sign_in/routes';
import { visitorsRoutes } from './visitors/routes';
import { webPagesRoutes } from './web_pages/routes';

const features: readonly Record<string, Record<string, (payload: any) => ReactElement>>[] = [
  accountSettingsRoutes,
  visitorsRoutes,
  signInRoutes,
  homeRoutes,
  policiesRoutes,
  webPagesRoutes,
  galleryRoutes,
  plannedRoutes,
];

/** Finds a page by its feature and inner route name. What is wrong with a name shows when the page is built. */
export const featureRouter: Router = (feature, { routeName, analyticsClassName, payload }) => ({
  name: routeName,
  screen: analyticsClassName,
  build() {
    const build = features.map(routes => routes[feature]?.[routeName]).find(found => found);
    if (build) return build(payload);
    throw features.some(routes => routes[feature]) ? new RouteException(routeName) : new FeatureException(feature);
  },
});

class FeatureException extends Error {
  constructor(name: string) {
    super(
      `${name} does not appear to be a valid feature. it was not caught by any of the cases in this switch case.  check to make sure the feature name is being passed properly and is not null.`,
    );
  }
}

class RouteException extends Error {
  constructor(name: string) {
    super(
      `the route ${name} does not belong in this router. it was not caught by any of the cases in this switch case. check to make sure the route name is being passed properly and is not null.`,
    );
  }
}
