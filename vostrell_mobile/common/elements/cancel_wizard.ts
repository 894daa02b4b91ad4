import type { RouteName } from '../../../base/routes';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { goBackTo } from '../../services/session';

interface Question {
  title?: string;
  message?: string;
  confirmText?: string;
  cancelText?: string;
}

/** Asks before entries are lost. */
export const confirmLeaving = async ({
  title = 'Unsaved Changes',
  message = 'Are you sure you want to cancel/leave this page? Any changes will not be saved.',
  confirmText = 'Yes',
  cancelText = 'No',
}: Question = {}): Promise<boolean> => (await showAlert({ title, message, confirmText, cancelText })) === true;

interface Cancelling extends Question {
  /** The page that the flow was opened from; the signed-in home unless said otherwise. */
  returnRouteName?: RouteName;
  /** Runs before the pages of the flow close. */
  onConfirm?(): void;
}

/** Asks, and at "Yes" closes the pages of the flow. */
export async function cancelWizard({ returnRouteName, onConfirm, ...question }: Cancelling = {}) {
  if (!(await confirmLeaving(question))) return;
  onConfirm?.();
  goBackTo(returnRouteName);
}
