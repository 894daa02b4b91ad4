import type { Provided } from '../../base/bloc_react';
import type { RouteTables } from '../../base/navigator';
import { BaseScrollCollection } from './base_scroll_collection';
import { ContextBloc } from './context_bloc';

export const homeRoutes: RouteTables = { misc: { '/baseScrollCollection': () => <BaseScrollCollection /> } };
export const homeHolders: Provided = [[ContextBloc, () => new ContextBloc()]];
