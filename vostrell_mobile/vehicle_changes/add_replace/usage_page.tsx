import { useBloc } from '../../../base/bloc_react';
import { DateFormatter } from '../../../base/date_formatter';
import { type YesNo, VLYesNo } from '../../../vostrell_ui/choices/yes_no';
import { useFieldValue, useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { AppPicker } from '../../../vostrell_ui/pickers/app_picker';
import { VLDatePicker } from '../../../vostrell_ui/pickers/date_picker';
import { Validators } from '../../common/validators';
import { AddReplaceVehicleBloc, SaveVehicleAnswers } from './add_replace_vehicle_bloc';
import { StepPage } from './step_page';

interface Values {
  primaryUse: string;
  daysCommutingPerWeek?: number;
  milesOneWay?: string;
  annualMiles?: string;
  odometerReading?: string;
  wasOwned: YesNo;
  purchasedNewDate?: string;
}

const uses = [{ value: 'Pleasure' }, { value: 'Work' }];
const days = [1, 2, 3, 4, 5, 6, 7].map(value => ({ value }));

const miles = (text: string | undefined) => (text === undefined ? undefined : Number(text));

const save = (values: Values) =>
  new SaveVehicleAnswers({
    primaryUse: values.primaryUse,
    daysCommutingPerWeek: values.daysCommutingPerWeek,
    milesOneWay: miles(values.milesOneWay),
    annualMiles: miles(values.annualMiles),
    odometerReading: miles(values.odometerReading),
    isPurchasedNew: values.wasOwned === 'no',
    purchasedNewDate: DateFormatter.toYYYYMMDD(values.purchasedNewDate),
  });

export function AddReplaceVehicleUsage() {
  const { policyState } = useBloc(AddReplaceVehicleBloc);
  const form = useVLForm<Values>({ forgetsHidden: true });
  const primaryUse = useFieldValue('primaryUse', form);
  const wasOwned = useFieldValue('wasOwned', form);
  return (
    <StepPage step="AddReplaceVehicleUsage" progress={25} form={form} save={save}>
      <Label labelText="Select vehicle use">
        <AppPicker {...form.field('primaryUse')} options={uses} initialValue="Work" />
      </Label>
      {primaryUse === 'Work' && (
        <>
          <Label labelText="How many days per week is this vehicle driven to work?">
            <AppPicker {...form.field('daysCommutingPerWeek')} options={days} hintText="Select" />
          </Label>
          <Miles {...form.field('milesOneWay')} question="How many miles is the drive to work one way?" />
        </>
      )}
      {policyState === 'CA' && (
        <>
          <Miles {...form.field('annualMiles')} question="How many miles is this vehicle driven per year?" />
          <Miles {...form.field('odometerReading')} question="What is the odometer reading on this vehicle?" />
        </>
      )}
      <Label labelText="Was this vehicle previously owned?">
        <VLYesNo {...form.field('wasOwned')} />
      </Label>
      {wasOwned === 'no' && (
        <Label labelText="Purchase date">
          <VLDatePicker
            {...form.field('purchasedNewDate')}
            isRequired
            useCurrentDate
            validator={Validators.dateUpToToday}
          />
        </Label>
      )}
    </StepPage>
  );
}

const Miles = ({ name, question }: { name: string; question: string }) => (
  <Label labelText={question}>
    <VLTextInput name={name} isRequired keyboardType="number-pad" validator={Validators.wholeNumber} />
  </Label>
);
