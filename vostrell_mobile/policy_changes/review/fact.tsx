import { StyleSheet, View } from 'react-native';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

/** One thing that a change is about, under its caption. */
export const Fact = ({ label, value = '', isCentered }: { label: string; value?: string; isCentered?: boolean }) => (
  <View accessible style={[styles.fact, isCentered && styles.centered]}>
    <Copy text={label} color={VLColors.blue} fontWeight="700" />
    <Copy text={value} color={VLColors.black} fontSize={18} maxFontSizeMultiplier={1.3} />
  </View>
);

const styles = StyleSheet.create({ fact: { gap: 4 }, centered: { alignItems: 'center' } });
