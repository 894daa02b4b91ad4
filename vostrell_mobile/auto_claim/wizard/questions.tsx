import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLCounter } from '../../../vostrell_ui/choices/counter';
import { VLYesNo } from '../../../vostrell_ui/choices/yes_no';
import { digitsOnly } from '../../../vostrell_ui/formatters';
import { useEnclosingForm, useFieldError, useFieldValue } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput, type VLTextInputProps } from '../../../vostrell_ui/forms/text_input';
import { Validators } from '../../common/validators';

interface Captioned {
  labelText: string;
}

export const YesNoQuestion = ({ labelText, ...field }: Captioned & ComponentProps<typeof VLYesNo>) => (
  <Label labelText={labelText}>
    <VLYesNo {...field} />
  </Label>
);

export const TextQuestion = ({ labelText, ...field }: Captioned & VLTextInputProps) => (
  <Label labelText={labelText}>
    <VLTextInput clearInput autocorrect={false} {...field} />
  </Label>
);

/** A first or a last name. */
export const NameQuestion = (question: Captioned & VLTextInputProps) => (
  <TextQuestion maxLength={30} validator={Validators.lastName(!question.isRequired)} {...question} />
);

export interface VehicleType {
  year?: string;
  make?: string;
  model?: string;
}

export function VehicleTypeQuestion() {
  const errors = { year: useFieldError('year'), make: useFieldError('make'), model: useFieldError('model') };
  const [firstFaulty] = Object.entries(errors).find(([, error]) => error !== undefined) ?? [];
  const named = (text: string) => ({ hintText: text, semanticLabel: text, clearInput: true, autocorrect: false });
  return (
    <Label labelText="Vehicle type" forField={firstFaulty}>
      <View style={styles.fields}>
        <VLTextInput
          name="year"
          {...named('Year')}
          maxLength={4}
          keyboardType="number-pad"
          inputFormatters={[digitsOnly]}
          validator={Validators.vehicleYear}
        />
        <VLTextInput name="make" {...named('Make')} maxLength={40} validator={Validators.vehicleMake} />
        <VLTextInput name="model" {...named('Model')} maxLength={40} validator={Validators.vehicleModel} />
      </View>
    </Label>
  );
}

export interface Occupancy {
  parked?: string;
  occupied?: string;
  passengers?: string;
}

/** Only a parked vehicle can have been empty. */
export const wasOccupied = ({ parked, occupied }: Occupancy) => parked !== 'yes' || occupied !== 'no';

export function ParkedQuestions() {
  const form = useEnclosingForm();
  const isParked = useFieldValue('parked') === 'yes';
  return (
    <>
      <YesNoQuestion
        name="parked"
        labelText="Was the vehicle parked?"
        notSure
        onChanged={() => form.setFieldValue('occupied', undefined)}
      />
      {isParked && <YesNoQuestion name="occupied" labelText="Was the vehicle occupied?" />}
    </>
  );
}

export const PassengersQuestion = () => (
  <Label labelText="Number of passengers (excluding driver)" isOptional={false}>
    <VLCounter name="passengers" />
  </Label>
);

export interface Harm {
  damaged?: string;
  airbagDeployment?: string;
}

export const HarmQuestions = () => (
  <>
    <YesNoQuestion name="damaged" labelText="Was the vehicle damaged?" notSure />
    <YesNoQuestion name="airbagDeployment" labelText="Did the airbags deploy?" notSure />
  </>
);

const styles = StyleSheet.create({ fields: { gap: 20 } });
