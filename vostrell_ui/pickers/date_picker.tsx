import type { TextStyle } from 'react-native';
import { DateFormatter } from '../../base/date_formatter';
import { dateTextFormatter } from '../formatters';
import { type VLFormFieldProps, useVLFormField } from '../forms/field';
import { TextBox } from '../forms/text_input';
import { pickMoment } from './pick_moment';

interface VLDatePickerProps extends VLFormFieldProps<string> {
  /** Whether the date can be typed; the calendar opens in any case. */
  enabled?: boolean;
  hidePicker?: boolean;
  /** Starts with today's date. */
  useCurrentDate?: boolean;
  firstDate?: Date;
  lastDate?: Date;
  /** Where the calendar opens as long as there is no date; today unless said otherwise. */
  initialDate?: Date;
  style?: TextStyle;
  onFocus?(): void;
  onIconTap?(): void;
}

/** A date, typed as "MM/DD/YYYY" or chosen from a calendar. */
export function VLDatePicker({
  enabled,
  hidePicker = false,
  useCurrentDate = false,
  firstDate = new Date(1900, 0, 1),
  lastDate = new Date(2100, 0, 1),
  initialDate = new Date(),
  style,
  onFocus,
  onIconTap,
  ...props
}: VLDatePickerProps) {
  const initialValue = useCurrentDate ? DateFormatter.format(new Date(), 'MM/dd/yyyy') : props.initialValue;
  const field = useVLFormField({ ...props, initialValue });
  const openCalendar = async () => {
    onIconTap?.();
    const [minimumDate, maximumDate] = [dayOf(firstDate), dayOf(lastDate)];
    const value = DateFormatter.nearest(readLeniently(field.value) ?? dayOf(initialDate), minimumDate, maximumDate);
    const date = await pickMoment({ mode: 'date', value, minimumDate, maximumDate });
    if (date) field.didChange(DateFormatter.format(date, 'MM/dd/yyyy'));
  };
  return (
    <TextBox
      field={field}
      enabled={enabled}
      style={style}
      onFocus={onFocus}
      hintText="MM/DD/YYYY"
      inputFormatters={dateTextFormatter}
      keyboardType="number-pad"
      autocorrect={false}
      enableSuggestions={false}
      {...(hidePicker
        ? { hideClearButton: true }
        : { buttonIcon: 'calendar', buttonIconSemanticLabel: 'Show calendar', iconOnTap: openCalendar })}
    />
  );
}

const dayOf = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/** A day that the month doesn't have counts on into the next one; the calendar has to open somewhere. */
function readLeniently(text = ''): Date | undefined {
  const [, month, day, year] = /^(\d+)\/(\d+)\/(\d+)$/.exec(text) ?? [];
  return year ? new Date(Number(year), Number(month) - 1, Number(day)) : undefined;
}
