import { navigator, page } from '../../../base/navigator';
import { Argument, type Given, type RouteOf, type Routes } from '../../../base/routes';

/** What analytics call a page; where that varies, it follows from what the page is opened with. */
type ScreenName<Payload> = string | ((payload: Payload) => string);

/** Pages by route name, each with its screen name; those of a wizard in their order. */
export function pagesOf<Feature extends string, Own extends RouteOf<Feature>>(
  feature: Feature,
  screens: { [Name in Own]: ScreenName<Routes[Name]['payload']> },
) {
  type Opening<Name extends Own> = [route: Name, ...Given<Routes[Name]['payload']>];

  function screenOf<Name extends Own>(...[route, payload]: Opening<Name>): string {
    const screen: ScreenName<any> = screens[route];
    return typeof screen === 'string' ? screen : screen(payload);
  }

  function pageOf<Name extends Own>(...[route, ...given]: Opening<Name>) {
    return page<Name>(feature as never, new Argument(route, screenOf(route, ...given), ...given));
  }

  return {
    screenOf,
    pageOf,
    /** The way on always opens a new page, so that Back leads to the page before. */
    open: <Name extends Own>(...opening: Opening<Name>) => void navigator.push(pageOf(...opening)),
  };
}
