import { appHolders } from '../../base/bloc_react';
import { navigator } from '../../base/navigator';
import { reportError } from '../../platform/outside_services/crash_reporting';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { cancelWizard } from '../common/elements/cancel_wizard';
import { MobileException } from '../services/client/exceptions';
import { PoliciesBloc, PoliciesLoadData } from '../services/policies/policies_bloc';
import { PolicyDetailsBloc, PolicyDetailsLoadData } from '../services/policy_details/policy_details_bloc';
import { goBackTo } from '../services/session';
import { signedInCustomer } from '../services/signed_in_customer';
import { unconfirmedMessage } from './failure_message';
import { type PendingChange, reportChange } from './pending_change';
import { PolicyChangesProvider } from './policy_changes_provider';

const startOf = ({ isFromPolicyScroll }: PendingChange) =>
  isFromPolicyScroll ? '/baseScrollCollection' : '/policyDetails';

/** The change was issued or deleted. */
export const isNoLongerOpen = (error: unknown) => error instanceof MobileException && error.statusCode === 404;

/** Deletes a change and keeps nobody waiting. One that stays open does no harm: it is never issued. */
export function discardChange(policyChangeId: string | undefined, onFailure: (error: unknown) => void = reportError) {
  if (policyChangeId) PolicyChangesProvider.deletePolicyChange(policyChangeId).catch(onFailure);
}

/**
 * "Cancel": asks, and at "Yes" deletes the change and goes back to where it began. With `pageName` the insurer is told
 * where the customer gave up.
 */
export const abandonChange = (change: PendingChange, pageName?: string) =>
  cancelWizard({
    returnRouteName: startOf(change),
    onConfirm() {
      if (pageName !== undefined) reportChange('POLICY_CHANGE_NOT_COMPLETED', change, pageName);
      const details = appHolders.find(PolicyDetailsBloc);
      const { state } = details;
      discardChange(change.policyChangeId, error => {
        // It may have been issued by a "Submit" that was answered as a failure.
        if (!isNoLongerOpen(error)) return reportError(error);
        const { agreement } = details.state;
        const isShown = navigator.top?.name === '/policyDetails' && agreement?.displayNumber === change.policyNumber;
        // The customer may have gone on, and wait for other details, as for roadside help.
        reloadPolicy(change, { onlyList: details.state !== state && !isShown });
      });
    },
  });

/** Back: the page may go while there is no change to lose. */
export async function onBackButtonClick(change: PendingChange, pageName?: string): Promise<boolean> {
  if (change.policyChangeId === undefined) return true;
  await abandonChange(change, pageName);
  return false;
}

/** "Return to policy": goes back to where the change began, which shows the policy as it is now. */
export function returnToPolicy(change: PendingChange) {
  reloadPolicy(change);
  goBackTo(startOf(change));
}

/** Ends the flow of a change that may have been issued. Nothing is asked or reported: nobody knows how it ended. */
export function leaveUnconfirmed(change: PendingChange) {
  discardChange(change.policyChangeId, error => isNoLongerOpen(error) || reportError(error));
  returnToPolicy(change);
  void showAlert({ message: unconfirmedMessage('Please check your policy before you make this change again.') });
}

/** Has both the details and the list of the home loaded anew. */
function reloadPolicy({ policyNumber, isFromPolicyScroll }: PendingChange, { onlyList = false } = {}) {
  const { ecn, idToken } = signedInCustomer();
  if (!ecn) return;
  const details = appHolders.find(PolicyDetailsBloc);
  const policies = appHolders.find(PoliciesBloc);
  // Only the policy's own agreement has the roles that allow the next change.
  const agreement = isFromPolicyScroll
    ? policies.state.displayList?.find(({ displayNumber }) => displayNumber && displayNumber === policyNumber)
    : details.state.agreement;
  if (agreement && !onlyList) details.add(new PolicyDetailsLoadData(agreement, ecn, { cacheValue: 'true' }));
  policies.add(new PoliciesLoadData(ecn, 'true', idToken));
}
