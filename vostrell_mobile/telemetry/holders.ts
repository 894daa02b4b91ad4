import type { Provided } from '../../base/bloc_react';
import { CtmEventsBloc } from './ctm_events_bloc';

export const telemetryHolders: Provided = [[CtmEventsBloc, () => new CtmEventsBloc()]];
