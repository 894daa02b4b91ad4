import { Bloc } from '../../base/bloc';
import { appHolders } from '../../base/bloc_react';
import { Model, local } from '../../base/model';
import { Account } from '../services/accounts/account';
import { signedInCustomer } from '../services/signed_in_customer';
import { AccountSettingsDataProvider } from './account_settings_data_provider';

export class AccountSettingsLoadData {
  readonly kind = 'AccountSettingsLoadData';
}
/** A visit to the settings begins: what was read before it may be out of date. */
export class DistrustRecord {
  readonly kind = 'DistrustRecord';
}
/** Follows a load for this visit. */
class ConfirmRecord {
  readonly kind = 'ConfirmRecord';
}
export class EmailChanged {
  constructor(readonly email: string) {}
}
type AccountSettingsEvent = AccountSettingsLoadData | DistrustRecord | ConfirmRecord | EmailChanged;

class AccountSettingsState extends Model({
  data: local<Account>(),
  hasFailed: local<boolean>(),
  isConfirmed: local<boolean>(),
}) {
  /** The record, if it was read for this visit. No other may say whether there is a PIN to overwrite. */
  get confirmed() {
    return this.isConfirmed ? this.data : undefined;
  }
}

/** The customer's contact data and PIN as the insurer has them on file. */
export class AccountSettingsBloc extends Bloc<AccountSettingsEvent, AccountSettingsState> {
  get initialState() {
    return new AccountSettingsState({});
  }

  async *mapEventToState(event: AccountSettingsEvent) {
    if (event instanceof AccountSettingsLoadData) yield* this.load();
    else if (event instanceof DistrustRecord) yield this.state.copyWith({ isConfirmed: false });
    else if (event instanceof ConfirmRecord) yield this.state.copyWith({ isConfirmed: true });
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
  appHolders.find(AccountSettingsBloc).add(new AccountSettingsLoadData()).add(new ConfirmRecord());
}
