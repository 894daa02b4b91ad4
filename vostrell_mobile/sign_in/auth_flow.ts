import { appHolders } from '../../base/bloc_react';
import { navigator, page } from '../../base/navigator';
import { Argument, type RouteOf } from '../../base/routes';
import { accountPages } from '../account_settings/pages';
import type { ContactPoint } from '../services/accounts/contact_point';
import { AuthBloc, UserLetIn } from '../services/auth_bloc';
import type { Identity } from '../services/identity/identity';
import type { OneTimePassCode } from '../services/identity/one_time_pass_code';
import type { User } from '../services/identity/user';
import type { Inquiry } from '../services/inquiries/inquiry';

/** What a passcode is for: registration, a sign-in from a new device, a forgotten user name or password. */
export type AuthFlow = 'reg' | 'mfa' | 'fup';

export const flowTitles: Record<AuthFlow, string> = { reg: 'Sign Up', mfa: 'Verify Identity', fup: 'Login Help' };

/** What registration and recovery hold from the found customer to the new credentials. */
export class FlowState {
  constructor(
    readonly user?: User,
    /** Once the passcode is accepted, its `id` is the key that opens the account or changes the credentials. */
    readonly otp?: OneTimePassCode,
    /** The customer as signed in, with the new credentials. */
    readonly identity?: Identity,
  ) {}
}

/** Who has to confirm their identity, and where a code can be sent. */
export interface IdentityChallengeArguments {
  type: AuthFlow;
  contactPoints: readonly ContactPoint[];
  guid?: string;
  ecn?: string;
  userName?: string;
  accountStatus?: string;
  /** Whether the customer accepted the electronic service agreement before. */
  esaCompliant?: boolean;
  /** Whether the customer was found as an organisation. */
  isCorporate?: boolean;
  isPushEnabled?: boolean;
  /** Registration offers a new mobile number only until one was refused. */
  updatePhoneFailed?: boolean;
}

export interface OtpVerificationArguments {
  type: AuthFlow;
}

export interface AccountScreensArguments {
  type: AuthFlow;
}

/** For the pages of a look-up that did not lead to a single customer yet. */
export interface LookUpArguments {
  type: AuthFlow;
}

export interface ChallengeFieldArguments extends LookUpArguments {
  /** What the answer is added to. */
  inquiry: Inquiry;
  /** What the service can tell the customers found apart by. */
  criterion: string;
}

const signInPage = <Name extends RouteOf<'authentication'>>(
  ...argument: ConstructorParameters<typeof Argument<Name>>
) => page<RouteOf<'authentication'>>('authentication', new Argument<Name>(...argument));

export const identityChallengePage = (customer: IdentityChallengeArguments) =>
  signInPage('/identityChallenge', 'IAM Verify Identity Screen 1', customer);

/** Asks for the code that was just sent. */
export const passcodePage = (type: AuthFlow) =>
  signInPage('/mfaVerification', 'IAM Verify Identity Screen 2', { type });

/** Begins to look the customer up, for registration or recovery. */
export const accountScreensPage = (type: 'reg' | 'fup') =>
  signInPage('/accountScreens', type === 'reg' ? 'IAM, Sign Up' : 'IAM, Login Help', {
    type,
  });

/** Asks for what tells customers of one name apart. */
export const challengeFieldPage = (screen: string, lookUp: ChallengeFieldArguments) =>
  signInPage('/challengeField', screen, lookUp);

/** The last resort of a look-up. */
export const agreementNumberPage = (type: AuthFlow) =>
  signInPage('/enterAgreementNumber', 'IAM, Agreement Screen', { type });

/** Takes a new mobile number in registration; the code goes there if the number is known as the customer's. */
export const updatePhonePage = () => signInPage('/updatePhone', 'IAM, update phone number screen');

/** Follows the accepted code in registration. */
export const chooseUserNamePage = () => signInPage('/chooseUserName', 'IAM, Create User Name and Password');

export const contactInformationPage = () => signInPage('/contactInformation', 'IAM, Contact Screen');

/** Follows the accepted code in recovery. */
export const newCredentialsPage = () => signInPage('/updateUsernamePassword', 'IAM, Update User Name/Password');

/** After a reset by the insurer the customer is signed in only with a new password. */
export const openForcedPasswordChange = (identity: Identity) =>
  navigator.push(accountPages.pageOf('/updatePassword', identity));

/** Follows a first sign-in on a device that can recognise the customer. */
export function offerBiometricSignIn(identity: Identity | undefined) {
  navigator.restart(signInPage('/biometric', 'Biometric Enrollment', identity?.user));
  appHolders.find(AuthBloc).add(new UserLetIn(identity)); // who leaves the phone here must not stay signed in
}
