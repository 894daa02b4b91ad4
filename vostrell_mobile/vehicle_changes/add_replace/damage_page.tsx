/*
 * Asks about damage and customizations and saves both as one set of answers. The follow-up fields
 * appear only when their question calls for them, and save translates the form into what the
 * rating expects. Saving always names the damage fields, so coming back and answering "no"
 * replaces what was stored before.
 */
import { type YesNo, VLYesNo } from '../../../vostrell_ui/choices/yes_no';
import { useFieldValue, useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { AppPicker } from '../../../vostrell_ui/pickers/app_picker';
import {
  CustomizationAmountField,
  CustomizationDetailsField,
  CustomizationQuestion,
  type CustomizationValues,
  enteredCustomization,
} from '../questions/customizations';
import { SaveVehicleAnswers } from './add_replace_vehicle_bloc';
import { StepPage } from './step_page';

interface Values extends CustomizationValues {
  hasPriorDamage: YesNo;
  /**
   * Undefined while the picker is not shown.
   */
  damageLocation?: string;
}

/**
 * Each text serves as the label and as the value sent: choosing 'Grill' puts 'Grill' into the
 * rating.
 */
const damageLocations = [
  'Front Bumper',
  'Rear Bumper',
  'Left Front Fender',
  'Right Front Fender',
  'Left Front Door',
  'Right Front Door',
  'Left Rear Door',
  'Right Rear Door',
  'Left Rear Corner Panel',
  'Right Rear Corner Panel',
  'Hood Panel',
  'Roof Panel',
  'Trunk/Tailgate',
  'Grill',
  'Windshield',
  'Left Front Side Glass',
  'Right Front Side Glass',
  'Left Rear Side Glass',
  'Right Rear Side Glass',
  'Rear View Window',
  'Wheel Covers',
  'Worn Soiled Interior',
].map(value => ({ value }));

/**
 * Without a location the service gets the word 'NONE' and not null. With the answer "yes" and
 * 'Grill' the result is true and 'Grill'; with "no" it is false and 'NONE'.
 */
const save = (values: Values) =>
  new SaveVehicleAnswers({
    hasPriorDamage: values.hasPriorDamage === 'yes',
    damageLocation: values.damageLocation ?? 'NONE',
    ...enteredCustomization(values),
  });

export function AddReplaceVehicleDamage() {
  const form = useVLForm<Values>();
  // Subscribes to the field, so the picker comes and goes as soon as the answer changes.
  const hasPriorDamage = useFieldValue('hasPriorDamage', form);
  return (
    <StepPage step="AddReplaceVehicleDamage" progress={40} form={form} save={save}>
      <Label labelText="Does this vehicle have existing damage?">
        <VLYesNo {...form.field('hasPriorDamage')} initialValue="no" />
      </Label>
      {hasPriorDamage === 'yes' && (
        <Label labelText="Select damage location">
          <AppPicker {...form.field('damageLocation')} options={damageLocations} />
        </Label>
      )}
      <CustomizationQuestion>
        <Label labelText="What is the total value of the customizations?">
          <CustomizationAmountField />
        </Label>
        <Label labelText="Please describe customizations" helperText="(limit 500 characters)">
          <CustomizationDetailsField minLines={12} showCharCount characterCountText="Characters remaining" />
        </Label>
      </CustomizationQuestion>
    </StepPage>
  );
}
