import { useContext } from 'react';
import type { VLFormFieldProps } from '../forms/field';
import { LabelScope } from '../forms/label';
import { type ListOption, chooseFromList } from '../selectors/list_dialog';
import { PickField, type PickFieldProps } from '../selectors/pick_field';
import { showPlatformPicker } from './platform_picker';

type AppPickerProps<T> = Omit<PickFieldProps<T>, 'choose' | 'isRequired'>;

/** A required choice in the manner of the phone. */
export function AppPicker<T>(field: AppPickerProps<T>) {
  const label = useContext(LabelScope);
  const { options, semanticLabel = label?.labelText } = field;
  return (
    <PickField {...field} isRequired choose={selected => showPlatformPicker({ options, selected, semanticLabel })} />
  );
}

interface DropdownSelectOption<Payload> extends ListOption {
  /** What else the choice stands for, such as the number of the vehicle. */
  payload?: Payload;
}

interface DropdownPickerProps<Payload> extends Omit<VLFormFieldProps<string>, 'onChanged'> {
  /** Of the list. */
  title: string;
  hintText?: string;
  options: readonly DropdownSelectOption<Payload>[];
  onChanged?(value: string, payload?: Payload): void;
}

/** A choice from a list with a title. */
export const DropdownPicker = <Payload,>({ title, options, onChanged, ...field }: DropdownPickerProps<Payload>) => (
  <PickField
    {...field}
    options={options}
    choose={selected => chooseFromList({ title, options, selected })}
    onSelected={value => onChanged?.(value, options.find(option => option.value === value)?.payload)}
  />
);
