import { dequal } from 'dequal';
import { type ReactNode, createContext, useContext, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { announce } from '../../platform/accessibility/screen_reader';
import { VLFieldError, type VLFormFieldProps, useVLFormField } from '../forms/field';
import type { IconName } from '../icons';
import { useMotion } from '../motion';
import { pressable } from '../pressable';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';
import { Cells } from './cells';
import { GlyphCircle, circleSize } from './glyph_circle';

interface RadioGroup<T> {
  value: T | undefined;
  errorText?: string;
  setGroupValue(value: T): void;
  /** The values offered, in the order in which they appeared. */
  offered: readonly unknown[];
  offer(value: unknown): () => void;
}
const GroupContext = createContext<RadioGroup<any> | undefined>(undefined);

/** The group around this element, for choices that a page draws itself. */
export const useRadioGroup = <T,>(): RadioGroup<T> | undefined => useContext(GroupContext);

interface VLRadioGroupProps<T> extends Omit<VLFormFieldProps<T>, 'validator' | 'resetValue'> {
  /** May be left out when `children` lay the radios out themselves. */
  options?: readonly VLRadioOption<T>[];
  /** Up to three options stand in one row, more of them in three columns, unless said otherwise. */
  gridColumns?: number;
  children?: ReactNode;
}

export function VLRadioGroup<T>({ options = [], gridColumns, children, ...props }: VLRadioGroupProps<T>) {
  const { view, value: chosen, errorText, errorId, accessibility, didChange } = useVLFormField(props);
  const [offered, setOffered] = useState<readonly unknown[]>([]);
  const [offer] = useState(() => (value: unknown) => {
    setOffered(known => (known.some(other => dequal(other, value)) ? known : [...known, value]));
    return () => setOffered(known => known.filter(other => !dequal(other, value)));
  });
  const setGroupValue = (value: T) => {
    if (!dequal(value, chosen)) didChange(value);
  };
  return (
    <View ref={view} role="radiogroup" {...accessibility} accessible={false} style={styles.group}>
      <GroupContext value={{ value: chosen, errorText, setGroupValue, offered, offer }}>
        {children ?? (
          <Cells gridColumns={gridColumns ?? (options.length < 4 ? undefined : 3)}>
            {options.map((option, index) => (
              <VLRadio key={index} {...option} />
            ))}
          </Cells>
        )}
      </GroupContext>
      <VLFieldError message={errorText} id={errorId} gap={15} />
    </View>
  );
}

export interface VLRadioOption<T> {
  value: T;
  label?: string;
  /** What a screen reader says instead of the label. */
  semanticLabel?: string;
  icon?: IconName;
  /** Fills the chosen circle. */
  color: string;
}

export function VLRadio<T>({ value, label, semanticLabel = label, icon, color }: VLRadioOption<T>) {
  const { primary, accent } = useTheme();
  const group = useRadioGroup<T>();
  const offer = group?.offer;
  useEffect(() => offer?.(value), [offer, value]);
  const isSelected = group !== undefined && dequal(group.value, value);
  const looks = {
    open: { color: primary, borderColor: accent },
    chosen: { color: VLColors.white, borderColor: color },
    passedOver: { color: VLColors.neutralCool1, borderColor: VLColors.neutralCool1 },
  };
  const look = isSelected ? looks.chosen : group?.value === undefined ? looks.open : looks.passedOver;
  const fill = useMotion(isSelected ? 1 : 0, 150);
  const select = () => {
    group?.setGroupValue(value);
    announce('selected');
  };
  const place = group && `${group.offered.findIndex(other => dequal(other, value)) + 1} of ${group.offered.length}`;
  return (
    <Pressable
      role="radio"
      aria-label={semanticLabel}
      aria-checked={isSelected}
      accessibilityHint={[place, group?.errorText].filter(Boolean).join(', ')}
      {...pressable(select)}
      style={styles.radio}
    >
      <GlyphCircle icon={icon} {...look}>
        <Animated.View style={[styles.fill, { backgroundColor: color, transform: [{ scale: fill }] }]} />
      </GlyphCircle>
      {label !== undefined && <Copy text={label} fontSize={14} maxFontSizeMultiplier={1.4} style={styles.label} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  group: { paddingTop: 8 },
  radio: { flexShrink: 1, alignItems: 'center', gap: 15 },
  label: { textAlign: 'center', maxWidth: '100%' },
  fill: { position: 'absolute', inset: -1, borderRadius: circleSize / 2 },
});
