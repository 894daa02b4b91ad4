import { VLColors } from '../../../vostrell_ui/theme/colors';
import { WizardPage } from '../../common/pages/wizard_page';
import { SuccessVehicleChange } from '../../policy_changes/change_success_page';
import { abandonChange, returnToPolicy } from '../../policy_changes/leave_change';
import { reportChange } from '../../policy_changes/pending_change';
import { IssuePolicyChangeSuccessfulState, SubmitPolicyIssueChangeEvent } from '../driver_bloc';
import { type DriverChange, getCtmDisplayNames } from '../driver_change';
import { reportStep } from '../navigation/open_page';
import { getPageName } from '../navigation/page_names';
import { NoAnswer, useAttempts } from './attempts';

/** Issues the change as it opens. Back is refused: the review beneath would offer to submit it again. */
export function AddEditRemoveDriverSuccess({ change }: { change: DriverChange }) {
  const { outcome, retry } = useAttempts({
    event: new SubmitPolicyIssueChangeEvent(),
    onOutcome(state) {
      if (!(state instanceof IssuePolicyChangeSuccessfulState)) return reportStep(change, 'Failure');
      reportChange('SUCCESSFUL_POLICY_CHANGE', change, getCtmDisplayNames(change));
      reportStep(change, 'Success');
    },
    onGivenUp: () => returnToPolicy(change),
  });
  const issued = outcome instanceof IssuePolicyChangeSuccessfulState ? outcome.issued : undefined;
  const wayOut = issued
    ? { continueText: 'Return to policy', onContinue: () => returnToPolicy(change) }
    : {
        continueText: 'Cancel',
        onContinue: () => abandonChange(change, getPageName(change.driverFlowName, 'Success')),
      };

  return (
    <WizardPage
      pageTitle="Policy changes"
      color={VLColors.blue}
      leading={null}
      onBack={() => false}
      onRefresh={retry}
      {...(outcome && wayOut)}
    >
      {issued ? <SuccessVehicleChange issued={issued} /> : <NoAnswer hasFailed={outcome !== undefined} />}
    </WizardPage>
  );
}
