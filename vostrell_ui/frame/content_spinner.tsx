/*
 * Centres a large native activity indicator in the free space, at least 200 high, and names it as
 * a progress bar for screen readers.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme/theme';

/** Fills a page whose content is on its way. */
export function ContentSpinner() {
  const { icon } = useTheme();
  return (
    <View role="progressbar" aria-label="Loading spinner" style={styles.content}>
      <ActivityIndicator size="large" color={icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, minHeight: 200, alignItems: 'center', justifyContent: 'center' },
});
