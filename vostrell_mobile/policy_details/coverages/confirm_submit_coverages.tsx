import { amountIn, currency } from '../../../base/amounts';
import { backButton } from '../../common/pages/wizard_page';
import { changeFailureMessage } from '../../policy_changes/failure_message';
import { ChangeReviewPage } from '../../policy_changes/review/change_review_page';
import { NewCoverageCost } from '../../policy_changes/review/new_coverage_cost';
import { CheckCostChange } from '../../services/policies/cost_change';
import type { PolicySummary } from '../../services/policy_details/auto_policy_details';
import { steps } from './steps';
import { type ViewManageCoveragesState, coveragesUnavailable, coveragesUpdated } from './view_manage_coverages_bloc';

export interface RatedCoverages {
  change: ViewManageCoveragesState;
  policySummary: PolicySummary | undefined;
}

export function ConfirmSubmitCoverages({ change, policySummary }: RatedCoverages) {
  const { changeInCost, newMonthlyPremium } = change.premium ?? {};
  const hasIncreased = CheckCostChange.costIncreased(
    newMonthlyPremium?.displayAmount,
    policySummary?.premiumDetail?.displayPerMonth,
  );
  // The arrow stands for the sign.
  const unsigned = hasIncreased === undefined ? undefined : amountIn(changeInCost?.shown);
  const amount = unsigned === undefined ? changeInCost?.shown : currency(unsigned);
  return (
    <ChangeReviewPage
      pageTitle="Change Coverage"
      heading="Confirm coverage change"
      change={change}
      pageName={steps.screenOf('/confirmSubmitCoverages', { change, policySummary })}
      actionCaptured={coveragesUpdated}
      secondaryButton={backButton}
      outlineButton={{ ...backButton, text: 'Make more coverage changes' }}
      alertOf={error => ({ message: changeFailureMessage(error, coveragesUnavailable) })}
      success={{
        name: '/coverageChangesSuccess',
        screen: 'Manage Coverages - Success',
        pageTitle: 'Policy Changes',
        showsNextBill: true,
      }}
    >
      <NewCoverageCost
        premium={change.premium}
        change={{ amount, hasIncreased }}
        effectiveDate={change.changeEffectiveDate}
      />
    </ChangeReviewPage>
  );
}
