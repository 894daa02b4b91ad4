import { Bloc } from '../../base/bloc';
import { BioAuthProvider } from '../common/biometrics/bio_auth_provider';
import { messageOfError } from '../services/client/exceptions';
import type { Identity } from '../services/identity/identity';
import { AccountSettingsDataProvider } from './account_settings_data_provider';

export class UpdatePasswordEvent {
  constructor(
    readonly identity: Identity,
    readonly password: string,
    readonly newPassword: string,
  ) {}
}

class ProfileInfoState {}
class ProfileInfoInitialState extends ProfileInfoState {}
export class ProfileInfoLoadingState extends ProfileInfoState {}
export class UpdatePasswordSuccessState extends ProfileInfoState {
  /** The customer as signed in with the new password. */
  constructor(readonly identity: Identity) {
    super();
  }
}
export class ProfileInfoErrorState extends ProfileInfoState {
  constructor(readonly errorMessage: string) {
    super();
  }
}

/** Sends one change of the customer's own data; each page that changes some has a holder of its own. */
export class ProfileInfoBloc extends Bloc<UpdatePasswordEvent, ProfileInfoState> {
  get initialState() {
    return new ProfileInfoInitialState();
  }

  async *mapEventToState({ identity, password, newPassword }: UpdatePasswordEvent) {
    yield new ProfileInfoLoadingState();
    try {
      const { tokens } = await AccountSettingsDataProvider.updateUsernamePassword(identity, password, { newPassword });
      // The change counts from here on, whatever becomes of the copy on the device.
      await this.orReport(BioAuthProvider.followChangedCredentials(identity.user?.userName, { password: newPassword }));
      // The reset that forced the change is over.
      const user = identity.user?.without('accountStatus').copyWith({ password: newPassword });
      const signedIn = identity.copyWith({ user, tokens: identity.tokens?.copyWith({ ...tokens }) });
      yield new UpdatePasswordSuccessState(signedIn);
    } catch (error) {
      yield new ProfileInfoErrorState(messageOfError(error));
    }
  }
}
