import { Bloc, Failure } from '../../../base/bloc';
import { AccountSettingsDataProvider } from '../../account_settings/account_settings_data_provider';
import { updateKeptCredentials } from '../../common/kept_credentials';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { Account } from '../../services/accounts/account';
import { AccountsProvider } from '../../services/accounts/accounts_provider';
import { ContactPoint } from '../../services/accounts/contact_point';
import {
  MobileException,
  isOutage,
  isOutcomeUnknown,
  messageOfError,
  messageToShow,
} from '../../services/client/exceptions';
import { deviceDetails } from '../../services/identity/device_info_provider';
import { Identity } from '../../services/identity/identity';
import { OtpsProvider } from '../../services/identity/otps_provider';
import { User } from '../../services/identity/user';
import { generalMessage } from '../../settings';
import { BaseAuthenticationState, type IdentityChallengeArguments } from '../auth_flow';
import { checkPasscode } from '../passcode/passcode_check';

export class FupCodeRequestedEvent {
  constructor(
    readonly contactPointType: string | undefined,
    readonly customer: IdentityChallengeArguments,
  ) {}
}
export class FupOtpCodeSubmittedEvent {
  constructor(readonly otp: string) {}
}
export class UpdateUsernamePasswordEvent {
  constructor(
    readonly newPassword: string,
    /** Whether the customer accepted the electronic service agreement just now. */
    readonly acceptsAgreement: boolean,
    /** The new user name; without one the held one stays. */
    readonly userName?: string,
  ) {}
}
type FupEvent = FupCodeRequestedEvent | FupOtpCodeSubmittedEvent | UpdateUsernamePasswordEvent;

/** The recovery in progress. Once the passcode is accepted, its `id` is the key that changes the credentials. */
class FupState extends BaseAuthenticationState {
  /** The customer as signed in, once the credentials are changed. */
  readonly identity?: Identity;
}
export class CodeRequestRefused extends FupState {}
export class RejectedCodeState extends FupState {
  constructor(
    readonly message: string,
    { user, otp }: FupState,
    /** 1, or 2 for every later one. */
    readonly attempt: number,
  ) {
    super(user, otp);
  }
}

const esaVersion = '2.0';

const mayBeChanged = mayHaveGoneThrough('your change', 'Please check whether you can log in with your new password.');

/** Gives a customer who forgot the user name or password new ones, once a code has confirmed the identity. */
export class FupBloc extends Bloc<FupEvent, FupState> {
  get initialState() {
    return new FupState();
  }

  async *mapEventToState(event: FupEvent) {
    if (event instanceof FupCodeRequestedEvent) yield* this.requestCode(event);
    else if (event instanceof FupOtpCodeSubmittedEvent) yield* this.submitCode(event);
    else if (event instanceof UpdateUsernamePasswordEvent) yield* this.updateUsernamePassword(event);
  }

  private async *requestCode({ contactPointType, customer }: FupCodeRequestedEvent) {
    const { ecn, guid, accountStatus, userName, esaCompliant } = customer;
    const user = new User({ ecn, guid, accountStatus, userName, esaCompliant, contactPoints: [] });
    try {
      yield new FupState(user, await OtpsProvider.generatePassCode({ contactType: contactPointType, ecn }));
    } catch (error) {
      if (error instanceof MobileException && !isOutage(error)) yield new CodeRequestRefused(user);
      else {
        yield new FupState(user); // an earlier code counts no more
        yield new Failure(generalMessage);
      }
    }
  }

  private async *submitCode({ otp: code }: FupOtpCodeSubmittedEvent) {
    const attempt = this.state instanceof RejectedCodeState ? 2 : 1;
    const { user, otp } = this.state;
    const check = await checkPasscode(otp, code);
    if (check instanceof Failure) yield check;
    else if (check.accepted) yield new FupState(user, check.accepted);
    else yield new RejectedCodeState(check.message, this.state, attempt);
  }

  private async *updateUsernamePassword({ newPassword, acceptsAgreement, userName }: UpdateUsernamePasswordEvent) {
    const { user = new User({}), otp } = this.state;
    try {
      const response = await AccountsProvider.updateUsernamePassword({
        type: 'RESET',
        guid: user.guid,
        deviceDetails: await deviceDetails(),
        verificationKey: otp?.id,
        newPassword,
        newUsername: userName,
      });
      const { statusCode, message, account } = response;
      if (statusCode !== 200 || !account?.tokens) {
        const reason = isOutage(response) ? generalMessage : messageToShow({ message });
        yield new Failure(statusCode === 200 || isOutcomeUnknown(response) ? mayBeChanged : reason);
        return;
      }
      // The new credentials count from here on, whatever becomes of the rest.
      await this.orReport(updateKeptCredentials(user.userName, { userName, password: newPassword }));
      if (acceptsAgreement) {
        await this.orReport(
          AccountsProvider.updateAccount(user.guid, new Account({ device: otp?.device, esaVersion })),
        );
      }
      const settings = await this.orReport(
        AccountSettingsDataProvider.fetchAccountInfo({ guid: user.guid, idToken: account.tokens.idToken }),
      );
      const identity = new Identity({
        rememberDevice: false,
        device: otp?.device,
        tokens: account.tokens,
        user: user
          .copyWith(settings ? onFile(settings) : {})
          .copyWith({ ...account.user, contactPoints: undefined })
          .copyWith({ guid: user.guid, userName, password: newPassword }),
      });
      yield { user, otp, identity };
    } catch (error) {
      yield new Failure(messageOfError(error));
    }
  }
}

/** How the customer can be reached, and the PIN. */
const onFile = ({ email, phoneNumber, pin: accountPin }: Account) => ({
  email,
  phoneNumber,
  accountPin,
  contactPoints: [
    ...(email ? [new ContactPoint({ address: email, type: 'email_address' })] : []),
    ...(phoneNumber
      ? [new ContactPoint({ number: phoneNumber, displayNumber: phoneNumber, type: 'phone_number' })]
      : []),
  ],
});
