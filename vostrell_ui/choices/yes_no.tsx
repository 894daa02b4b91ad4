import { VLColors } from '../theme/colors';
import { VLRadioGroup, type VLRadioOption } from './radio_group';

interface Props {
  name: string;
  initialValue?: string;
  /** Offers "Not Sure" too. */
  notSure?: boolean;
  onChanged?(value: string | undefined): void;
}

const yesOrNo: VLRadioOption<string>[] = [
  { label: 'Yes', value: 'yes', color: VLColors.greenAccent, icon: 'check' },
  { label: 'No', value: 'no', color: VLColors.redAccent, icon: 'cross' },
];
const unsure: VLRadioOption<string> = {
  label: 'Not Sure',
  value: 'not sure',
  color: VLColors.yellowAccent,
  icon: 'question',
};

export const VLYesNo = ({ notSure = false, ...group }: Props) => (
  <VLRadioGroup {...group} isRequired options={notSure ? [...yesOrNo, unsure] : yesOrNo} />
);
