import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Copy } from '../../../vostrell_ui/text/text';
import { useTheme } from '../../../vostrell_ui/theme/theme';

/** The insurer's shield with its initial cut out. */
export const VostrellShield = ({ height }: { height: number }) => (
  <Svg width={(5 / 6) * height} height={height} viewBox="0 0 50 60">
    <Path
      fill={useTheme().icon}
      fillRule="evenodd"
      d="M25 0 L50 9 V29 C50 44 40 55 25 60 C10 55 0 44 0 29 V9 Z M12 17 L21.5 43 H28.5 L38 17 H31 L25 35 L19 17 Z"
    />
  </Svg>
);

export const VostrellLogo = () => (
  <View role="img" aria-label="Vostrell Logo" style={styles.logo}>
    <VostrellShield height={60} />
    <Copy text="Vostrell" fontSize={22} fontWeight="600" />
  </View>
);

const styles = StyleSheet.create({ logo: { alignItems: 'center', gap: 6 } });
