import type { Provided } from '../../../base/bloc_react';
import { GeolocationBloc } from './geolocation_bloc';

export const placesHolders: Provided = [[GeolocationBloc, () => new GeolocationBloc()]];
