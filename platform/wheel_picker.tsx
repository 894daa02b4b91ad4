/*
 * Renders a native picker over the options and reports the value of the chosen one.
 */
import { Picker } from '@react-native-picker/picker';

interface Props {
  /**
   * Values must differ, as they are also the React keys.
   */
  options: readonly { value: string; label: string }[];
  value: string;
  onChange(value: string): void;
}

/** The iPhone's wheel. */
export const WheelPicker = ({ options, value, onChange }: Props) => (
  <Picker selectedValue={value} onValueChange={onChange}>
    {options.map(option => (
      <Picker.Item key={option.value} {...option} />
    ))}
  </Picker>
);
