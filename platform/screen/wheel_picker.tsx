/*
 * Renders a native picker that works with positions in the list, not with the labels.
 */
import { Picker } from '@react-native-picker/picker';

interface Props {
  labels: readonly string[];
  /**
   * Counts from 0, so equal labels stay distinct.
   */
  index: number;
  onChange(index: number): void;
}

/** The iPhone's wheel. */
export const WheelPicker = ({ labels, index, onChange }: Props) => (
  <Picker selectedValue={index} onValueChange={onChange}>
    {labels.map((label, value) => (
      <Picker.Item key={value} label={label} value={value} />
    ))}
  </Picker>
);
