import { VLColors } from '../../vostrell_ui/theme/colors';
import { confirmLeaving } from '../common/elements/cancel_wizard';
import { mayHaveGoneThrough } from '../common/may_have_gone_through';
import { WizardPage, type WizardPageProps } from '../common/pages/wizard_page';
import { goBackTo } from '../services/session';

interface SettingsFormPageProps<Values> extends Pick<
  WizardPageProps<Values>,
  'pageTitle' | 'form' | 'onBack' | 'children'
> {
  saveText?: string;
  /** Runs when every entry is valid. */
  onSave(values: Values): unknown;
  canCancel?: boolean;
  /** Whether the answer to a change was lost: leaving must not call it unsaved. */
  isInDoubt?: boolean;
}

const questionInDoubt = {
  title: 'Unconfirmed Changes',
  message: mayHaveGoneThrough('your changes', 'Are you sure you want to leave this page?'),
};
export const confirmLeavingInDoubt = () => confirmLeaving(questionInDoubt);

async function cancel(mayLeave: () => unknown) {
  if (await mayLeave()) goBackTo('/accountSettings');
}

/** The frame of a page that changes a setting. Where Back asks a question, "Cancel" asks the same. */
export const SettingsFormPage = <Values,>({
  saveText = 'Save',
  onSave,
  canCancel = true,
  isInDoubt = false,
  ...page
}: SettingsFormPageProps<Values>) => (
  <WizardPage
    {...page}
    color={VLColors.blue}
    continueText={saveText}
    onContinue={onSave}
    onCancel={canCancel ? () => cancel(page.onBack ?? (isInDoubt ? confirmLeavingInDoubt : confirmLeaving)) : undefined}
  />
);
