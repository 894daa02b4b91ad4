import { BlocProvider, type Provided } from '../../base/bloc_react';
import type { RouteTables } from '../../base/navigator';
import type { User } from '../services/identity/user';
import type {
  AccountScreensArguments,
  ChallengeFieldArguments,
  IdentityChallengeArguments,
  LookUpArguments,
  OtpVerificationArguments,
} from './auth_flow';
import { BiometricRegistration } from './biometric_registration';
import { GenerateDevicePrint, LoginBloc } from './log_in/login_bloc';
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

export const signInRoutes: RouteTables = {
  authentication: {
    '/accountScreens': (start: AccountScreensArguments) => <AccountScreens {...start} />,
    '/challengeField': (lookUp: ChallengeFieldArguments) => <ChallengeField {...lookUp} />,
    '/enterAgreementNumber': (lookUp: LookUpArguments) => <EnterAgreementNumber {...lookUp} />,
    '/identityChallenge': (customer: IdentityChallengeArguments) => <IdentityChallenge {...customer} />,
    '/biometric': (user?: User) => <BiometricRegistration user={user} />,
    '/mfaVerification': (passcode: OtpVerificationArguments) => <OtpVerification {...passcode} />,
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
  [LoginBloc, () => new LoginBloc().add(new GenerateDevicePrint())],
  [InquiryBloc, () => new InquiryBloc()],
  [RegBloc, () => new RegBloc()],
  [FupBloc, () => new FupBloc()],
];
