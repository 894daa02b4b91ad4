/*
 * Draws the padded band at the bottom and wraps each child in a flexible box, which gives them
 * equal widths. A child that is null or false gets no box, so it takes no share.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VLPrimaryButton } from '../buttons/buttons';
import { useTheme } from '../theme/theme';

/** The band at the foot of a page; its buttons share the width. */
export function BottomActionBar({ children }: { children: ReactNode }) {
  const { surface } = useTheme();
  // The larger of the two counts, not their sum: an inset of 34 gives 34, none gives 20.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { backgroundColor: surface, paddingBottom: Math.max(20, bottom) }]}>
      {Children.map(children, child => child && <View style={styles.share}>{child}</View>)}
    </View>
  );
}

export const BottomActionButton = (button: { text: string; onPressed?(): void }) => (
  <BottomActionBar>
    <VLPrimaryButton {...button} />
  </BottomActionBar>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingTop: 20, paddingHorizontal: 20 },
  share: { flex: 1 },
});
