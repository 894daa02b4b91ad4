import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '../dialogs/spinner';
import { useTheme } from '../theme/theme';

/** Fills a page whose content is on its way. */
export const ContentSpinner = () => (
  <View style={styles.content}>
    <LoadingSpinner color={useTheme().icon} />
  </View>
);

const styles = StyleSheet.create({
  content: { flex: 1, minHeight: 200, alignItems: 'center', justifyContent: 'center' },
});
