import { Bloc, Failure, type Loadable } from '../../../base/bloc';
import { appHolders } from '../../../base/bloc_react';
import { dashedPhone } from '../../common/fields/phone_field';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { isOutcomeUnknown, notDone } from '../../services/client/exceptions';
import { signedInCustomer } from '../../services/signed_in_customer';
import { generalMessage } from '../../settings';
import { AccountSettingsDataProvider } from '../account_settings_data_provider';
import { type Preference, PreferencesResponse } from './preferences_response';

export class PreferencesLoadData {
  readonly kind = 'PreferencesLoadData';
}
export class UpdatePreferences {
  constructor(readonly changed: readonly Preference[]) {}
}
export class SaveMarketingPreferences {
  /** The whole list, changed or not. */
  constructor(readonly marketing: readonly Preference[]) {}
}
type PreferencesEvent = PreferencesLoadData | UpdatePreferences | SaveMarketingPreferences;

const mayBeSaved = mayHaveGoneThrough('your changes', 'Please check your choices and save them again to be sure.');

/** What the service is known to hold; a failed save leaves it as it was. */
type PreferencesState = Loadable<PreferencesResponse>;

/** The customer's communication preferences. Choices that are not saved yet stay in the forms. */
export class PreferencesBloc extends Bloc<PreferencesEvent, PreferencesState> {
  get initialState(): PreferencesState {
    return {};
  }

  async *mapEventToState(event: PreferencesEvent) {
    yield* event instanceof PreferencesLoadData ? this.load() : this.save(event);
  }

  private async *load() {
    yield {};
    try {
      yield { data: await AccountSettingsDataProvider.fetchPreferences(customerNumber()) };
    } catch {
      yield { hasFailed: true };
    }
  }

  private async *save(event: UpdatePreferences | SaveMarketingPreferences) {
    try {
      yield { data: await this.recordAfter(event) };
    } catch (error) {
      if (isOutcomeUnknown(error)) yield { data: await this.recordInDoubt(event) };
      yield new Failure(isOutcomeUnknown(error) ? mayBeSaved : generalMessage, error);
    }
  }

  private async recordAfter(event: UpdatePreferences | SaveMarketingPreferences) {
    if (event instanceof SaveMarketingPreferences) {
      await AccountSettingsDataProvider.updatePreferences(customerNumber(), event.marketing);
      return this.state.data?.copyWith({ marketing: event.marketing });
    }
    await AccountSettingsDataProvider.updatePreferences(customerNumber(), event.changed);
    return (await readBack()) ?? this.state.data?.mergedWith(event.changed.map(withNumberToShow));
  }

  /** What may have been changed counts as never chosen, so that the next save sends it either way. */
  private async recordInDoubt(event: UpdatePreferences | SaveMarketingPreferences) {
    const changed = event instanceof UpdatePreferences ? event.changed : [];
    return (
      (await readBack()) ?? this.state.data?.mergedWith(changed.map(one => withNumberToShow(one).without('elected')))
    );
  }
}

export function reloadPreferences() {
  appHolders.find(PreferencesBloc).add(new PreferencesLoadData());
}

function customerNumber() {
  const { ecn } = signedInCustomer();
  if (!ecn) throw notDone('Preferences need a customer number');
  return ecn;
}

/** The record after a save, if the service gives one. */
async function readBack() {
  const record = await AccountSettingsDataProvider.fetchPreferences(customerNumber()).catch(() => undefined);
  return record?.equals(new PreferencesResponse({})) ? undefined : record;
}

/** A change may carry a new number beside the old one's dashed form, which is the service's to renew. */
function withNumberToShow(sent: Preference) {
  const phone = sent.contactPoint;
  return phone?.number
    ? sent.copyWith({ contactPoint: phone.copyWith({ displayNumber: dashedPhone(phone.number) }) })
    : sent;
}
