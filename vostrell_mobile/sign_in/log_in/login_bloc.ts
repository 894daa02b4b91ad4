import { Bloc, Failure } from '../../../base/bloc';
import { BioAuthProvider } from '../../common/biometrics/bio_auth_provider';
import { refreshRemoteSettings } from '../../common/remote_setting';
import { AppSettingsProvider } from '../../services/app_settings';
import { isOutage, messageOfError, messageToShow } from '../../services/client/exceptions';
import { deviceDetails } from '../../services/identity/device_info_provider';
import { IdentitiesProvider } from '../../services/identity/identities_provider';
import type { Identity } from '../../services/identity/identity';
import type { OneTimePassCode } from '../../services/identity/one_time_pass_code';
import { OtpsProvider } from '../../services/identity/otps_provider';
import { User } from '../../services/identity/user';
import { PushNotificationProvider } from '../../services/push/push_notification_provider';
import { generalMessage } from '../../settings';

/** Asks the device-risk service once at start, so that a sign-in gets its answer at once. */
export class GenerateDevicePrint {
  readonly kind = 'GenerateDevicePrint';
}
export class AttemptLogin {
  constructor(
    readonly userName: string,
    readonly password: string,
  ) {}
}
export class AttemptBioAuthLogin {
  constructor(readonly fromButton: boolean) {}
}
export class BioAuthOfferAnswered {
  constructor(
    readonly isAccepted: boolean,
    readonly user?: Pick<User, 'userName' | 'password'>,
  ) {}
}
export class RequestLoginCode {
  readonly kind = 'RequestLoginCode';
  constructor(readonly contactType?: string) {}
}
export class SubmitLoginCode {
  constructor(readonly code: string) {}
}
type LoginEvent =
  GenerateDevicePrint | AttemptLogin | AttemptBioAuthLogin | BioAuthOfferAnswered | RequestLoginCode | SubmitLoginCode;

/** The sign-in in progress: who signs in, and the passcode that has to confirm it. */
class LoginState {
  constructor(
    readonly identity?: Identity,
    readonly otp?: OneTimePassCode,
  ) {}
}
export class AwaitingLoginResult extends LoginState {}
/** The user name and password are right, whatever else has to come before the home. */
export class AcceptedCredentials extends LoginState {}
export class SuccessfulLogin extends AcceptedCredentials {}
/** The account was reset by the insurer: signed in only after a change of the password. */
export class MustChangePassword extends AcceptedCredentials {}
export class AwaitingBioAuthEnrollment extends AcceptedCredentials {}

/** The service wants a passcode before it lets the customer in. */
export class AwaitingOtpConfirmation extends AcceptedCredentials {
  constructor(
    readonly isPushEnabled: boolean,
    identity?: Identity,
  ) {
    super(identity);
  }
}

/** Signs in, with all that may stand between the password and the home. The pages hand the identity to `AuthBloc`. */
export class LoginBloc extends Bloc<LoginEvent, LoginState> {
  private hasAskedForDevicePrint = false;

  get initialState() {
    return new LoginState();
  }

  async *mapEventToState(event: LoginEvent) {
    if (event instanceof GenerateDevicePrint) yield await this.generateDevicePrint();
    else if (event instanceof AttemptLogin) yield* this.attemptLogin(event);
    else if (event instanceof AttemptBioAuthLogin) yield* this.checkForBioAuth(event);
    else if (event instanceof BioAuthOfferAnswered) yield await this.keepAnswer(event);
    else if (event instanceof RequestLoginCode) yield* this.requestCode(event);
    else yield* this.submitCode(event);
  }

  private async generateDevicePrint() {
    if (this.hasAskedForDevicePrint) return this.state;
    this.hasAskedForDevicePrint = true;
    return deviceDetails().then(
      () => this.state,
      () => new Failure(generalMessage),
    );
  }

