import { VLRadioGroup, type VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLColors } from '../../../vostrell_ui/theme/colors';

interface GarageQuestionProps<T> {
  name: string;
  initialValue?: T;
  options: Omit<VLRadioOption<T>, 'color'>[];
}

export const GarageQuestion = <T,>({ options, ...field }: GarageQuestionProps<T>) => (
  <Label labelText="Where will this vehicle be parked?">
    <VLRadioGroup
      {...field}
      isRequired
      gridColumns={2}
      options={options.map(option => ({ icon: 'check', color: VLColors.greenAccent, ...option }))}
    />
  </Label>
);
