import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '../icons';
import { hasAppleLook } from '../theme/apple_look';
import { VLColors } from '../theme/colors';

/** Under the sign that the phone's own apps have for sharing. */
export const ShareButton = ({ onPressed }: { onPressed(): void }) => (
  <Pressable role="button" aria-label="Share" onPress={onPressed} style={styles.target}>
    <Icon name={hasAppleLook ? 'shareApple' : 'shareAndroid'} color={VLColors.white} />
  </Pressable>
);

const styles = StyleSheet.create({
  target: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
