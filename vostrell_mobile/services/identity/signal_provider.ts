import { reportError } from '../../../platform/outside_services/crash_reporting';
import { ApiProvider } from '../client/api_provider';
import { HeadersProvider } from '../client/headers_provider';

export const SignalProvider = {
  /** Tells the service at start-up who was last signed in here. Nothing waits for it. */
  signal({ ecn, guid }: { ecn: string; guid: string }): void {
    const query = { ecn, guid };
    ApiProvider.get({ path: 'signals', headers: HeadersProvider.getRequestHeaders(), query }).catch(reportError);
  },
};
