import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmationModal } from '../../../vostrell_ui/dialogs/confirmation_modal';
import { Copy, VLText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { WizardPage } from '../../common/pages/wizard_page';
import { goBackTo } from '../../services/session';
import { loadClaims } from '../claims_bloc';

interface Props {
  claimNumber?: string;
  returnText: string;
  /** Runs when the customer has gone back to the claims. */
  onReturn?(): void;
  children: ReactNode;
}

/** The last page of a claim. Back does nothing: the pages beneath would save over what was submitted. */
export const SubmittedClaimPage = ({ claimNumber = '', returnText, onReturn, children }: Props) => (
  <WizardPage
    pageTitle="Claim submitted"
    color={VLColors.teal}
    onBack={() => false}
    leading={null}
    continueText={returnText}
    onContinue={() => {
      goBackTo();
      loadClaims();
      onReturn?.();
    }}
    insets={styles.page}
  >
    <View style={styles.mark}>
      <ConfirmationModal size={170} color={VLColors.teal} />
    </View>
    <VLText style={styles.number}>
      Your claim number is <Copy text={claimNumber} fontWeight="700" />
    </VLText>
    {children}
  </WizardPage>
);

/** Somebody to turn to, with the tiles that reach them. */
export const WhomToContact = ({ name, about, children }: { name?: string; about?: string; children: ReactNode }) => (
  <View>
    {!!name && <Copy text={name} color={VLColors.teal} fontSize={20} role="heading" />}
    {about && <Copy text={about} />}
    <View style={styles.tiles}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  page: { padding: 20, gap: 20 },
  mark: { height: 230 },
  number: { fontSize: 18, textAlign: 'center' },
  /** The tiles bring their own margins. */
  tiles: { marginHorizontal: -20 },
});
