import { BlocProvider, type Provided } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { User } from '../services/identity/user';
import type {
  AccountScreensArguments,
  ChallengeFieldArguments,
  IdentityChallengeArguments,
  LookUpArguments,
  OtpVerificationArguments,
} from './auth_flow';
import { BiometricRegistration } from './biometric_registration';
import { AccountScreens } from './look_up/account_screens';
import { ChallengeField } from './look_up/challenge_field';
import { EnterAgreementNumber } from './look_up/enter_agreement_number';
import { InquiryBloc } from './look_up/inquiry_bloc';
import { UsernameAvailabilityBloc } from './new_credentials/username_availability_bloc';
import { IdentityChallenge } from './passcode/identity_challenge';
import { OtpVerification } from './passcode/otp_verification';
import { FupBloc } from './recovery/fup_bloc';
import { UpdateUsernamePassword } from './recovery/update_username_password';
import { ChooseUserName } from './registration/choose_user_name';
import { ContactInformation } from './registration/contact_information';
import { RegBloc } from './registration/reg_bloc';
import { UpdatePhone } from './registration/update_phone';

const checksUsername: Provided = [[UsernameAvailabilityBloc, () => new UsernameAvailabilityBloc()]];

interface SignInRoutes {
  '/accountScreens': Route<'authentication', AccountScreensArguments>;
  '/challengeField': Route<'authentication', ChallengeFieldArguments>;
  '/enterAgreementNumber': Route<'authentication', LookUpArguments>;
  '/identityChallenge': Route<'authentication', IdentityChallengeArguments>;
  '/biometric': Route<'authentication', User | undefined>;
  '/mfaVerification': Route<'authentication', OtpVerificationArguments>;
  '/updatePhone': Route<'authentication'>;
  '/chooseUserName': Route<'authentication'>;
  '/contactInformation': Route<'authentication'>;
  '/updateUsernamePassword': Route<'authentication'>;
}
declare module '../../base/routes' {
  interface Routes extends SignInRoutes {}
}

export const signInRoutes: RouteTables<SignInRoutes> = {
  authentication: {
    '/accountScreens': start => <AccountScreens {...start} />,
    '/challengeField': lookUp => <ChallengeField {...lookUp} />,
    '/enterAgreementNumber': lookUp => <EnterAgreementNumber {...lookUp} />,
    '/identityChallenge': customer => <IdentityChallenge {...customer} />,
    '/biometric': user => <BiometricRegistration user={user} />,
    '/mfaVerification': passcode => <OtpVerification {...passcode} />,
    '/updatePhone': () => <UpdatePhone />,
    '/chooseUserName': () => (
      <BlocProvider holders={checksUsername}>
        <ChooseUserName />
      </BlocProvider>
    ),
    '/contactInformation': () => <ContactInformation />,
    '/updateUsernamePassword': () => (
      <BlocProvider holders={checksUsername}>
        <UpdateUsernamePassword />
      </BlocProvider>
    ),
  },
};

export const signInHolders: Provided = [
  [InquiryBloc, () => new InquiryBloc()],
  [RegBloc, () => new RegBloc()],
  [FupBloc, () => new FupBloc()],
];
