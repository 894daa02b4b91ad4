import { StyleSheet, View } from 'react-native';
import { VLCounter } from '../../../vostrell_ui/choices/counter';
import type { YesNo, YesNoOrNotSure } from '../../../vostrell_ui/choices/yes_no';
import { digitsOnly } from '../../../vostrell_ui/formatters';
import { useFieldValue, useFirstFaultyField } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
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

export function VehicleTypeQuestion({ form }: { form: VLFormState<VehicleType> }) {
  const faulty = useFirstFaultyField(form, ['year', 'make', 'model']);
  const named = (text: string) => ({ hintText: text, semanticLabel: text, clearInput: true, autocorrect: false });
  return (
    <Label labelText="Vehicle type" forField={faulty}>
      <View style={styles.fields}>
        <VLTextInput
          {...form.field('year')}
          {...named('Year')}
          maxLength={4}
          keyboardType="number-pad"
          inputFormatters={[digitsOnly]}
          validator={Validators.vehicleYear}
        />
        <VLTextInput {...form.field('make')} {...named('Make')} maxLength={40} validator={Validators.vehicleMake} />
        <VLTextInput {...form.field('model')} {...named('Model')} maxLength={40} validator={Validators.vehicleModel} />
      </View>
    </Label>
  );
}

export interface Occupancy {
  parked?: YesNoOrNotSure;
  occupied?: YesNo;
  passengers?: string;
}

/** Only a parked vehicle can have been empty. */
export const wasOccupied = ({ parked, occupied }: Occupancy) => parked !== 'yes' || occupied !== 'no';

export function ParkedQuestions({ form }: { form: VLFormState<Occupancy> }) {
  const isParked = useFieldValue('parked', form) === 'yes';
  return (
    <>
      <YesNoQuestion
        {...form.field('parked')}
        text="Was the vehicle parked?"
        notSure
        onChanged={() => form.setFieldValue('occupied', undefined)}
      />
      {isParked && <YesNoQuestion {...form.field('occupied')} text="Was the vehicle occupied?" />}
    </>
  );
}

export const PassengersQuestion = ({ form }: { form: VLFormState<Occupancy> }) => (
  <Label labelText="Number of passengers (excluding driver)" isOptional={false}>
    <VLCounter {...form.field('passengers')} />
  </Label>
);

export interface Harm {
  damaged?: YesNoOrNotSure;
  airbagDeployment?: YesNoOrNotSure;
}

export const HarmQuestions = ({ form }: { form: VLFormState<Harm> }) => (
  <>
    <YesNoQuestion {...form.field('damaged')} text="Was the vehicle damaged?" notSure />
    <YesNoQuestion {...form.field('airbagDeployment')} text="Did the airbags deploy?" notSure />
  </>
);

const styles = StyleSheet.create({ fields: { gap: 20 } });
