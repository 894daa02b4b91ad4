import { Keyboard } from 'react-native';
import { UsNumberTextInputFormatter, formatText, phoneTextFormatter } from '../../../vostrell_ui/formatters';
import { VLTextInput, type VLTextInputProps } from '../../../vostrell_ui/forms/text_input';
import { usPhonePattern } from '../validators';

const completeLength = '888-888-8888'.length;

/** A phone number, shown with dashes. */
export const PhoneField = (field: Pick<VLTextInputProps, 'name' | 'isRequired' | 'initialValue' | 'validator'>) => (
  <VLTextInput
    {...field}
    hintText="888-888-8888"
    inputFormatters={phoneTextFormatter}
    keyboardType="number-pad"
    autoComplete="tel"
    clearInput
    onChanged={number => number?.length === completeLength && Keyboard.dismiss()}
  />
);

export const validMobileNumber = (number: string) =>
  usPhonePattern.test(number) ? null : 'Please enter a valid mobile phone number';

/** Ten digits as the field shows them. */
export const dashedPhone = (digits: string) => formatText(UsNumberTextInputFormatter, digits);
