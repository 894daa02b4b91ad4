import { Bloc, Failure } from '../../../base/bloc';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { Account } from '../../services/accounts/account';
import { AccountsProvider } from '../../services/accounts/accounts_provider';
import { ContactPoint } from '../../services/accounts/contact_point';
import { isOutcomeUnknown } from '../../services/client/exceptions';
import { Identity } from '../../services/identity/identity';
import { OtpsProvider } from '../../services/identity/otps_provider';
import { User } from '../../services/identity/user';
import { generalMessage } from '../../settings';
import { FlowState, type IdentityChallengeArguments } from '../auth_flow';
import { checkPasscode } from '../passcode/passcode_check';
import { failureOf } from '../refusal';

type Customer = Pick<IdentityChallengeArguments, 'ecn' | 'contactPoints'>;

export class GenerateOtp {
  constructor(
    readonly chosenContactMethod: ContactPoint,
    readonly customer: Customer,
  ) {}
}
/** The customer wants the code on a number that is not on record yet. */
export class GoToUpdatePhoneNumber {
  constructor(readonly customer: Customer) {}
}
export class VerifyPhoneNumber {
  /** `phoneNumber` is ten digits. */
  constructor(readonly phoneNumber: string) {}
}
export class SubmitOtp {
  constructor(readonly otp: string) {}
}
export class ChooseCredentials {
  constructor(
    readonly username: string,
    readonly password: string,
    readonly accountPin?: string,
  ) {}
}
export class RegisterUser {
  constructor(
    readonly email: string,
    /** Digits only. */
    readonly phoneNumber?: string,
  ) {}
}
type RegEvent = GenerateOtp | GoToUpdatePhoneNumber | VerifyPhoneNumber | SubmitOtp | ChooseCredentials | RegisterUser;

const unknownNumber =
  "We're having trouble matching that number with our records.\n\nPlease choose another contact option.";

const mayBeRegistered = mayHaveGoneThrough(
  'your sign-up',
  'Please check whether you can log in with your new username and password.',
);

/** Signs a new customer up, from the code that confirms the identity to the open account. */
export class RegBloc extends Bloc<RegEvent, FlowState> {
  get initialState() {
    return new FlowState();
  }

  async *mapEventToState(event: RegEvent) {
    const { user, otp } = this.state;
    if (event instanceof GenerateOtp) yield* this.generateOtp(event);
    else if (event instanceof GoToUpdatePhoneNumber) {
      const { ecn, contactPoints } = event.customer;
      yield new FlowState(new User({ ecn, contactPoints }), otp);
    } else if (event instanceof VerifyPhoneNumber) yield* this.verifyPhoneNumber(event);
    else if (event instanceof SubmitOtp) yield* this.submitOtp(event);
    else if (event instanceof ChooseCredentials) {
      const { username: userName, password, accountPin } = event;
      yield new FlowState(user?.without('accountPin').copyWith({ userName, password, accountPin }), otp);
    } else if (event instanceof RegisterUser) yield* this.registerUser(event);
  }

  private async *generateOtp({ chosenContactMethod, customer: { ecn, contactPoints } }: GenerateOtp) {
    const held = this.state.user;
    // What somebody else typed on this phone and gave up must not get into this account.
    const user = (held?.ecn === ecn && held ? held : new User({ ecn })).copyWith({ contactPoints });
    try {
      yield new FlowState(user, await OtpsProvider.generatePassCode({ contactType: chosenContactMethod.type, ecn }));
    } catch (error) {
      yield new FlowState(user); // an earlier code counts no more
      yield new Failure(generalMessage, error);
    }
  }

  private async *verifyPhoneNumber({ phoneNumber }: VerifyPhoneNumber) {
    const { user } = this.state;
    const answer = await OtpsProvider.verifyPhoneNumber({ ecn: user?.ecn, number: phoneNumber });
    if (answer.statusCode === 200) {
      const contactPoint = new ContactPoint({ number: phoneNumber, type: 'phone_number' });
      yield new FlowState(user?.copyWith({ phoneNumber }), answer.passCode?.copyWith({ contactPoint }));
    } else yield answer.statusCode === 401 ? new Failure(unknownNumber, answer) : failureOf(answer);
  }

  private async *submitOtp({ otp: code }: SubmitOtp) {
    const { user, otp } = this.state;
    const checked = await checkPasscode(otp, code);
    yield checked instanceof Failure ? checked : new FlowState(user, checked);
  }

  private async *registerUser({ email, phoneNumber }: RegisterUser) {
    const user = this.state.user?.copyWith({ email, phoneNumber });
    const { otp } = this.state;
    const response = await AccountsProvider.createAccount(Account.fromUser(user, otp));
    const { statusCode, guid, account } = response;
    if (statusCode !== 201 || !account?.tokens) {
      const mayBeOpen = statusCode === 201 || isOutcomeUnknown(response);
      yield mayBeOpen ? new Failure(mayBeRegistered, response) : failureOf(response);
      return;
    }
    const { device, tokens, authority } = account;
    const identity = new Identity({
      rememberDevice: false,
      user: user?.copyWith({ guid }),
      ...{ device, tokens, authority },
    });
    yield new FlowState(user, otp, identity);
  }
}
