import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useCanGoBack } from '../../base/place_in_stack';
import { TextButton } from '../../vostrell_ui/buttons/text_button';
import { VLForm } from '../../vostrell_ui/forms/form';
import type { VLFormState } from '../../vostrell_ui/forms/form_state';
import { ActionView } from '../../vostrell_ui/frame/action_view';
import { BottomActionButton } from '../../vostrell_ui/frame/bottom_action_bar';
import { DefaultPageScroll } from '../../vostrell_ui/frame/page_scroll';
import { VLText } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { goToSignIn } from '../services/session';
import { type AuthFlow, flowTitles } from './auth_flow';

interface FlowPageProps {
  flow: AuthFlow;
  /** How far a registration has come, in percent. */
  progress?: number;
  form: VLFormState;
  /** Runs when every entry is valid. */
  onContinue(): void;
  continueText?: string;
  onCancel?(): void;
  /** Stays in place above the scrolling form. */
  header?: ReactNode;
  children: ReactNode;
}

/** One step of a registration or recovery: its entries, and "Continue". */
export function FlowPage({
  flow,
  progress,
  form,
  onContinue,
  continueText = 'Continue',
  onCancel = goToSignIn,
  header,
  children,
}: FlowPageProps) {
  const isFirstPage = useCanGoBack() === false;
  /** Back would leave the app where no page lies beneath. */
  const cancelInstead = () => {
    onCancel();
    return false;
  };
  return (
    <ActionView
      pageTitle={flowTitles[flow]}
      statusBarBrightness="light"
      color={VLColors.blue}
      progress={progress}
      leading={<TextButton text="Cancel" onPressed={onCancel} />}
      bottomBar={
        <BottomActionButton
          text={continueText}
          onPressed={async () => void ((await form.validate()) && onContinue())}
        />
      }
    >
      {header}
      <DefaultPageScroll insets={styles.page}>
        <VLForm form={form} onWillPop={isFirstPage ? cancelInstead : undefined}>
          {children}
        </VLForm>
      </DefaultPageScroll>
    </ActionView>
  );
}

/** What the page asks for, above its entries. */
export const Instructions = ({ children }: { children: ReactNode }) => (
  <VLText style={styles.instructions}>{children}</VLText>
);

const styles = StyleSheet.create({ page: { padding: 20, gap: 12 }, instructions: { marginBottom: 12 } });
