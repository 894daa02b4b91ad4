import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { cancelWizard } from '../../../common/elements/cancel_wizard';
import { WizardPage, type WizardPageProps } from '../../../common/pages/wizard_page';
import { savedClaimQuestion } from '../../wizard/cancel_questions';

export const PropertyClaimPage = <Values,>(page: Omit<WizardPageProps<Values>, 'color'>) => (
  <WizardPage color={VLColors.teal} {...page} />
);

export const leaveUnsavedClaim = (title?: string) =>
  cancelWizard({
    title,
    message: 'The information you have entered has not been saved, and will be lost. Do you still want to cancel?',
  });

export const leaveSavedClaim = (title?: string) => cancelWizard(savedClaimQuestion({ title }));
