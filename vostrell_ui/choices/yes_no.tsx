import { VLColors } from '../theme/colors';
import { VLRadioGroup, type VLRadioOption } from './radio_group';

export type YesNo = 'yes' | 'no';
export type YesNoOrNotSure = YesNo | 'not sure';

interface Props {
  name: string;
  initialValue?: YesNoOrNotSure;
  /** Offers "Not Sure" too. */
  notSure?: boolean;
  onChanged?(value: YesNoOrNotSure | undefined): void;
}

const yesOrNo: VLRadioOption<YesNoOrNotSure>[] = [
  { label: 'Yes', value: 'yes', color: VLColors.greenAccent, icon: 'check' },
  { label: 'No', value: 'no', color: VLColors.redAccent, icon: 'cross' },
];
const unsure: VLRadioOption<YesNoOrNotSure> = {
  label: 'Not Sure',
  value: 'not sure',
  color: VLColors.yellowAccent,
  icon: 'question',
};

export const VLYesNo = ({ notSure = false, ...group }: Props) => (
  <VLRadioGroup {...group} isRequired options={notSure ? [...yesOrNo, unsure] : yesOrNo} />
);
