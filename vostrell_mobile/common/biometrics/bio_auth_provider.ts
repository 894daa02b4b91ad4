import { type BiometricKind, biometrics } from '../../../platform/phone/biometrics';
import { AppSettingsProvider } from '../../services/app_settings';
import type { User } from '../../services/identity/user';

const { getValue, saveValue } = AppSettingsProvider;

/** What the device offers and the customer has set up there. */
export interface BiometricSetup {
  bioAuthEnabled: boolean;
  bioAuthRegistered: boolean;
  listOfBiometric: readonly BiometricKind[];
}

/** Whether the customer can sign in this way. */
export const checkIfBioAuthIsEnabled = ({ bioAuthEnabled, listOfBiometric }: BiometricSetup) =>
  bioAuthEnabled && listOfBiometric.length > 0;

/**
 * Biometric sign-in is a sign-in with the credentials kept on the device, once the customer has passed the device's
 * own check.
 */
export const BioAuthProvider = {
  async setup(): Promise<BiometricSetup> {
    return {
      bioAuthEnabled: (await getValue('bioAuthEnabled')) === 'true',
      bioAuthRegistered: (await getValue('bioAuthRegistered')) === 'true',
      listOfBiometric: await biometrics.kinds(),
    };
  },

  async credentials() {
    const [userName = '', password = ''] = [
      await getValue('bioAuthDataUsername'),
      await getValue('bioAuthDataPassword'),
    ];
    return { userName, password };
  },

  /** The device keeps the credentials of one customer, who need not be the one that is signed in. */
  async keepsCredentialsOf(userName: string | undefined): Promise<boolean> {
    const kept = await getValue('bioAuthDataUsername');
    return !!kept && kept.toLowerCase() === userName?.toLowerCase();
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
      await BioAuthProvider.bioAuthUnenrollment(); // a write that fails must not leave this name with another's password
      await saveValue('bioAuthDataUsername', userName);
      await saveValue('bioAuthDataPassword', password);
    }
    await saveValue('bioAuthEnabled', String(isConfirmed));
    await saveValue('bioAuthRegistered', String(isConfirmed));
    await saveValue('shouldShowEnrollScreen', String(!isConfirmed));
  },

  /** The credentials kept on the device follow a changed user name or password of the same customer. */
  async followChangedCredentials(
    currentUserName: string | undefined,
    changed: { userName?: string; password?: string },
  ): Promise<void> {
    if (!(await BioAuthProvider.keepsCredentialsOf(currentUserName))) return;
    if (changed.password) await saveValue('bioAuthDataPassword', changed.password);
    if (changed.userName) await saveValue('bioAuthDataUsername', changed.userName);
  },

  async bioAuthUnenrollment(): Promise<void> {
    await saveValue('bioAuthDataUsername', undefined);
    await saveValue('bioAuthDataPassword', undefined);
    await saveValue('bioAuthRegistered', undefined);
    await saveValue('bioAuthEnabled', undefined);
  },
};

async function mayAskAtOnce() {
  const setup = await BioAuthProvider.setup();
  return biometrics.mayAskAtOnce && checkIfBioAuthIsEnabled(setup) && setup.listOfBiometric[0] !== 'face';
}

/** A prompt that fails confirms nothing. */
const didAuthenticate = () => biometrics.confirm('Please authenticate yourself').catch(() => false);
