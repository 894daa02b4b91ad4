import { AppSettingsProvider } from '../services/app_settings';
import { BioAuthProvider } from './biometrics/bio_auth_provider';

export interface ChangedCredentials {
  userName?: string;
  password?: string;
}

/** What the device keeps for a customer's next sign-in follows their new user name or password. */
export async function updateKeptCredentials(currentUserName: string | undefined, changed: ChangedCredentials) {
  await BioAuthProvider.followChangedCredentials(currentUserName, changed);
  const remembered = await AppSettingsProvider.getValue('userName');
  const isTheirs = remembered !== undefined && remembered.toLowerCase() === currentUserName?.toLowerCase();
  if (isTheirs && changed.userName) await AppSettingsProvider.saveValue('userName', changed.userName);
}
