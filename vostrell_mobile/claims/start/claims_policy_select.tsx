/*
 * Lets the customer choose which policy a claim is for; `startClaim` opens this page when more
 * than one is eligible. The form holds only the chosen card's position, and continuing passes the
 * agreement at that position to `openClaimWizard`.
 */
import { navigator } from '../../../base/navigator';
import { VLRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { WizardPage } from '../../common/pages/wizard_page';
import type { Agreement } from '../../services/policies/agreement';
import { PolicySelectorCard } from './policy_selector_card';
import { openClaimWizard } from './start_claim';

export function ClaimsPolicySelect({ agreements }: { agreements: readonly Agreement[] }) {
  // Cards and lookup must use the same order of `agreements`: choosing the second card stores 1,
  // which picks `agreements[1]`.
  const form = useVLForm<{ policyIndex: number }>();
  return (
    <WizardPage
      pageTitle="File a claim"
      color={VLColors.teal}
      progress={7}
      onCancel={navigator.pop}
      form={form}
      onContinue={({ policyIndex }) => openClaimWizard(agreements[policyIndex])}
    >
      <Label labelText="Select your policy" margin={0}>
        <VLRadioGroup {...form.field('policyIndex')} isRequired>
          {agreements.map((agreement, index) => (
            <PolicySelectorCard key={index} agreement={agreement} index={index} />
          ))}
        </VLRadioGroup>
      </Label>
    </WizardPage>
  );
}
