/*
 * Renders a date picker and a time picker under one label and checks what is entered against the
 * clock as well as for its form. Whether a time is still to come depends on its date, so the
 * checks read the two together from the form.
 */
import { StyleSheet, View } from 'react-native';
import { useFirstFaultyField } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLDatePicker } from '../../../vostrell_ui/pickers/date_picker';
import { VLTimePicker } from '../../../vostrell_ui/pickers/time_picker';
import { Validators } from '../../common/validators';
import { type IncidentMoment, isAfterToday, isLaterToday, timeError } from './incident_moment';

interface Props {
  form: VLFormState<IncidentMoment>;
  /** What the customer is told of a day, and of a time of today, that is still to come. */
  inFuture: { date: string; time: string };
  /** Whether such a time marks the date as well. */
  marksBoth?: boolean;
}

/** Asks when the incident happened. */
export function IncidentDateAndTime({ form, inFuture, marksBoth = false }: Props) {
  const faulty = useFirstFaultyField(form, ['date', 'time']);
  // A text that is no valid date counts as not after today, so it falls through to Validators.date
  // and gets its message there.
  const checkDate = (date: string) => {
    if (isAfterToday(date)) return inFuture.date;
    return Validators.date(date) ?? (marksBoth && isLaterToday(form.getValues()) ? '' : undefined);
  };
  // The spelling has to be checked first: isLaterToday is false for a time it cannot read, so a
  // malformed one would otherwise pass. At 2:05 PM, "2:06 PM" today gets inFuture.time.
  const checkTime = (time: string) => timeError(time) ?? (isLaterToday(form.getValues()) ? inFuture.time : undefined);
  return (
    <Label
      labelText="When did the incident occur?"
      helperText="Not sure? Enter approximate date and time."
      forField={faulty}
    >
      <View style={styles.fields}>
        <VLDatePicker
          {...form.field('date')}
          semanticLabel="Incident date"
          isRequired
          lastDate={new Date()}
          validator={checkDate}
        />
        <VLTimePicker {...form.field('time')} semanticLabel="Incident time" isRequired validator={checkTime} />
      </View>
    </Label>
  );
}

const styles = StyleSheet.create({ fields: { gap: 20 } });
