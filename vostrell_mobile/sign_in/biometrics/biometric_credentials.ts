import { AppSettingsProvider } from '../../services/app_settings';

/** The credentials kept for biometric sign-in follow a changed user name or password of the same customer. */
export async function followChangedCredentials(
  currentUserName: string | undefined,
  changed: { userName?: string; password?: string },
): Promise<void> {
  const kept = await AppSettingsProvider.getValue('bioAuthDataUsername');
  if (!kept || kept.toLowerCase() !== currentUserName?.toLowerCase()) return;
  if (changed.password) await AppSettingsProvider.saveValue('bioAuthDataPassword', changed.password);
  if (changed.userName) await AppSettingsProvider.saveValue('bioAuthDataUsername', changed.userName);
}
