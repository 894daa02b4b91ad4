import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showOverlay } from '../../base/overlay';
import { useSpoken } from '../notices/spoken';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';

interface SnackBarProps {
  message: string;
  color: string;
  textColor?: string;
}

/** Says something at the foot of the screen for a moment, while the page goes on. What it returns ends it sooner. */
export function showSnackBar({ duration = 1300, ...bar }: SnackBarProps & { duration?: number }) {
  const close = showOverlay(<SnackBar {...bar} />, { notice: true });
  setTimeout(close, duration);
  return close;
}

function SnackBar({ message, color, textColor = VLColors.black }: SnackBarProps) {
  useSpoken(message);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { backgroundColor: color, paddingBottom: 14 + bottom }]}>
      <Copy text={message} color={textColor} fontSize={14} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: 14, paddingHorizontal: 24 },
  text: { textAlign: 'center' },
});
