import { VLTextInput, type VLTextInputProps } from '../../../vostrell_ui/forms/text_input';

export const EmailField = (
  field: Pick<VLTextInputProps, 'name' | 'isRequired' | 'initialValue' | 'validator' | 'clearInput'>,
) => (
  <VLTextInput
    {...field}
    hintText="name@example.com"
    keyboardType="email-address"
    autoComplete="email"
    autocorrect={false}
  />
);
