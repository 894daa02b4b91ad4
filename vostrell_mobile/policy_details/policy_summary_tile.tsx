/*
 * Shows the number, end date and mailing address of an auto policy, with a button that starts the
 * address change where policy changes are allowed. The second address line is left out of the
 * text.
 */
import { DateFormatter } from '../../base/date_formatter';
import { VLOutlineButton } from '../../vostrell_ui/buttons/buttons';
import { steps as addressSteps } from '../address_change/steps';
import { Textify } from '../common/elements/textify';
import { formatAddressData } from '../services/accounts/address_text';
import type { AutoPolicyDetails } from '../services/policy_details/auto_policy_details';
import { ButtonRow, Line } from './tile_elements';

interface PolicySummaryTileProps {
  details: AutoPolicyDetails;
  canMakePolicyChange: boolean;
}

export function PolicySummaryTile({ details, canMakePolicyChange }: PolicySummaryTileProps) {
  // Without a summary the fields are all undefined, and Line then renders nothing.
  const { policyNumber, policyEndDate, policyAddress } = details.policySummary ?? {};
  // The address steps get the whole details, not just the address shown here.
  const updateAddress = () => addressSteps.open('/policyDetailsUpdateAddress', details);
  return (
    <>
      {Textify.bigHeaderStyleData(policyNumber)}
      <Line label="Effective through" value={DateFormatter.longDate(policyEndDate)} />
      <Line label="Mailing address" value={policyAddress && formatAddressData(policyAddress.without('addressLine2'))} />
      {canMakePolicyChange && (
        <ButtonRow>
          <VLOutlineButton text="Update Address" onPressed={updateAddress} />
        </ButtonRow>
      )}
    </>
  );
}
