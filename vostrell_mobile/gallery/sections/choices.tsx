import { BigCheckboxButton } from '../../../vostrell_ui/choices/big_checkbox_button';
import { VLCheckbox } from '../../../vostrell_ui/choices/checkbox';
import { VLCounter } from '../../../vostrell_ui/choices/counter';
import { VLGridButtonGroup } from '../../../vostrell_ui/choices/grid_button_group';
import { VLRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import { VLYesNo } from '../../../vostrell_ui/choices/yes_no';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Example } from './example';

const color = VLColors.teal;
const causes = [
  { value: 'collision', label: 'Collision', icon: 'collision', color },
  { value: 'hail', label: 'Hail', icon: 'hail', color },
  { value: 'theft', label: 'Theft', icon: 'theft', color },
  { value: 'fire', label: 'Fire', icon: 'fire', color },
  { value: 'flood', label: 'Flood', icon: 'flood', color },
] as const;
const actions = [
  { label: 'Update payment', icon: 'edit', iconColor: VLColors.blue, onTap: () => {} },
  { label: 'Cancel payment', icon: 'cross', iconColor: VLColors.redAccent, onTap: () => {} },
  { label: 'Stop payment', icon: 'warning', iconColor: VLColors.yellowAccent, onTap: () => {} },
  { label: 'Show payments', icon: 'list', iconColor: VLColors.green, onTap: () => {} },
] as const;

export const Choices = () => (
  <>
    <Label labelText="Was anyone injured?">
      <VLYesNo name="injured" notSure />
    </Label>
    <Label labelText="Was your car towed?">
      <VLYesNo name="towed" initialValue="yes" />
    </Label>
    <Label labelText="What happened?">
      <VLRadioGroup name="cause" isRequired options={causes} initialValue="hail" />
    </Label>
    <Label labelText="Number of passengers">
      <VLCounter name="passengers" isRequired initialValue="2" />
    </Label>
    <Example of="Ticks">
      <VLCheckbox text="Remember username" name="remember" initialValue />
      <VLCheckbox text="I agree to the terms and conditions of the electronic service agreement" name="terms" />
    </Example>
    <Example of="Ticks in a list">
      <BigCheckboxButton index={0} isChecked semanticLabel="Auto policy" />
      <BigCheckboxButton index={1} isChecked={false} semanticLabel="Home policy" />
    </Example>
    <Example of="Up to three actions">
      <VLGridButtonGroup options={actions.slice(0, 3)} />
    </Example>
    <Example of="Four actions">
      <VLGridButtonGroup options={actions} />
    </Example>
  </>
);
