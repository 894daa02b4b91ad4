import { Bloc } from '../../base/bloc';
import { appHolders } from '../../base/bloc_react';
import { Model, local } from '../../base/model';
import { Account } from '../services/accounts/account';
import { signedInCustomer } from '../services/signed_in_customer';
import { AccountSettingsDataProvider } from './account_settings_data_provider';

export class AccountSettingsLoadData {
  readonly kind = 'AccountSettingsLoadData';
}
/** True when the customer comes from the home, false once the record has been read for this visit. */
export class BackFromBaseScrollPageEvent {
  constructor(readonly isFromBaseScroll: boolean) {}
}
export class BackFromProfileUpdatePageEvent {
  constructor(readonly email: string) {}
}
type AccountSettingsEvent = AccountSettingsLoadData | BackFromBaseScrollPageEvent | BackFromProfileUpdatePageEvent;

class AccountSettingsState extends Model({
  data: local<Account>(),
  hasFailed: local<boolean>(),
  isFromBaseScroll: local<boolean>(),
}) {
  /** The record, if it was read for this visit. No other may say whether there is a PIN to overwrite. */
  get confirmed() {
    return this.isFromBaseScroll === false ? this.data : undefined;
  }
}

/** The customer's contact data and PIN as the insurer has them on file. */
export class AccountSettingsBloc extends Bloc<AccountSettingsEvent, AccountSettingsState> {
  get initialState() {
    return new AccountSettingsState({});
  }

  async *mapEventToState(event: AccountSettingsEvent) {
    if (event instanceof AccountSettingsLoadData) yield* this.load();
    else if (event instanceof BackFromBaseScrollPageEvent) yield this.state.copyWith(event);
    else yield this.state.copyWith({ data: this.state.data?.copyWith({ email: event.email }) });
  }

  private async *load() {
    yield this.initialState;
    const { user, idToken } = signedInCustomer();
    const data =
      user?.guid &&
      (await AccountSettingsDataProvider.fetchAccountInfo({ guid: user.guid, idToken }).catch(() => undefined));
    // An empty answer is no record: it would read as "no PIN".
    yield new AccountSettingsState(data && !data.equals(new Account({})) ? { data } : { hasFailed: true });
  }
}

export function reloadAccount() {
  appHolders.find(AccountSettingsBloc).add(new AccountSettingsLoadData()).add(new BackFromBaseScrollPageEvent(false));
}
