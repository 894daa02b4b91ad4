import type { Provided } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import { ContextBloc } from '../common/collections/context_bloc';
import { HomePage } from './home_page';

interface HomeRoutes {
  '/baseScrollCollection': Route<'misc'>;
}
declare module '../../base/routes' {
  interface Routes extends HomeRoutes {}
}

export const homeRoutes: RouteTables<HomeRoutes> = {
  misc: { '/baseScrollCollection': () => <HomePage /> },
};
export const homeHolders: Provided = [[ContextBloc, () => new ContextBloc()]];
