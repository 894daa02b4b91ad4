import { DateFormatter } from '../../base/date_formatter';
import { VLListDivider } from '../../vostrell_ui/frame/list_divider';
import { onBackButtonClick } from '../policy_changes/leave_change';
import { ChangeReviewPage } from '../policy_changes/review/change_review_page';
import { CostBox, CostRow } from '../policy_changes/review/cost_box';
import { Fact } from '../policy_changes/review/fact';
import { NewCostRows } from '../policy_changes/review/new_coverage_cost';
import type { PolicyAddress } from '../services/policies/policy_address';
import { AddressNotice } from './address_notice';
import { steps } from './steps';
import type { UpdateAddressResponse } from './update_address_bloc';

/** How the business events name this change. */
export const actionCaptured = 'Updated Address Information';

export interface AddressChange {
  policyNumber?: string;
  oldAddress?: PolicyAddress;
  newAddress: PolicyAddress;
  rated: UpdateAddressResponse;
}

export function UpdateAddressSummary(addressChange: AddressChange) {
  const { policyNumber, oldAddress, newAddress, rated } = addressChange;
  const { policyChangeId, effectiveDate, premium } = rated;
  const change = { policyNumber, policyChangeId };
  const screen = steps.screenOf('/updateAddressSummary', addressChange);
  return (
    <ChangeReviewPage
      pageTitle="Policy Changes"
      heading="Update address"
      progress={90}
      change={change}
      pageName={screen}
      onBack={() => onBackButtonClick(change, screen)}
      actionCaptured={actionCaptured}
      success={{ name: '/updateAddressSuccess', screen: 'Edit Address - Submitted' }}
    >
      <AddressNotice
        effectiveDate={effectiveDate}
        message="Please carefully review and confirm all information listed below is accurate since some of the information has been prefilled."
      />
      <CostBox>
        <Fact label="Old mailing Address" value={inOneLine(oldAddress)} />
        <Fact label="New mailing Address" value={inOneLine(newAddress)} />
        <VLListDivider indent={0} />
        <NewCostRows premium={premium} />
        <CostRow label="Change effective" amount={DateFormatter.toUSDate(effectiveDate)} look="small" />
      </CostBox>
    </ChangeReviewPage>
  );
}

function inOneLine({ addressLine1, city, state = '', postalCode = '' }: Partial<PolicyAddress> = {}) {
  return [addressLine1, city, `${state} ${postalCode.slice(0, 5)}`.trim()].filter(Boolean).join(', ');
}
