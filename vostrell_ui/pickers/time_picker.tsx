/*
 * Joins a text field to the clock: the text is read into a Date to open at, and the chosen Date is
 * written back as text.
 */
import { DateFormatter } from '../../base/date_formatter';
import { timeTextFormatter } from '../formatters';
import { type VLFormFieldProps, useVLFormField } from '../forms/field';
import { TextBox } from '../forms/text_input';
import { pickMoment } from './pick_moment';

/** A time, typed as "HH:MM AM" or chosen from a clock. */
export function VLTimePicker({ enabled, ...props }: VLFormFieldProps<string> & { enabled?: boolean }) {
  const field = useVLFormField(props);
  const openClock = async () => {
    // Text that can't be read opens the clock at the present time.
    const time = await pickMoment({ mode: 'time', value: readTime(field.value) ?? new Date() });
    if (time) field.didChange(DateFormatter.format(time, 'h:mm a'));
  };
  return (
    <TextBox
      field={field}
      enabled={enabled}
      hintText="HH:MM AM"
      inputFormatters={timeTextFormatter}
      autocorrect={false}
      enableSuggestions={false}
      buttonIcon="clock"
      buttonIconSemanticLabel="Show time picker"
      iconOnTap={openClock}
    />
  );
}

function readTime(text = ''): Date | undefined {
  const [, hour, minute, half] = /(\d\d?):(\d\d) ?([ap])/i.exec(text) ?? [];
  if (!half) return undefined;
  const time = new Date();
  // 12 % 12 is 0, so 12:15 AM becomes hour 0 and 12:15 PM hour 12; the day is today's.
  time.setHours((Number(hour) % 12) + (half.toLowerCase() === 'p' ? 12 : 0), Number(minute), 0, 0);
  return time;
}
