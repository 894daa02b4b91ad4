import { StyleSheet, View } from 'react-native';
import { VLCounter } from '../../../vostrell_ui/choices/counter';
import { digitsOnly } from '../../../vostrell_ui/formatters';
import { useEnclosingForm, useFieldError, useFieldValue } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput, type VLTextInputProps } from '../../../vostrell_ui/forms/text_input';
import { YesNoQuestion } from '../../claims/wizard/yes_no_question';
import { Validators } from '../../common/validators';

type Question = { text: string } & VLTextInputProps;

export const TextQuestion = ({ text, ...field }: Question) => (
  <Label labelText={text}>
    <VLTextInput clearInput autocorrect={false} {...field} />
  </Label>
);

/** A first or a last name. */
export const NameQuestion = (question: Question) => (
  <TextQuestion maxLength={30} validator={Validators.name} {...question} />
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
        text="Was the vehicle parked?"
        notSure
        onChanged={() => form.setFieldValue('occupied', undefined)}
      />
      {isParked && <YesNoQuestion name="occupied" text="Was the vehicle occupied?" />}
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
    <YesNoQuestion name="damaged" text="Was the vehicle damaged?" notSure />
    <YesNoQuestion name="airbagDeployment" text="Did the airbags deploy?" notSure />
  </>
);

const styles = StyleSheet.create({ fields: { gap: 20 } });
