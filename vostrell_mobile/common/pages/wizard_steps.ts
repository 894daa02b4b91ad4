import { navigator, page } from '../../../base/navigator';
import { Argument, type Given, type RouteOf, type Routes } from '../../../base/routes';

/** What analytics call a step; where that varies, it follows from what the page is opened with. */
type ScreenName<Payload> = string | ((payload: Payload) => string);

/** The steps of a wizard: by route name and in their order, each with its screen name. */
export function wizardSteps<Feature extends string, Step extends RouteOf<Feature>>(
  feature: Feature,
  screens: { [Name in Step]: ScreenName<Routes[Name]['payload']> },
) {
  type Opening<Name extends Step> = [step: Name, ...Given<Routes[Name]['payload']>];

  function screenOf<Name extends Step>(...[step, payload]: Opening<Name>): string {
    const screen: ScreenName<any> = screens[step];
    return typeof screen === 'string' ? screen : screen(payload);
  }

  function pageOf<Name extends Step>(...[step, ...given]: Opening<Name>) {
    return page<Name>(feature as never, new Argument(step, screenOf(step, ...given), ...given));
  }

  return {
    screenOf,
    pageOf,
    /** The way on always opens a new page, so that Back leads to the step before. */
    open: <Name extends Step>(...opening: Opening<Name>) => void navigator.push(pageOf(...opening)),
  };
}
