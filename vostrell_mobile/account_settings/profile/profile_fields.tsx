import { Label } from '../../../vostrell_ui/forms/label';
import { VLObscureInput } from '../../../vostrell_ui/forms/obscure_input';
import { BodyText } from '../../../vostrell_ui/text/text';
import { useSecretField } from '../../common/fields/secret_fields';

/** Confirms a change of the user name or the password. */
export const CurrentPassword = ({ name }: { name: string }) => (
  <Label labelText="Current password">
    <VLObscureInput name={name} isRequired obscured autoComplete="current-password" {...useSecretField()} />
  </Label>
);

/** What a change would replace. */
export const OnFile = ({ caption, value }: { caption: string; value: string }) => (
  <Label labelText={caption}>
    <BodyText text={value} />
  </Label>
);
