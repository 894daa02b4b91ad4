/*
 * Puts a question as the label above a yes/no field, which receives all the other props.
 */
import type { ComponentProps } from 'react';
import { VLYesNo } from '../../../vostrell_ui/choices/yes_no';
import { Label } from '../../../vostrell_ui/forms/label';

export const YesNoQuestion = ({ text, ...field }: { text: string } & ComponentProps<typeof VLYesNo>) => (
  <Label labelText={text}>
    <VLYesNo {...field} />
  </Label>
);
