import type { Provided } from '../../base/bloc_react';
import type { RouteTables } from '../../base/navigator';
import type { IdentityChallengeArguments, OtpVerificationArguments } from './auth_flow';
import { IdentityChallenge } from './identity_challenge';
import { GenerateDevicePrint, LoginBloc } from './login_bloc';
import { OtpVerification } from './otp_verification';
import { FupBloc } from './recovery/fup_bloc';
import { RegBloc } from './registration/reg_bloc';

export const signInRoutes: RouteTables = {
  authentication: {
    '/identityChallenge': (customer: IdentityChallengeArguments) => <IdentityChallenge {...customer} />,
    '/mfaVerification': (passcode: OtpVerificationArguments) => <OtpVerification {...passcode} />,
  },
};

export const signInHolders: Provided = [
  [LoginBloc, newLoginBloc],
  [RegBloc, () => new RegBloc()],
  [FupBloc, () => new FupBloc()],
];

function newLoginBloc() {
  const login = new LoginBloc();
  login.add(new GenerateDevicePrint());
  return login;
}
