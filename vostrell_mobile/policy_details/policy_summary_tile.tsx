import { DateFormatter } from '../../base/date_formatter';
import { VLOutlineButton } from '../../vostrell_ui/buttons/buttons';
import { Textify } from '../common/elements/textify';
import { formatAddressData } from '../services/accounts/address_text';
import type { PolicySummary } from '../services/policy_details/auto_policy_details';
import { ButtonRow, Line } from './tile_elements';

interface PolicySummaryTileProps {
  policySummary: PolicySummary;
  canMakePolicyChange: boolean;
}

export function PolicySummaryTile({ policySummary, canMakePolicyChange }: PolicySummaryTileProps) {
  const { policyNumber, policyEndDate, policyAddress } = policySummary;
  return (
    <>
      {Textify.bigHeaderStyleData(policyNumber)}
      <Line label="Effective through" value={DateFormatter.longDate(policyEndDate)} />
      <Line label="Mailing address" value={policyAddress && formatAddressData(policyAddress.without('addressLine2'))} />
      {canMakePolicyChange && (
        <ButtonRow>
          <VLOutlineButton text="Update Address" />
        </ButtonRow>
      )}
    </>
  );
}
