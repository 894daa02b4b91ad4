import { StyleSheet, View } from 'react-native';
import { useEnclosingForm, useFieldError } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLDatePicker } from '../../../vostrell_ui/pickers/date_picker';
import { VLTimePicker } from '../../../vostrell_ui/pickers/time_picker';
import { Validators } from '../../common/validators';
import { UIDateTimeComboValidate } from './date_time_combo_validator';

const { isAfterToday, timeError, verifyTimeForTodaysIncident } = UIDateTimeComboValidate;

interface Props {
  /** What the customer is told of a day, and of a time of today, that is still to come. */
  inFuture: { date: string; time: string };
  /** Whether such a time marks the date as well. */
  marksBoth?: boolean;
}

/** Asks when the incident happened, in the fields "date" and "time". */
export function IncidentDateAndTime({ inFuture, marksBoth = false }: Props) {
  const form = useEnclosingForm();
  const hasDateError = useFieldError('date') !== undefined;
  const isLaterToday = () => !verifyTimeForTodaysIncident(form.getValues());
  const checkDate = (date: string) => {
    if (isAfterToday(date)) return inFuture.date;
    return Validators.date(date) ?? (marksBoth && isLaterToday() ? '' : undefined);
  };
  const checkTime = (time: string) => timeError(time) ?? (isLaterToday() ? inFuture.time : undefined);
  return (
    <Label
      labelText="When did the incident occur?"
      helperText="Not sure? Enter approximate date and time."
      forField={hasDateError ? 'date' : 'time'}
    >
      <View style={styles.fields}>
        <VLDatePicker
          name="date"
          semanticLabel="Incident date"
          isRequired
          lastDate={new Date()}
          validator={checkDate}
        />
        <VLTimePicker name="time" semanticLabel="Incident time" isRequired validator={checkTime} />
      </View>
    </Label>
  );
}

const styles = StyleSheet.create({ fields: { gap: 20 } });
