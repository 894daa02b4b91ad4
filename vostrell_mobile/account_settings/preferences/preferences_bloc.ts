import { Bloc } from '../../../base/bloc';
import { signedInCustomer } from '../../services/signed_in_customer';
import { generalMessage } from '../../settings';
import { AccountSettingsDataProvider } from '../account_settings_data_provider';
import type { Preference, PreferencesResponse } from './preferences_response';

export class PreferencesLoadData {
  readonly kind = 'PreferencesLoadData';
}
export class UpdatePreferences {
  constructor(readonly changed: readonly Preference[]) {}
}
export class SavePreference {
  /** The whole list, changed or not. */
  constructor(readonly marketing: readonly Preference[]) {}
}
type PreferencesEvent = PreferencesLoadData | UpdatePreferences | SavePreference;

/** With neither, the record is on its way. */
class PreferencesState {
  constructor(
    /** What the service is known to hold; a failed save leaves it as it was. */
    readonly data?: PreferencesResponse,
    readonly errorMessage?: string,
  ) {}
}

/** The customer's communication preferences. Choices that are not saved yet stay in the forms. */
export class PreferencesBloc extends Bloc<PreferencesEvent, PreferencesState> {
  get initialState() {
    return new PreferencesState();
  }

  async *mapEventToState(event: PreferencesEvent) {
    if (event instanceof PreferencesLoadData) yield this.initialState;
    try {
      yield new PreferencesState(await this.recordAfter(event));
    } catch {
      yield new PreferencesState(this.state.data, generalMessage);
    }
  }

  private async recordAfter(event: PreferencesEvent) {
    const { ecn } = signedInCustomer();
    if (!ecn) throw new Error('Preferences need a customer number');
    if (event instanceof SavePreference) {
      await AccountSettingsDataProvider.updatePreferences(ecn, event.marketing);
      return this.state.data?.copyWith({ marketing: event.marketing });
    }
    if (event instanceof UpdatePreferences) await AccountSettingsDataProvider.updatePreferences(ecn, event.changed);
    return AccountSettingsDataProvider.fetchPreferences(ecn);
  }
}
