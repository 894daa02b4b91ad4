import { StyleSheet, View } from 'react-native';
import { onKeys } from '../../platform/accessibility/keys';
import { announce } from '../../platform/accessibility/screen_reader';
import { FadingButton } from '../buttons/fading_button';
import { type VLFormFieldProps, useVLFormField } from '../forms/field';
import type { IconName } from '../icons';
import { Copy } from '../text/text';
import { useTheme } from '../theme/theme';
import { GlyphCircle } from './glyph_circle';

/** A whole number, kept as text, that only its buttons change. */
export function VLCounter({
  initialValue = '0',
  ...props
}: Pick<VLFormFieldProps<string>, 'name' | 'isRequired' | 'initialValue' | 'semanticLabel'>) {
  const { view, value, accessibility, didChange } = useVLFormField({ ...props, initialValue });
  const count = Number.parseInt(value ?? '0', 10) || 0;
  const change = (by: number) => {
    const changed = String(Math.max(0, count + by));
    didChange(changed);
    return changed;
  };
  return (
    <View ref={view} style={styles.counter}>
      <RoundButton icon="remove" label="Decrease" onPress={() => announce(change(-1))} />
      <View
        role="spinbutton"
        {...accessibility}
        accessible
        tabIndex={0}
        aria-valuenow={count}
        aria-valuemin={0}
        aria-valuetext={String(count)} // phones drop a number without a maximum
        {...onKeys({ ArrowUp: () => change(1), ArrowDown: () => change(-1) })}
        style={styles.number}
      >
        <Copy text={String(count)} fontSize={50} />
      </View>
      <RoundButton icon="add" label="Increase" onPress={() => announce(change(1))} />
    </View>
  );
}

function RoundButton({ icon, label, onPress }: { icon: IconName; label: string; onPress(): void }) {
  const { primary } = useTheme();
  return (
    <FadingButton semanticLabel={label} onPressed={onPress}>
      <GlyphCircle icon={icon} color={primary} borderColor={primary} />
    </FadingButton>
  );
}

const styles = StyleSheet.create({
  counter: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 20 },
  number: { minWidth: 80, alignItems: 'center' },
});
