import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useCanGoBack } from '../../base/place_in_stack';
import { VLText } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { WizardPage, type WizardPageProps } from '../common/pages/wizard_page';
import { goToSignIn } from '../services/session';
import { type AuthFlow, flowTitles } from './auth_flow';

type FlowPageProps<Values> = Omit<WizardPageProps<Values>, 'pageTitle' | 'color'> & { flow: AuthFlow };

/** One step of a registration or recovery. */
export function FlowPage<Values>({ flow, onCancel = goToSignIn, ...page }: FlowPageProps<Values>) {
  const isFirstPage = useCanGoBack() === false;
  return (
    <WizardPage
      pageTitle={flowTitles[flow]}
      color={VLColors.blue}
      onCancel={onCancel}
      onBack={isFirstPage ? onCancel : undefined} // Back would leave the app where no page lies beneath
      insets={styles.page}
      {...page}
    />
  );
}

/** What the page asks for, above its entries. */
export const Instructions = ({ children }: { children: ReactNode }) => (
  <VLText style={styles.instructions}>{children}</VLText>
);

const styles = StyleSheet.create({ page: { padding: 20, gap: 12 }, instructions: { marginBottom: 12 } });
