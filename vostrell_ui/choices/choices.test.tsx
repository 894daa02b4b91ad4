import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { press } from '../../base/testing/press_and_type';
import { VLForm } from '../forms/form';
import { VLFormState } from '../forms/form_state';
import { Label } from '../forms/label';
import { VLCheckbox } from './checkbox';
import { VLCounter } from './counter';
import { VLRadioPhoneInput } from './phone_input';
import { VLRadio, VLRadioGroup } from './radio_group';
import { VLSwitch } from './switch';
import { VLYesNo } from './yes_no';

let form: VLFormState;
beforeEach(() => (form = new VLFormState()));
const errors = () => screen.queryAllByText('Field Required', { includeHiddenElements: true }).length;

test('a question is answered once, and must be', async () => {
  const onChanged = jest.fn();
  render(
    <VLForm form={form}>
      <Label labelText="Was anyone injured?">
        <VLYesNo name="injured" notSure onChanged={onChanged} />
      </Label>
    </VLForm>,
  );
  expect(await act(() => form.validate())).toBe(false);
  expect(errors()).toBe(1);
  expect(screen.getByRole('radio', { name: 'No' }).props.accessibilityHint).toBe('2 of 3, Field Required');
  await press('Not Sure', 'radio');
  await press('Not Sure', 'radio');
  expect(onChanged).toHaveBeenCalledTimes(1);
  expect(form.getValues()).toEqual({ injured: 'not sure' });
  expect(errors()).toBe(0);
  expect(screen.getByRole('radio', { name: 'Not Sure', checked: true })).toBeTruthy();
});

test('choices that a page lays out itself belong to the group; equal values are one choice', async () => {
  const drivers = () => [{ id: 1 }, { id: 2 }, { id: 2 }];
  render(
    <VLForm form={form}>
      <VLRadioGroup name="driver" initialValue={{ id: 2 }}>
        {drivers().map((driver, index) => (
          <VLRadio key={index} value={driver} label={`Driver ${index}`} color="red" />
        ))}
      </VLRadioGroup>
    </VLForm>,
  );
  expect(screen.getByRole('radio', { name: 'Driver 1', checked: true }).props.accessibilityHint).toBe('2 of 2');
  await press('Driver 0', 'radio');
  expect(form.getFieldValue('driver')).toEqual({ id: 1 });
});

test('a required tick must be set', async () => {
  render(
    <VLForm form={form}>
      <VLCheckbox name="agrees" text="I agree" isRequired />
      <VLCheckbox name="remembers" text="Remember me" />
    </VLForm>,
  );
  await act(() => form.validate());
  expect(errors()).toBe(1);
  await press('I agree (required) (error: Field Required)', 'checkbox');
  expect(form.getValues()).toEqual({ agrees: true, remembers: false });
  expect(await act(() => form.validate())).toBe(true);
});

test('a counter never goes below zero, and phones speak its number', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  render(
    <VLForm form={form}>
      <VLCounter name="passengers" initialValue="1" />
    </VLForm>,
  );
  await press('Decrease');
  await press('Decrease');
  expect(form.getFieldValue('passengers')).toBe('0');
  await press('Increase');
  expect(form.getFieldValue('passengers')).toBe('1');
  expect(announce).toHaveBeenLastCalledWith('1');
  expect(screen.getByRole('spinbutton')).toHaveAccessibilityValue({ text: '1' });
});

test('only a work number has an extension', async () => {
  render(
    <VLForm form={form}>
      <VLRadioPhoneInput name="phone" phoneTypeName="type" phoneTypeInitialValue="Work" extensionName="extension" />
    </VLForm>,
  );
  expect(screen.getByLabelText(/^Extension/)).toBeTruthy();
  await act(async () => form.setFieldValue('type', 'Mobile'));
  expect(screen.queryByLabelText(/^Extension/)).toBeNull();
  expect(Object.keys(form.getValues())).toEqual(['phone', 'type']);
});

test("a switch has its name where a phone's screen reader looks for it", () => {
  render(<VLSwitch semanticLabel="Paperless" isOn color="green" onChanged={() => {}} />);
  expect(screen.getByRole('switch')).toHaveProp('accessibilityLabel', 'Paperless');
});
