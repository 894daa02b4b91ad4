import { StyleSheet, View } from 'react-native';
import { ConfirmationModal } from '../../../../vostrell_ui/dialogs/confirmation_modal';
import { Copy, VLText } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { CallTile, MailTile } from '../../../common/elements/contact_tile';
import { goBackTo } from '../../../services/session';
import { Bullets } from '../../wizard/bullets';
import { usePropertyClaim } from '../use_property_claim';
import { PropertyClaimPage } from './property_claim_page';

const advice = [
  'Take pictures of the damaged property before it’s repaired, or make a list. Do not discard any items.',
  'To preserve and protect your property, make reasonable temporary repairs and secure windows and doors.',
  'Save any receipts for possible reimbursement.',
];

export function PropertyClaimsSubmittedSuccess() {
  const { claimNumber = '', adjuster } = usePropertyClaim().state.claim ?? {};
  const { displayName, phoneNumber, email } = adjuster ?? {};
  return (
    <PropertyClaimPage
      pageTitle="Claim submitted"
      onBack={() => false}
      leading={null}
      continueText="Return to Claims"
      onContinue={() => goBackTo()}
      insets={styles.page}
    >
      <View style={styles.mark}>
        <ConfirmationModal size={170} color={VLColors.teal} />
      </View>
      <VLText style={styles.number}>
        Your claim number is <Copy text={claimNumber} fontWeight="700" />
      </VLText>
      <Copy text="Your claims associate will contact you soon. Refer to your email for more information and next steps." />
      <View>
        {!!displayName && <Copy text={displayName} color={VLColors.teal} fontSize={20} />}
        <Copy text="General claim questions" />
        <View style={styles.tiles}>
          {!!phoneNumber && <CallTile phone={phoneNumber} title="Phone number" color={VLColors.teal} />}
          {!!email && <MailTile email={email} title="Email Address" color={VLColors.teal} />}
        </View>
      </View>
      <Bullets items={advice} />
    </PropertyClaimPage>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, gap: 20 },
  mark: { height: 230 },
  number: { fontSize: 18, textAlign: 'center' },
  /** The tiles bring their own margins. */
  tiles: { marginHorizontal: -20 },
});
