import { biometrics } from '../../platform/biometrics';
import { AppSettingsProvider } from '../services/app_settings';
import type { User } from '../services/identity/user';

const { getValue, saveValue } = AppSettingsProvider;

/**
 * Biometric sign-in is a sign-in with the credentials kept on the device, once the customer has passed the device's
 * own check.
 */
export const BioAuthProvider = {
  async checkIfBioAuthIsEnabled(): Promise<boolean> {
    return (await getValue('bioAuthEnabled')) === 'true' && (await biometrics.kinds()).length > 0;
  },

  /** Whether the customer passed the check. Without the button it is made only where it disturbs nobody. */
  async checkForBioAuth(fromButton: boolean): Promise<boolean> {
    return (fromButton || (await mayAskAtOnce())) && didAuthenticate();
  },

  /** Whether to offer biometric sign-in after this sign-in. */
  async shouldNavigateToBioAuthRegistration(): Promise<boolean> {
    const offer = (await getValue('shouldShowEnrollScreen')) ?? 'true';
    return offer === 'true' && (await biometrics.kinds()).length > 0;
  },

  declineBioAuth: () => saveValue('shouldShowEnrollScreen', 'false'),

  async bioAuthEnrollment({ userName, password }: User, { fromAccountSettings = false } = {}): Promise<void> {
    const isConfirmed = fromAccountSettings || (await didAuthenticate());
    if (isConfirmed) {
      await saveValue('bioAuthDataUsername', userName);
      await saveValue('bioAuthDataPassword', password);
    }
    await saveValue('bioAuthEnabled', String(isConfirmed));
    await saveValue('bioAuthRegistered', String(isConfirmed));
    await saveValue('shouldShowEnrollScreen', String(!isConfirmed));
  },

  async bioAuthUnenrollment(): Promise<void> {
    await saveValue('bioAuthDataUsername', undefined);
    await saveValue('bioAuthDataPassword', undefined);
    await saveValue('bioAuthRegistered', undefined);
    await saveValue('bioAuthEnabled', undefined);
  },
};

async function mayAskAtOnce() {
  if (!biometrics.mayAskAtOnce || !(await BioAuthProvider.checkIfBioAuthIsEnabled())) return false;
  const [first] = await biometrics.kinds();
  return first !== 'face';
}

/** A prompt that fails confirms nothing. */
const didAuthenticate = () => biometrics.confirm('Please authenticate yourself').catch(() => false);
