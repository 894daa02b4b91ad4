import { Bloc, Failure } from '../../../base/bloc';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { Account } from '../../services/accounts/account';
import { AccountsProvider } from '../../services/accounts/accounts_provider';
import { ContactPoint } from '../../services/accounts/contact_point';
import { isOutage, isOutcomeUnknown, messageToShow } from '../../services/client/exceptions';
import { Identity } from '../../services/identity/identity';
import { OtpsProvider } from '../../services/identity/otps_provider';
import { User } from '../../services/identity/user';
import { generalMessage } from '../../settings';
import { BaseAuthenticationState, type IdentityChallengeArguments } from '../auth_flow';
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
export class VerifyPhoneNumberEvent {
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
  | VerifyPhoneNumberEvent
  | OtpSubmittedEvent
  | ChooseUserNameEvent
  | RegisterUserEvent;

/** The registration in progress. Once the passcode is accepted, its `id` is the key that opens the account. */
class RegState extends BaseAuthenticationState {}

/** The service said no, and the flow takes another turn or counts the attempt. */
class Refusal extends RegState {
  constructor(
    readonly message: string,
    { user, otp }: RegState,
  ) {
    super(user, otp);
  }
}
export class FailedToRegisterUser extends Refusal {}
export class FailedToVerifyPhoneNumber extends Refusal {
  constructor(
    message: string,
    state: RegState,
    /** 1 or 2. */
    readonly tries: number,
  ) {
    super(message, state);
  }
}
export class RejectedOtpState extends Refusal {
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

const mayBeRegistered = mayHaveGoneThrough(
  'your sign-up',
  'Please check whether you can log in with your new username and password.',
);

/** Signs a new customer up, from the code that confirms the identity to the open account. */
export class RegBloc extends Bloc<RegEvent, RegState> {
  get initialState() {
    return new RegState();
  }

  async *mapEventToState(event: RegEvent) {
    const { user, otp } = this.state;
    if (event instanceof GenerateOtp) yield* this.generateOtp(event);
    else if (event instanceof GoToUpdatePhoneNumberEvent) {
      const { ecn, contactPoints } = event.customer;
      yield new RegState(new User({ ecn, contactPoints }), otp);
    } else if (event instanceof VerifyPhoneNumberEvent) yield* this.verifyPhoneNumber(event);
    else if (event instanceof OtpSubmittedEvent) yield* this.submitOtp(event);
    else if (event instanceof ChooseUserNameEvent) {
      const { username: userName, password, accountPin } = event;
      yield new RegState(user?.without('accountPin').copyWith({ userName, password, accountPin }), otp);
    } else if (event instanceof RegisterUserEvent) yield* this.registerUser(event);
  }

  private async *generateOtp({ chosenContactMethod, customer: { ecn, contactPoints } }: GenerateOtp) {
    const held = this.state.user;
    // What somebody else typed on this phone and gave up must not get into this account.
    const user = (held?.ecn === ecn && held ? held : new User({ ecn })).copyWith({ contactPoints });
    try {
      yield new RegState(user, await OtpsProvider.generatePassCode({ contactType: chosenContactMethod.type, ecn }));
    } catch {
      yield new RegState(user); // an earlier code counts no more
      yield new Failure(generalMessage);
    }
  }

  private async *verifyPhoneNumber({ phoneNumber }: VerifyPhoneNumberEvent) {
    const tries = this.state instanceof FailedToVerifyPhoneNumber ? 2 : 1;
    const { user } = this.state;
    try {
      const { statusCode, message, passCode } = await OtpsProvider.verifyPhoneNumber({
        ecn: user?.ecn,
        number: phoneNumber,
      });
      if (statusCode === 200) {
        const contactPoint = new ContactPoint({ number: phoneNumber, type: 'phone_number' });
        yield new RegState(user?.copyWith({ phoneNumber }), passCode?.copyWith({ contactPoint }));
      } else if (isOutage({ statusCode })) {
        yield new Failure(generalMessage);
      } else {
        const reason = statusCode === 401 ? unknownNumber : messageToShow({ message });
        yield new FailedToVerifyPhoneNumber(reason, this.state, tries);
      }
    } catch {
      yield new Failure(generalMessage);
    }
  }

  private async *submitOtp({ otp: code }: OtpSubmittedEvent) {
    const attempt = this.state instanceof RejectedOtpState ? 2 : 1;
    const { user, otp } = this.state;
    const check = await checkPasscode(otp, code);
    if (check instanceof Failure) yield check;
    else
      yield check.accepted
        ? new RegState(user, check.accepted)
        : new RejectedOtpState(check.message, this.state, attempt);
  }

  private async *registerUser({ email, phoneNumber }: RegisterUserEvent) {
    const user = this.state.user?.copyWith({ email, phoneNumber });
    const { otp } = this.state;
    try {
      const response = await AccountsProvider.createAccount(Account.fromUser(user, otp));
      const { statusCode, message, guid, account } = response;
      if (statusCode !== 201 || !account?.tokens) {
        if (statusCode === 201 || isOutcomeUnknown(response)) yield new Failure(mayBeRegistered);
        else if (isOutage(response)) yield new Failure(generalMessage);
        else yield new FailedToRegisterUser(messageToShow({ message }), this.state);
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
      yield new Failure(generalMessage);
    }
  }
}
