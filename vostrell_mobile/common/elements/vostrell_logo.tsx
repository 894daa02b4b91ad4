import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Copy } from '../../../vostrell_ui/text/text';
import { useTheme } from '../../../vostrell_ui/theme/theme';
import { shieldOutline } from './shield_outline';

export const VostrellShield = ({ height }: { height: number }) => (
  <Svg width={(5 / 6) * height} height={height} viewBox="0 0 50 60">
    <Path fill={useTheme().icon} fillRule="evenodd" d={shieldOutline} />
  </Svg>
);

export const VostrellLogo = () => (
  <View role="img" accessible aria-label="Vostrell Logo" style={styles.logo}>
    <VostrellShield height={60} />
    <Copy text="Vostrell" fontSize={22} fontWeight="600" maxFontSizeMultiplier={1} />
  </View>
);

const styles = StyleSheet.create({ logo: { alignItems: 'center', gap: 6 } });
