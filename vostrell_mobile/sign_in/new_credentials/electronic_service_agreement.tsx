/*
 * Draws a button that opens the agreement and a checkbox that accepts it. The block keeps no state
 * of its own: the form knows the checkbox by its name, and the parent hears of a tick through
 * onAccepted.
 */
import { StyleSheet, View } from 'react-native';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { VLCheckbox } from '../../../vostrell_ui/choices/checkbox';
import { Heading } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { openServiceAgreement } from '../../web_pages/open_web_page';

interface ElectronicServiceAgreementProps {
  isRequired: boolean;
  /**
   * Runs each time the box is ticked and not when the tick is taken away, so it cannot tell
   * whether the agreement is accepted at the moment.
   */
  onAccepted?(): void;
}

/** The agreement to read and, under the name "agreement", to accept. */
export const ElectronicServiceAgreement = ({ isRequired, onAccepted }: ElectronicServiceAgreementProps) => (
  <View style={styles.block}>
    <Heading text="Electronic Services and Document Delivery Agreement" />
    <VLOutlineButton text="Read Electronic Service Agreement" color={VLColors.black} onPressed={openServiceAgreement} />
    <VLCheckbox
      name="agreement"
      text="I have read and accept the Electronic Services and Document Delivery Agreement"
      isRequired={isRequired}
      onChanged={isAccepted => isAccepted && onAccepted?.()}
    />
  </View>
);

const styles = StyleSheet.create({ block: { gap: 20 } });
