import { RefreshControl, StyleSheet, View } from 'react-native';
import { hasPullGesture } from '../../platform/screen/pull_gesture';
import { VLTertiaryButton } from '../buttons/buttons';
import { useTheme } from '../theme/theme';

export interface Refreshable {
  onRefresh?(): void;
  isRefreshing?: boolean;
}

/** For the `refreshControl` of a scrolling element: pulling it down refreshes, where there is the gesture. */
export function useRefreshControl({ onRefresh, isRefreshing = false }: Refreshable) {
  const { primary, icon } = useTheme();
  return onRefresh && hasPullGesture ? (
    <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} tintColor={icon} colors={[primary]} />
  ) : undefined;
}

/** At the top of the scrolling content; where there is no gesture, this button refreshes. */
export function RefreshButton({ onRefresh, isRefreshing }: Refreshable) {
  const { icon } = useTheme();
  if (!onRefresh || hasPullGesture) return null;
  return (
    <View style={styles.refresh}>
      <VLTertiaryButton text="Refresh" color={icon} onPressed={onRefresh} isDisabled={isRefreshing} />
    </View>
  );
}

const styles = StyleSheet.create({ refresh: { alignSelf: 'flex-end', marginHorizontal: 20, marginBottom: 10 } });
