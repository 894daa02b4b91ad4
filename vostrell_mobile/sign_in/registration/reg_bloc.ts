import { Bloc } from '../../../base/bloc';
import { Account } from '../../services/accounts/account';
import { AccountsProvider } from '../../services/accounts/accounts_provider';
import { ContactPoint } from '../../services/accounts/contact_point';
import { isOutage, isOutcomeUnknown, messageToShow } from '../../services/client/exceptions';
import { Identity } from '../../services/identity/identity';
import { OtpsProvider } from '../../services/identity/otps_provider';
import { User } from '../../services/identity/user';
import { generalMessage } from '../../settings';
import { BaseAuthenticationState, type IdentityChallengeArguments } from '../auth_flow';
import { Outage, beforeOutage } from '../outage';
import { checkPasscode } from '../passcode/passcode_check';

type Customer = Pick<IdentityChallengeArguments, 'ecn' | 'contactPoints'>;

export class GenerateOtp {
  constructor(
    readonly chosenContactMethod: ContactPoint,
    readonly customer: Customer,
  ) {}
}
/** The customer wants the code on a number that is not on record yet. */
export class GoToUpdatePhoneNumberEvent {
  constructor(readonly customer: Customer) {}
}
export class UpdatePhoneNumberEvent {
  /** `phoneNumber` is ten digits. */
  constructor(readonly phoneNumber: string) {}
}
export class OtpSubmittedEvent {
  constructor(readonly otp: string) {}
}
export class ChooseUserNameEvent {
  constructor(
    readonly username: string,
    readonly password: string,
    readonly accountPin?: string,
  ) {}
}
export class RegisterUserEvent {
  constructor(
    readonly email: string,
    /** Digits only. */
    readonly phoneNumber?: string,
  ) {}
}
type RegEvent =
  | GenerateOtp
  | GoToUpdatePhoneNumberEvent
  | UpdatePhoneNumberEvent
  | OtpSubmittedEvent
  | ChooseUserNameEvent
  | RegisterUserEvent;

/** The registration in progress. Once the passcode is accepted, its `id` is the key that opens the account. */
class RegState extends BaseAuthenticationState {}
class RegInitial extends RegState {}
class GeneratedOtp extends RegState {}
class UpdatePhoneNumber extends RegState {}
/** The number is the customer's, and a code is on its way to it. */
export class PhoneNumberVerified extends RegState {}
export class AcceptedOtpState extends RegState {}
class UsernameChosen extends RegState {}

class RegFailure extends RegState {
  constructor(
    readonly message: string,
    { user, otp }: RegState,
  ) {
    super(user, otp);
  }
}
export class FailedToGenerateOtp extends RegFailure {}
export class FailedToRegisterUser extends RegFailure {}
export class RegistrationInDoubt extends Outage {}
export class FailedToVerifyPhoneNumber extends RegFailure {
  constructor(
    message: string,
    state: RegState,
    /** 1 or 2. */
    readonly tries: number,
  ) {
    super(message, state);
  }
}
export class RejectedOtpState extends RegFailure {
  constructor(
    message: string,
    state: RegState,
    /** 1, or 2 for every later one. */
    readonly attempt: number,
  ) {
    super(message, state);
  }
}
export class UserRegistered extends RegState {
  constructor(
    readonly identity: Identity,
    { user, otp }: RegState,
  ) {
    super(user, otp);
  }
}

const unknownNumber =
  "We're having trouble matching that number with our records.\n\nPlease choose another contact option.";

/** Signs a new customer up, from the code that confirms the identity to the open account. */
export class RegBloc extends Bloc<RegEvent, RegState> {
  get initialState() {
    return new RegInitial();
  }

  async *mapEventToState(event: RegEvent) {
    const { user, otp } = this.state;
    if (event instanceof GenerateOtp) yield* this.generateOtp(event);
    else if (event instanceof GoToUpdatePhoneNumberEvent) {
      const { ecn, contactPoints } = event.customer;
      yield new UpdatePhoneNumber(new User({ ecn, contactPoints }), otp);
    } else if (event instanceof UpdatePhoneNumberEvent) yield* this.updatePhoneNumber(event);
    else if (event instanceof OtpSubmittedEvent) yield* this.submitOtp(event);
    else if (event instanceof ChooseUserNameEvent) {
      const { username: userName, password, accountPin } = event;
      yield new UsernameChosen(user?.without('accountPin').copyWith({ userName, password, accountPin }), otp);
    } else if (event instanceof RegisterUserEvent) yield* this.registerUser(event);
  }

  private async *generateOtp({ chosenContactMethod, customer: { ecn, contactPoints } }: GenerateOtp) {
    const held = this.state.user;
    // What somebody else typed on this phone and gave up must not get into this account.
    const user = (held?.ecn === ecn && held ? held : new User({ ecn })).copyWith({ contactPoints });
    try {
      yield new GeneratedOtp(user, await OtpsProvider.generatePassCode({ contactType: chosenContactMethod.type, ecn }));
    } catch {
      yield new FailedToGenerateOtp(generalMessage, { user });
    }
  }

  private async *updatePhoneNumber({ phoneNumber }: UpdatePhoneNumberEvent) {
    const tries = beforeOutage(this.state) instanceof FailedToVerifyPhoneNumber ? 2 : 1;
    const { user } = this.state;
    try {
      const { statusCode, message, passCode } = await OtpsProvider.verifyPhoneNumber({
        ecn: user?.ecn,
        number: phoneNumber,
      });
      if (statusCode === 200) {
        const contactPoint = new ContactPoint({ number: phoneNumber, type: 'phone_number' });
        yield new PhoneNumberVerified(user?.copyWith({ phoneNumber }), passCode?.copyWith({ contactPoint }));
      } else if (isOutage({ statusCode })) {
        yield new Outage(this.state);
      } else {
        const reason = statusCode === 401 ? unknownNumber : messageToShow({ message });
        yield new FailedToVerifyPhoneNumber(reason, this.state, tries);
      }
    } catch {
      yield new Outage(this.state);
    }
  }

  private async *submitOtp({ otp: code }: OtpSubmittedEvent) {
    const attempt = beforeOutage(this.state) instanceof RejectedOtpState ? 2 : 1;
    const { user, otp } = this.state;
    const check = await checkPasscode(otp, code);
    if (check.accepted) yield new AcceptedOtpState(user, check.accepted);
    else yield check.isOutage ? new Outage(this.state) : new RejectedOtpState(check.message, this.state, attempt);
  }

  private async *registerUser({ email, phoneNumber }: RegisterUserEvent) {
    const user = this.state.user?.copyWith({ email, phoneNumber });
    const { otp } = this.state;
    try {
      const response = await AccountsProvider.createAccount(Account.fromUser(user, otp));
      if (isOutcomeUnknown(response)) {
        yield new RegistrationInDoubt(this.state);
        return;
      }
      const { statusCode, message, guid, account } = response;
      if (statusCode !== 201 || !account?.tokens) {
        yield statusCode === 201 || isOutage({ statusCode })
          ? new Outage(this.state)
          : new FailedToRegisterUser(messageToShow({ message }), this.state);
        return;
      }
      const { device, tokens, authority } = account;
      const identity = new Identity({
        rememberDevice: false,
        user: user?.copyWith({ guid }),
        ...{ device, tokens, authority },
      });
      yield new UserRegistered(identity, { user, otp });
    } catch {
      yield new Outage(this.state);
    }
  }
}
