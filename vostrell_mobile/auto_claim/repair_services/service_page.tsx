import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { type WizardPageProps, backButton } from '../../common/pages/wizard_page';
import { AutoClaimFrame, cancelUnsavedClaim } from '../wizard/auto_claim_page';

/** The frame of the pages between the claim's summary and its submit. */
export const ServicePage = <Values,>(page: Omit<WizardPageProps<Values>, 'color' | 'progress'>) => (
  <AutoClaimFrame progress={100} onCancel={cancelUnsavedClaim} {...page} />
);

export const TopBackButton = () => <TextButton {...backButton} />;
