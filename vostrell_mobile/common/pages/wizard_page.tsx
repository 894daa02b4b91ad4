import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { navigator } from '../../../base/navigator';
import { VLPrimaryButton, VLSecondaryButton } from '../../../vostrell_ui/buttons/buttons';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { VLForm, useVLForm } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { BottomActionBar } from '../../../vostrell_ui/frame/bottom_action_bar';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';

export interface WizardPageProps<Values> {
  pageTitle: string;
  /** The colour of the section. */
  color: string;
  /** How far the wizard has come, in percent. */
  progress?: number;
  /** Puts "Cancel" in place of the arrow that leads back; `cancelWizard` asks the usual question. */
  onCancel?(): unknown;
  /** Stands in place of both; null leaves the place empty. */
  leading?: ReactNode;
  /** Stands at the other end of the bar. */
  trailing?: ReactNode;
  /** Runs at Back, which leaves the page only if this answers true. */
  onBack?(): unknown;
  form?: VLFormState<Values>;
  /** Runs when every entry is valid. */
  onContinue?(values: Values): unknown;
  continueText?: string;
  /** Stands beside "Continue", such as "Back". */
  secondaryButton?: { text: string; onPressed(): unknown };
  /** Stands in place of "Continue". */
  bottomBar?: ReactNode;
  /** Stays in place above the scrolling form. */
  header?: ReactNode;
  /** Runs when the page is pulled down. */
  onRefresh?(): void;
  /** The space around the content, and how it is laid out. */
  insets?: ViewStyle;
  children: ReactNode;
}

export const backButton = { text: 'Back', onPressed: () => navigator.pop() };

/** One step of a wizard: its entries, the way on, and the ways out. */
export function WizardPage<Values>({
  onCancel,
  leading,
  onBack,
  form: pagesForm,
  onContinue,
  continueText = 'Continue',
  secondaryButton,
  bottomBar,
  header,
  onRefresh,
  insets,
  children,
  ...bar
}: WizardPageProps<Values>) {
  const ownForm = useVLForm<Values>();
  const form = pagesForm ?? ownForm;
  const cancel = onCancel && <TextButton text="Cancel" onPressed={() => onCancel()} />;
  const checkAndContinue = async () => {
    if (await form.validate()) onContinue?.(form.getValues());
  };
  const buttons = onContinue && (
    <BottomActionBar>
      {secondaryButton && <VLSecondaryButton {...secondaryButton} />}
      <VLPrimaryButton text={continueText} onPressed={checkAndContinue} />
    </BottomActionBar>
  );
  return (
    <ActionView
      {...bar}
      statusBarBrightness="light"
      leading={leading === undefined ? cancel : leading}
      bottomBar={bottomBar ?? buttons}
    >
      {header}
      <DefaultPageScroll insets={insets ?? styles.page} onRefresh={onRefresh}>
        <VLForm form={form} onWillPop={onBack && (async () => (await onBack()) === true)}>
          {children}
        </VLForm>
      </DefaultPageScroll>
    </ActionView>
  );
}

const styles = StyleSheet.create({ page: { padding: 20 } });
