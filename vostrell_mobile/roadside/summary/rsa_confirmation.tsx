import { StyleSheet, View } from 'react-native';
import { GlyphCircle } from '../../../vostrell_ui/choices/glyph_circle';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Expectations } from '../../claims/wizard/expectations';
import { WizardPage } from '../../common/pages/wizard_page';
import { goToSignedInHome } from '../../services/session';
import { RoadsidePhoneTile } from '../rsa_page';

const expectations = [
  'You will receive updates via email or text based on the preference you specified.',
  'Your first update should arrive within 10 minutes, though it may take longer depending on factors such as weather, time of day, etc.',
  'Please be sure to stay near your phone and answer all calls in case we or your service provider need to get in contact with you.',
];

export const RsaConfirmation = () => (
  <WizardPage
    color={VLColors.teal}
    pageTitle="Confirmation"
    progress={0}
    leading={null}
    onBack={() => false}
    continueText="Return"
    onContinue={goToSignedInHome}
    insets={styles.page}
  >
    <View style={styles.success}>
      <GlyphCircle icon="check" color={VLColors.teal} borderColor={VLColors.teal} />
      <Copy text="Success!" fontSize={32} color={VLColors.teal} role="heading" />
    </View>
    <Copy text="Your request has been successfully sent and is being processed." />
    <View>
      <Copy text="Here's what to expect next:" fontWeight="700" />
      <Expectations items={expectations} />
    </View>
    <View>
      <Copy text="General roadside assistance questions" />
      <RoadsidePhoneTile />
    </View>
  </WizardPage>
);

const styles = StyleSheet.create({
  page: { padding: 20, gap: 20 },
  success: { alignItems: 'center', gap: 12 },
});
