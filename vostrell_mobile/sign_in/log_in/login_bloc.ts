import { Bloc } from '../../../base/bloc';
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
export class CheckingForBioAuthentication {
  constructor(readonly fromButton: boolean) {}
}
export class EnrollInBioAuth {
  readonly kind = 'EnrollInBioAuth';
  constructor(
    readonly userName?: string,
    readonly password?: string,
  ) {}
}
export class LoginBioAuthDeclinedEvent {
  readonly kind = 'LoginBioAuthDeclinedEvent';
}
export class LoginCodeRequestedEvent {
  readonly kind = 'LoginCodeRequestedEvent';
  constructor(readonly contactType?: string) {}
}
export class LoginCodeSubmittedMfaEvent {
  constructor(readonly code: string) {}
}
export class LoginNewCodeRequestedEvent {
  readonly kind = 'LoginNewCodeRequestedEvent';
}
type LoginEvent =
  | GenerateDevicePrint
  | AttemptLogin
  | CheckingForBioAuthentication
  | EnrollInBioAuth
  | LoginBioAuthDeclinedEvent
  | LoginCodeRequestedEvent
  | LoginCodeSubmittedMfaEvent
  | LoginNewCodeRequestedEvent;

/** The sign-in in progress: who signs in, and the passcode that has to confirm it. */
class LoginState {
  constructor(
    readonly identity?: Identity,
    readonly otp?: OneTimePassCode,
  ) {}
}
class LoginInitial extends LoginState {}
export class AwaitingLoginResult extends LoginState {}
export class SuccessfulLogin extends LoginState {}
/** The account was reset by the insurer: signed in only after a change of the password. */
export class CsrResetState extends LoginState {}
export class AwaitingBioAuthEnrollment extends LoginState {}
export class BackFromBioAuthEnrollment extends LoginState {}
class HasBeenBioAuthenticated extends LoginState {}
class NotBioAuthenticated extends LoginState {}
class LoginOneTimePassCodeActiveState extends LoginState {}
export class LoginCodeAcceptedState extends LoginState {}
class LoginReturningToIdentityChallengeState extends LoginState {}

/** The service wants a passcode before it lets the customer in. */
export class AwaitingOtpConfirmation extends LoginState {
  constructor(
    readonly isPushEnabled: boolean,
    identity?: Identity,
  ) {
    super(identity);
  }
}
class LoginFailure extends LoginState {
  constructor(
    readonly message: string,
    { identity, otp }: LoginState,
  ) {
    super(identity, otp);
  }
}
export class UnsuccessfulLogin extends LoginFailure {}
export class LoginUnsuccessfulOtpConfirmationState extends LoginFailure {}
export class LoginCodeVerificationErrorState extends LoginFailure {}

/** Signs in, with all that may stand between the password and the home. The pages hand the identity to `AuthBloc`. */
export class LoginBloc extends Bloc<LoginEvent, LoginState> {
  get initialState() {
    return new LoginInitial();
  }

  async *mapEventToState(event: LoginEvent) {
    const { identity, otp } = this.state;
    if (event instanceof GenerateDevicePrint) yield* this.generateDevicePrint();
    else if (event instanceof AttemptLogin) yield* this.attemptLogin(event);
    else if (event instanceof CheckingForBioAuthentication) yield* this.checkForBioAuth(event);
    else if (event instanceof EnrollInBioAuth) yield* this.enroll(event);
    else if (event instanceof LoginBioAuthDeclinedEvent) yield* this.declineBioAuth();
    else if (event instanceof LoginCodeRequestedEvent) yield* this.requestCode(event);
    else if (event instanceof LoginCodeSubmittedMfaEvent) yield* this.submitCode(event);
    else if (event instanceof LoginNewCodeRequestedEvent) {
      yield new LoginReturningToIdentityChallengeState(identity, otp);
    }
  }

  private async *generateDevicePrint() {
    try {
      await deviceDetails();
    } catch {
      yield new UnsuccessfulLogin(generalMessage, this.state);
    }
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
        yield new AwaitingOtpConfirmation(await PushNotificationProvider.isPushEnabled(), identity);
      } else if (response.statusCode !== 201 || !identity) {
        yield new UnsuccessfulLogin(messageToShow(response), this.state);
      } else {
        yield await this.letIn(identity, SuccessfulLogin, async () => {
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
      yield new UnsuccessfulLogin(messageOfError(error), this.state);
    }
  }

  private async *checkForBioAuth({ fromButton }: CheckingForBioAuthentication) {
    const isConfirmed = await this.orReport(BioAuthProvider.checkForBioAuth(fromButton));
    const { identity } = this.state;
    if (isConfirmed) {
      yield new HasBeenBioAuthenticated(identity);
      yield* this.attemptLogin();
    } else yield new NotBioAuthenticated(identity);
  }

  /** The customer is signed in by now, whatever comes of the enrolment. */
  private async *enroll({ userName, password }: EnrollInBioAuth) {
    await this.orReport(BioAuthProvider.bioAuthEnrollment(new User({ userName, password })));
    yield new BackFromBioAuthEnrollment(this.state.identity);
  }

  private async *declineBioAuth() {
    await this.orReport(BioAuthProvider.declineBioAuth());
    yield new BackFromBioAuthEnrollment(this.state.identity, this.state.otp);
  }

  private async *requestCode({ contactType }: LoginCodeRequestedEvent) {
    const { identity } = this.state;
    try {
      const sent = await OtpsProvider.generateMfaPassCode({ contactType, userName: identity?.user?.userName });
      yield new LoginOneTimePassCodeActiveState(identity, sent);
    } catch (error) {
      yield new LoginUnsuccessfulOtpConfirmationState(
        isOutage(error) ? generalMessage : messageOfError(error),
        this.state,
      );
    }
  }

  private async *submitCode({ code }: LoginCodeSubmittedMfaEvent) {
    const { identity, otp } = this.state;
    try {
      const response = await IdentitiesProvider.submitOneTimePassCode(code, otp?.device, identity);
      const confirmed = response.identity;
      if (response.statusCode !== 201 || !confirmed || !identity) {
        yield new LoginCodeVerificationErrorState(
          isOutage(response) ? generalMessage : messageToShow(response),
          this.state,
        );
        return;
      }
      const { firstName, lastName } = confirmed.user ?? {};
      const accepted = identity.copyWith({
        user: identity.user?.copyWith({ firstName, lastName }),
        tokens: confirmed.tokens,
        authority: confirmed.authority,
      });
      yield await this.letIn(accepted, LoginCodeAcceptedState, () => rememberDevice(confirmed));
    } catch (error) {
      yield new LoginCodeVerificationErrorState(messageOfError(error), this.state);
    }
  }

  /** The service agrees. A forced change of the password comes first, then the offer of biometric sign-in. */
  private async letIn(identity: Identity, success: typeof SuccessfulLogin, keep: () => Promise<void>) {
    const mustChangePassword = identity.user?.accountStatus === 'CSRRESET';
    if (!mustChangePassword && (await BioAuthProvider.shouldNavigateToBioAuthRegistration())) {
      return new AwaitingBioAuthEnrollment(identity);
    }
    await this.orReport(keep());
    return mustChangePassword ? new CsrResetState(identity) : new success(identity);
  }
}

const { getValue, saveValue } = AppSettingsProvider;

/** With its token the service knows this device again and asks for no passcode. */
async function rememberDevice({ device }: Identity) {
  const token = device?.deviceToken;
  if (token) await saveValue('deviceToken', token);
}
