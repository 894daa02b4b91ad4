import { VLTextInput, type VLTextInputProps } from '../../../vostrell_ui/forms/text_input';
import { Validators } from '../../common/validators';

/** A text in the customer's own words, which counts down the characters that are left. */
export const LongTextInput = (input: VLTextInputProps) => (
  <VLTextInput
    minLines={5}
    maxLength={1000}
    showCharCount
    characterCountText="Characters remaining"
    clearInput
    validator={Validators.description}
    {...input}
  />
);
