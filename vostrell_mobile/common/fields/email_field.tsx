import { VLTextInput, type VLTextInputProps } from '../../../vostrell_ui/forms/text_input';
import { Validators } from '../validators';

export const EmailField = (field: Pick<VLTextInputProps, 'name' | 'isRequired' | 'initialValue' | 'clearInput'>) => (
  <VLTextInput
    {...field}
    validator={Validators.email}
    hintText="name@example.com"
    keyboardType="email-address"
    autoComplete="email"
    autocorrect={false}
  />
);
