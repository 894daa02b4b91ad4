/*
 * Leads back to sign-in once the customer has said yes to the question; any other answer leaves
 * the page as it was.
 */
import { reportError } from '../../../platform/outside_services/crash_reporting';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { AppSettingsProvider } from '../../services/app_settings';
import { goToSignIn } from '../../services/session';

/** Asks before a confirmed identity is given up. */
export async function cancelFlow() {
  // Saved before the question is asked, so the value stays even when the answer is "No". The save
  // is not awaited: a failure is reported and doesn't hold up the alert.
  AppSettingsProvider.saveValue('challenge_skipped', 'true').catch(reportError);
  const isWanted = await showAlert({
    message: 'If you cancel now, your information will not be saved.  Do you still want to cancel?',
    cancelText: 'No',
    confirmText: 'Yes',
  });
  if (isWanted) goToSignIn();
}
