/*
 * Lets the customer choose a date or a time with the system's own control. Outside Android
 * openSystemDialog is undefined, which a caller can test to show MomentWheel instead.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform } from 'react-native';

/**
 * Only a date has limits, and it needs both.
 */
export type Moment =
  { mode: 'date'; value: Date; minimumDate: Date; maximumDate: Date } | { mode: 'time'; value: Date };

/** Android brings a whole dialog, which gives nothing when it is cancelled; iPhones have only the wheel. */
export const openSystemDialog =
  Platform.OS === 'android'
    ? (moment: Moment) =>
        new Promise<Date | undefined>((resolve, reject) =>
          DateTimePickerAndroid.open({
            ...moment,
            onValueChange: (_, date) => resolve(date),
            onDismiss: () => resolve(undefined),
            onError: reject,
          }),
        )
    : undefined;

/**
 * Keeps no choice itself: the caller holds the value and passes it in again after onChange.
 */
export const MomentWheel = ({ onChange, ...moment }: Moment & { onChange(value: Date): void }) => (
  <DateTimePicker {...moment} display="spinner" themeVariant="light" onValueChange={(_, date) => onChange(date)} />
);
