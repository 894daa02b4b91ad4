import type { VLTextInputProps } from '../../../vostrell_ui/forms/text_input';
import { LongTextInput } from '../../claims/wizard/long_text_input';
import { Validators } from '../../common/validators';

/** A note for those who come to help. */
export const FreeTextInput = (input: VLTextInputProps) => (
  <LongTextInput minLines={3} validator={Validators.freeText} {...input} />
);
