import type { TextInputFormatter } from '../../../vostrell_ui/formatters';
import type { VLTextInputProps } from '../../../vostrell_ui/forms/text_input';
import { LongTextInput } from '../../claims/wizard/long_text_input';
import { Validators } from '../../common/validators';

/** The service takes no line breaks, and the "done" key of an iPhone writes one. */
const onOneLine: TextInputFormatter = {
  formatEditUpdate: (_, { text, caret }) => ({ text: text.replace(/\s/g, ' '), caret }),
};

/** A note for those who come to help. */
export const FreeTextInput = (input: VLTextInputProps) => (
  <LongTextInput minLines={3} validator={Validators.freeText} inputFormatters={[onOneLine]} {...input} />
);