  /** With the typed credentials, or those kept for biometric sign-in. */
  private async *attemptLogin(typed?: AttemptLogin) {
    yield new AwaitingLoginResult(this.state.identity);
    try {
      const { userName, password } = typed ?? (await BioAuthProvider.credentials());
      const deviceToken = await getValue('deviceToken');
      const response = await IdentitiesProvider.grabIdentityWithCredentials({
        deviceDetails: await deviceDetails(),
        deviceToken,
        userName,
        password,
      });
      const identity = response.identity?.copyWith(await BioAuthProvider.setup());
      if (response.statusCode === 422) {
        await this.orReport(saveValue('userName', userName));
        yield new AwaitingOtpConfirmation(await PushNotificationProvider.isPushEnabled(), identity);
      } else if (response.statusCode !== 201 || !identity) {
        yield* this.turnAway(messageToShow(response));
      } else {
        yield await this.letIn(identity, async () => {
          await Promise.all([
            saveValue('userName', userName),
            saveValue('guid', identity.user?.guid),
            saveValue('ecn', identity.user?.ecn),
            rememberDevice(identity),
          ]);
          await BioAuthProvider.followChangedCredentials(userName, { password });
        });
        void refreshRemoteSettings(0);
      }
    } catch (error) {
      yield* this.turnAway(messageOfError(error));
    }
  }

  private *turnAway(message: string) {
    yield new LoginState(this.state.identity); // the wait is over
    yield new Failure(message);
  }

  private async *checkForBioAuth({ fromButton }: AttemptBioAuthLogin) {
    const isConfirmed = await this.orReport(BioAuthProvider.checkForBioAuth(fromButton));
    if (isConfirmed) yield* this.attemptLogin();
    else yield new LoginState(this.state.identity);
  }

  /** The customer is signed in by now, whatever comes of the enrolment. */
  private async keepAnswer({ isAccepted, user }: BioAuthOfferAnswered) {
    const credentials = new User({ userName: user?.userName, password: user?.password });
    await this.orReport(isAccepted ? BioAuthProvider.bioAuthEnrollment(credentials) : BioAuthProvider.declineBioAuth());
    return new SuccessfulLogin(this.state.identity);
  }

  private async *requestCode({ contactType }: RequestLoginCode) {
    const { identity } = this.state;
    try {
      const sent = await OtpsProvider.generateMfaPassCode({ contactType, userName: identity?.user?.userName });
      yield new LoginState(identity, sent);
    } catch (error) {
      yield new Failure(isOutage(error) ? generalMessage : messageOfError(error));
    }
  }

  private async *submitCode({ code }: SubmitLoginCode) {
    const { identity, otp } = this.state;
    try {
      const response = await IdentitiesProvider.submitOneTimePassCode(code, otp?.device, identity);
      const confirmed = response.identity;
      if (response.statusCode !== 201 || !confirmed || !identity) {
        yield new Failure(isOutage(response) ? generalMessage : messageToShow(response));
        return;
      }
      const { firstName, lastName } = confirmed.user ?? {};
      const accepted = identity.copyWith({
        user: identity.user?.copyWith({ firstName, lastName }),
        tokens: confirmed.tokens,
        authority: confirmed.authority,
      });
      yield await this.letIn(accepted, () => rememberDevice(confirmed));
    } catch (error) {
      yield new Failure(messageOfError(error));
    }
  }

  /** The service agrees. A forced change of the password comes first, then the offer of biometric sign-in. */
  private async letIn(identity: Identity, keep: () => Promise<void>) {
    await this.orReport(keep());
    if (identity.user?.accountStatus === 'CSRRESET') return new MustChangePassword(identity);
    const isOffered = await BioAuthProvider.shouldNavigateToBioAuthRegistration();
    return isOffered ? new AwaitingBioAuthEnrollment(identity) : new SuccessfulLogin(identity);
  }
}

const { getValue, saveValue } = AppSettingsProvider;

/** With its token the service knows this device again and asks for no passcode. */
async function rememberDevice({ device }: Identity) {
  const token = device?.deviceToken;
  if (token) await saveValue('deviceToken', token);
}
