/*
 * Asks whether to call for roadside assistance and dials only after the customer agrees.
 */
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { callNumber } from '../../common/call_number';
import { settings } from '../../settings';

/**
 * Exported so that the same wording about costs can be used elsewhere.
 */
export const expensesNote =
  'Please note, you will be responsible for any roadside assistance expenses greater than your policy coverage.';

/** Where the app cannot take the request, the phone can. */
export async function showCallAssistanceDialog() {
  const question = { title: 'Call roadside assistance?', message: expensesNote };
  // A falsy answer ends here without a call, and callers are not told which way it went.
  if (await showAlert({ ...question, confirmText: 'Call', cancelText: 'Cancel' })) {
    await callNumber(settings.phone.claimsAndRoadside);
  }
}
