import { navigator } from '../../../base/navigator';
import { BackSwipe } from '../../../platform/screen/back_swipe';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { WizardPage, type WizardPageProps, backButton } from '../../common/pages/wizard_page';
import { cancelUnsavedClaim } from '../wizard/auto_claim_page';

/** The frame of the pages between the claim's summary and its submit. */
export const ServicePage = <Values,>(page: Omit<WizardPageProps<Values>, 'color' | 'progress'>) => (
  <BackSwipe fromEdge onSwipe={navigator.back}>
    <WizardPage color={VLColors.teal} progress={100} onCancel={cancelUnsavedClaim} {...page} />
  </BackSwipe>
);

export const TopBackButton = () => <TextButton {...backButton} />;
