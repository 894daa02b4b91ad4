import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icons';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';

/** The row of shortcuts at the top of a collection. */
export const BaseScrollActionBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

interface ActionBarItemProps {
  icon: IconName;
  /** May hold a line break. */
  label: string;
  /** Of the ring. */
  color?: string;
  onPressed(): void;
}

export function ActionBarItem({ icon, label, color, onPressed }: ActionBarItemProps) {
  const { accent } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={label.replace('\n', ' ')}
      onPress={onPressed}
      style={({ pressed }) => [styles.item, pressed && styles.pressed]}
    >
      <View style={[styles.ring, { borderColor: color ?? accent }]}>
        <Icon name={icon} size={34} color={VLColors.white} />
      </View>
      <Copy text={label} color={VLColors.white} fontSize={13} style={styles.label} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignItems: 'flex-start',
    paddingVertical: 24,
    paddingHorizontal: 8,
    backgroundColor: '#FFFFFF1A',
  },
  item: { flex: 1, alignItems: 'center', gap: 7 },
  pressed: { opacity: 0.5 },
  ring: { width: 60, height: 60, borderRadius: 30, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center' },
});
