import { Pressable, StyleSheet } from 'react-native';
import { navigator } from '../../base/navigator';
import { Icon } from '../icons';

export const VLBackButton = ({ color }: { color: string }) => (
  <Pressable role="button" aria-label="Back" onPress={navigator.back} style={styles.target}>
    <Icon name="back" color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  target: { minWidth: 44, minHeight: 44, marginLeft: 10, alignItems: 'center', justifyContent: 'center' },
});
