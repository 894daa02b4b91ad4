import { StyleSheet, View } from 'react-native';
import { FadingButton } from '../buttons/fading_button';
import type { IconName } from '../icons';
import { Copy } from '../text/text';
import { useTheme } from '../theme/theme';
import { Cells } from './cells';
import { GlyphCircle } from './glyph_circle';

interface VLGridButtonProps {
  label: string;
  icon: IconName;
  iconColor: string;
  borderColor?: string;
  onTap(): void;
}

/** A few large actions; unlike a choice, nothing stays chosen. */
export const VLGridButtonGroup = ({ options }: { options: readonly VLGridButtonProps[] }) => (
  <View style={styles.group}>
    <Cells gridColumns={options.length < 4 ? undefined : 2}>
      {options.map(option => (
        <VLGridButton key={option.label} {...option} />
      ))}
    </Cells>
  </View>
);

function VLGridButton({ label, icon, iconColor, borderColor, onTap }: VLGridButtonProps) {
  const { primary } = useTheme();
  return (
    <FadingButton onPressed={onTap} style={styles.button}>
      <GlyphCircle icon={icon} color={iconColor} borderColor={borderColor ?? primary} />
      <Copy text={label} fontSize={14} style={styles.label} />
    </FadingButton>
  );
}

const styles = StyleSheet.create({
  group: { paddingTop: 8 },
  button: { flexShrink: 1, alignItems: 'center', gap: 15 },
  label: { textAlign: 'center' },
});
