import { StyleSheet, View } from 'react-native';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { BodyText, Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useTheme } from '../../../vostrell_ui/theme/theme';
import { settings } from '../../settings';
import { callNumber } from '../call_number';

const { customerService } = settings.phone;

/** Stands where a page is still to come. */
export const NotAvailableYet = () => (
  <ActionView pageTitle="Vostrell" statusBarBrightness="dark" color={VLColors.blue}>
    <NotAvailableYetText />
  </ActionView>
);

const NotAvailableYetText = () => (
  <View style={styles.text}>
    <Copy text="Not available yet" fontSize={24} role="heading" />
    <BodyText text="This part of the app is still to come. Call us and we’ll help you." />
    <VLOutlineButton
      text={`Call ${customerService}`}
      color={useTheme().icon}
      onPressed={() => callNumber(customerService)}
    />
  </View>
);

const styles = StyleSheet.create({
  text: { flexGrow: 1, justifyContent: 'center', padding: 20, gap: 15 },
});
