import type { Provided } from '../../base/bloc_react';
import type { RouteTables } from '../../base/navigator';
import { ContextBloc } from '../common/collections/context_bloc';
import { BaseScrollCollection } from './base_scroll_collection';

export const homeRoutes: RouteTables = { misc: { '/baseScrollCollection': () => <BaseScrollCollection /> } };
export const homeHolders: Provided = [[ContextBloc, () => new ContextBloc()]];
