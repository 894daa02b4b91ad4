import { VLColors } from '../../vostrell_ui/theme/colors';
import { cancelWizard } from '../common/elements/cancel_wizard';
import { WizardPage, type WizardPageProps } from '../common/pages/wizard_page';

interface SettingsFormPageProps<Values> extends Pick<
  WizardPageProps<Values>,
  'pageTitle' | 'form' | 'onBack' | 'children'
> {
  saveText?: string;
  /** Runs when every entry is valid. */
  onSave(values: Values): unknown;
  canCancel?: boolean;
}

const cancel = () => cancelWizard({ returnRouteName: '/accountSettings' });

/** The frame of a page that changes a setting. */
export const SettingsFormPage = <Values,>({
  saveText = 'Save',
  onSave,
  canCancel = true,
  ...page
}: SettingsFormPageProps<Values>) => (
  <WizardPage
    {...page}
    color={VLColors.blue}
    continueText={saveText}
    onContinue={onSave}
    onCancel={canCancel ? cancel : undefined}
  />
);
