import { useBloc, useBlocState } from '../../../base/bloc_react';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { WizardPage } from '../../common/pages/wizard_page';
import { changeFailureMessage, unconfirmedMessage } from '../../policy_changes/failure_message';
import { abandonChange, leaveUnconfirmed, returnToPolicy } from '../../policy_changes/leave_change';
import { reportChange } from '../../policy_changes/pending_change';
import { IssuedChange } from '../../policy_changes/review/change_success_page';
import { useIssueChange } from '../../policy_changes/review/use_issue_change';
import { DriverBloc, pullToRetry } from '../driver_bloc';
import { describeChange } from '../driver_change';
import { pageNameOf, reportTopic } from '../navigation/page_names';
import { NoAnswer, giveUp, useAttempts } from './attempts';

const pullAgain = unconfirmedMessage(
  'You can swipe down to submit it again; it won’t be made twice. Or cancel, and check your policy.',
);

/** Issues the change as it opens. Back never leads to the review beneath, which would offer to submit it again. */
export function DriverResult() {
  const { change } = useBlocState(useBloc(DriverBloc));
  const { issue, mayBeIssued, onlyWayOut } = useIssueChange(change, { spinner: false });
  const { answer, failure, retry } = useAttempts({
    attempt: issue,
    onSuccess() {
      reportChange('SUCCESSFUL_POLICY_CHANGE', change, describeChange(change));
      reportTopic(change.driverFlowName, 'Success');
    },
    onFailure: () => reportTopic(change.driverFlowName, 'Failure'),
    onLastFailure: () => (mayBeIssued() ? leaveUnconfirmed(change) : giveUp(change, () => returnToPolicy(change))),
  });
  const issued = answer?.issued;
  const failureText = onlyWayOut ? pullAgain : changeFailureMessage(failure?.cause, pullToRetry);
  const wayOut = issued
    ? { continueText: 'Return to policy', onContinue: () => returnToPolicy(change) }
    : {
        continueText: 'Cancel',
        onContinue: onlyWayOut ?? (() => abandonChange(change, pageNameOf(change.driverFlowName, 'Success'))),
      };

  return (
    <WizardPage
      pageTitle="Policy changes"
      color={VLColors.blue}
      leading={null}
      onBack={() => failure && onlyWayOut?.()}
      onRefresh={retry}
      {...((issued ?? failure) && wayOut)}
    >
      {issued ? <IssuedChange issued={issued} /> : <NoAnswer failureText={failure && failureText} />}
    </WizardPage>
  );
}
