import type { ReactNode } from 'react';
import { type YesNo, VLYesNo } from '../../../vostrell_ui/choices/yes_no';
import { useEnclosingForm, useFieldValue } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput, type VLTextInputProps } from '../../../vostrell_ui/forms/text_input';
import { Validators } from '../../common/validators';

export interface Customization {
  customizationAmount: number | undefined;
  customizationDetails: string | undefined;
}

export interface CustomizationValues {
  hasCustomization: YesNo;
  customizationAmount?: string;
  customizationDetails?: string;
}

/** Both are absent after a "No". */
export const enteredCustomization = ({ customizationAmount, customizationDetails }: CustomizationValues) => ({
  customizationAmount: customizationAmount === undefined ? undefined : Number(customizationAmount),
  customizationDetails,
});

/** Shows its children, the two fields below under the flow's own captions, after a "Yes". */
export function CustomizationQuestion({ initialValue, children }: { initialValue?: YesNo; children: ReactNode }) {
  const form = useEnclosingForm<CustomizationValues>();
  const answer = useFieldValue('hasCustomization', form);
  return (
    <>
      <Label labelText="Does this vehicle have more than $3000 worth of customizations?">
        <VLYesNo {...form.field('hasCustomization')} initialValue={initialValue} />
      </Label>
      {answer === 'yes' && children}
    </>
  );
}

export function CustomizationAmountField(input: VLTextInputProps) {
  const form = useEnclosingForm<CustomizationValues>();
  return (
    <VLTextInput
      {...form.field('customizationAmount')}
      isRequired
      clearInput
      keyboardType="number-pad"
      validator={Validators.customizationAmount}
      {...input}
    />
  );
}

export function CustomizationDetailsField(input: VLTextInputProps) {
  const form = useEnclosingForm<CustomizationValues>();
  return <VLTextInput {...form.field('customizationDetails')} isRequired clearInput maxLength={500} {...input} />;
}
