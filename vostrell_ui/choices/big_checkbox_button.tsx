import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '../icons';
import { pressable } from '../pressable';
import { VLColors } from '../theme/colors';

interface Props {
  index: number;
  /** Whether it starts ticked. */
  isChecked: boolean;
  semanticLabel: string;
  color?: string;
  onChanged?(index: number, isChecked: boolean): void;
}

/** Ticks a row of a list; it belongs to no form. */
export function BigCheckboxButton({ index, isChecked, semanticLabel, color = VLColors.green, onChanged }: Props) {
  const [isTicked, setIsTicked] = useState(isChecked);
  const toggle = () => {
    setIsTicked(!isTicked);
    onChanged?.(index, !isTicked);
  };
  return (
    <Pressable
      role="checkbox"
      aria-label={semanticLabel}
      aria-checked={isTicked}
      hitSlop={7}
      {...pressable(toggle)}
      style={[styles.box, { borderColor: color }]}
    >
      {isTicked && <Icon name="check" size={25} color={color} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { width: 30, height: 30, borderWidth: 1.25, alignItems: 'center', justifyContent: 'center' },
});
