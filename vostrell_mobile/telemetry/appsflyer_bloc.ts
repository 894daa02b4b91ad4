import { attribution } from '../../platform/outside_services/attribution';
import { settings } from '../settings';
import { TelemetryBloc } from './telemetry_bloc';

export class InitializeAppsflyer {
  readonly kind = 'InitializeAppsflyer';
}

class AppsflyerBloc extends TelemetryBloc<InitializeAppsflyer> {
  protected report() {
    return attribution.start(settings.keys.appsflyerDeveloper, settings.keys.appStoreId);
  }
}
export const appsflyerBloc = new AppsflyerBloc();
