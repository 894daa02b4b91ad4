import { Bloc, Failure } from '../../base/bloc';
import { type ChangedCredentials, updateKeptCredentials } from '../common/kept_credentials';
import { mayHaveGoneThrough } from '../common/may_have_gone_through';
import { ContactPoint } from '../services/accounts/contact_point';
import { MobileException, isOutcomeUnknown } from '../services/client/exceptions';
import type { Identity } from '../services/identity/identity';
import { signedInCustomer } from '../services/signed_in_customer';
import { generalMessage } from '../settings';
import { AccountSettingsDataProvider } from './account_settings_data_provider';

export class ChangeUsername {
  constructor(
    readonly identity: Identity,
    readonly entries: { password: string; newUsername: string },
  ) {}
}
export class ChangePassword {
  constructor(
    readonly identity: Identity,
    readonly entries: { password: string; newPassword: string },
  ) {}
}
export class ChangeEmail {
  constructor(readonly address: string) {}
}
export class ChangePhoneNumber {
  /** The digits alone. */
  constructor(readonly number: string) {}
}
export class ChangeAccountPin {
  /** An empty one removes the PIN. */
  constructor(readonly pin: string) {}
}
export type ProfileInfoEvent = ChangeUsername | ChangePassword | ChangeEmail | ChangePhoneNumber | ChangeAccountPin;

/** What the service's answer adds to the customer's entries. */
export interface Saved {
  username?: string;
  /** The customer as signed in with a new password. */
  identity?: Identity;
  pin?: string;
}

/** Sends one change of the customer's own data; each page that changes some has a holder of its own. */
export class ProfileInfoBloc extends Bloc<ProfileInfoEvent, Saved> {
  get initialState(): Saved {
    return {};
  }

  async *mapEventToState(event: ProfileInfoEvent) {
    try {
      yield await this.save(event);
    } catch (error) {
      const reason = error instanceof MobileException ? error.messages.developerMessage : undefined;
      yield new Failure(isOutcomeUnknown(error) ? warningAfter(event) : reason || generalMessage, error);
    }
  }

  private async save(event: ProfileInfoEvent): Promise<Saved> {
    if (event instanceof ChangeUsername) return this.changeUsername(event);
    if (event instanceof ChangePassword) return this.changePassword(event);

    const { user, idToken } = signedInCustomer();
    const account = { guid: user?.guid, idToken };
    if (event instanceof ChangeAccountPin) return AccountSettingsDataProvider.updateAccountPin(account, event.pin);
    if (event instanceof ChangeEmail) {
      const email = new ContactPoint({ type: 'email_address', address: event.address, primary: true });
      await AccountSettingsDataProvider.updateEmail(account, email);
    } else {
      const phone = new ContactPoint({ type: 'phone_number', number: event.number, primary: true });
      await AccountSettingsDataProvider.updatePhoneNumber(account, phone);
    }
    return {};
  }

  private async changeUsername({ identity, entries: { password, newUsername } }: ChangeUsername) {
    const { username } = await AccountSettingsDataProvider.updateUsernamePassword(identity, password, {
      newUsername,
    }).catch(async error => {
      if (isOutcomeUnknown(error) && (await usernameOnFile(identity)) === newUsername) return { username: newUsername };
      throw error;
    });
    await this.tellDevice(identity, { userName: newUsername });
    return { username: username || newUsername };
  }

  private async changePassword({ identity, entries: { password, newPassword } }: ChangePassword) {
    const { tokens } = await AccountSettingsDataProvider.updateUsernamePassword(identity, password, { newPassword });
    await this.tellDevice(identity, { password: newPassword });
    // A reset that forced the change is over.
    const user = identity.user?.without('accountStatus').copyWith({ password: newPassword });
    return { identity: identity.copyWith({ user, tokens: identity.tokens?.copyWith({ ...tokens }) }) };
  }

  /** The change counts already, whatever becomes of the copy on the device. */
  private tellDevice({ user }: Identity, changed: ChangedCredentials) {
    return this.orReport(updateKeptCredentials(user?.userName, changed));
  }
}

async function usernameOnFile({ user, tokens }: Identity) {
  const access = { guid: user?.guid, idToken: tokens?.idToken };
  const account = await AccountSettingsDataProvider.fetchAccountInfo(access).catch(() => undefined);
  return account?.username;
}

function warningAfter(change: ProfileInfoEvent) {
  const warning = (check: string) => mayHaveGoneThrough('your change', `Please check ${check}.`);
  if (change instanceof ChangeUsername) return warning('whether you can log in with your new username');
  if (change instanceof ChangePassword) return warning('whether you can log in with your new password');
  return warning('your profile information in Account Settings');
}
