import { DateFormatter } from '../../../base/date_formatter';
import { VLPrimaryButton } from '../../../vostrell_ui/buttons/buttons';
import { Copy } from '../../../vostrell_ui/text/text';
import { CostBox, CostRow } from '../../policy_changes/review/cost_box';
import { CheckCostChange } from '../../services/policies/cost_change';

/** The amounts are the service's display texts. */
interface CurrentCoverageProps {
  /** Of one coverage, a month. With it the premiums step back. */
  coverageCost?: string;
  previousCoverageCost?: string;
  monthlyPremium: string | undefined;
  totalPremium: string | undefined;
  /** Of a rated change; none for what holds now. */
  effectiveDate?: string;
  newMonthlyPremium?: string;
  newTotalPremium?: string;
  onReview?(): void;
}

/** What a coverage and the whole policy cost, now or after a change. */
export function CurrentCoverage(props: CurrentCoverageProps) {
  const { coverageCost, previousCoverageCost, effectiveDate, newMonthlyPremium, newTotalPremium, onReview } = props;
  const [monthly, total] = coverageCost === undefined ? (['strong', 'small'] as const) : (['small', 'faint'] as const);
  return (
    <CostBox>
      {coverageCost !== undefined && (
        <CostRow
          label={effectiveDate ? 'New coverage cost' : 'Current coverage cost'}
          amount={coverageCost}
          hasIncreased={CheckCostChange.costIncreased(coverageCost, previousCoverageCost)}
          look="strong"
        />
      )}
      <CostRow label="Monthly premium" amount={props.monthlyPremium} look={monthly} />
      <CostRow label="Total premium" amount={props.totalPremium} look={total} />
      <Copy text={`Effective ${DateFormatter.toUSDate(effectiveDate) ?? 'currently'}`} fontSize={18} />
      {!!newMonthlyPremium && <CostRow label="New Monthly premium" amount={newMonthlyPremium} look={monthly} />}
      {!!newTotalPremium && <CostRow label="New Total premium" amount={newTotalPremium} look={total} />}
      {onReview && <VLPrimaryButton text="Review Coverages" onPressed={onReview} />}
    </CostBox>
  );
}
