/*
 * Renders the text inputs and checks what typing, clearing, validating and submitting leave in the
 * form and on the screen. Most tests build a fresh `VLFormState`, act on the fields through their
 * accessible labels and then read the form back. The labels are mostly matched by their beginning,
 * since marks such as "(required)" can follow the name.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { press, type } from '../../base/testing/press_and_type';
import { phoneTextFormatter } from '../formatters';
import { VLForm } from './form';
import { VLFormState } from './form_state';
import { Label } from './label';
import { VLObscureInput } from './obscure_input';
import { VLTextInput } from './text_input';

test('takes its form while it is typed, and stops at its length', async () => {
  const form = new VLFormState();
  render(
    <VLForm form={form}>
      <VLTextInput name="phone" semanticLabel="Phone" inputFormatters={phoneTextFormatter} />
      <VLTextInput name="text" semanticLabel="Text" maxLength={3} showCharCount characterCountText="Left" />
      <VLTextInput name="name" semanticLabel="Name" />
      <VLObscureInput obscured name="secret" semanticLabel="Secret" />
    </VLForm>,
  );
  await type(/^Phone/, '3145551');
  await type(/^Text/, 'abcd');
  await type(/^Name/, 'O’Brien');
  await type(/^Secret/, 'it’s mine');
  // The phone number gets its dashes, "abcd" is cut to three characters, and the curly apostrophe
  // becomes straight in the name but stays as typed in the secret.
  expect(form.getValues()).toEqual({ phone: '314-555-1', text: 'abc', name: "O'Brien", secret: 'it’s mine' });
  expect(screen.getByText('Left: 0')).toBeTruthy();
});

test('blanks around a text do not count, unless it is a secret', async () => {
  const form = new VLFormState();
  const validator = jest.fn();
  render(
    <VLForm form={form}>
      <VLTextInput name="name" semanticLabel="Name" validator={validator} />
      <VLTextInput name="note" semanticLabel="Note" validator={validator} />
      <VLTextInput name="city" semanticLabel="City" isRequired />
      <VLObscureInput obscured name="secret" semanticLabel="Secret" validator={validator} />
    </VLForm>,
  );
  await type(/^Name/, ' Mary Ann ');
  await type(/^Note/, '  ');
  await type(/^City/, '  ');
  await type(/^Secret/, ' mine ');
  // The box keeps showing the blanks as typed; they are taken off in what the validator and the
  // form's values receive.
  expect(screen.getByLabelText(/^Name/).props.value).toBe(' Mary Ann ');
  expect(await act(() => form.validate())).toBe(false);
  // Two blanks count as nothing entered, so the required field fails.
  expect(form.getFieldError('city')).toBe('Field Required');
  // The note is missing from the calls: trimmed it is empty, and an empty optional field does not
  // reach its validator. The secret arrives with its blanks.
  expect(validator.mock.calls).toEqual([['Mary Ann'], [' mine ']]);
  expect(form.getValues()).toEqual({ name: 'Mary Ann', note: '', city: '', secret: ' mine ' });
});

test('the clear button brings the initial value back, or empties the field', async () => {
  const form = new VLFormState();
  render(
    <VLForm form={form}>
      <VLTextInput name="kept" semanticLabel="Kept" initialValue="a" />
      <VLTextInput name="emptied" semanticLabel="Emptied" initialValue="a" clearInput buttonIconSemanticLabel="Empty" />
    </VLForm>,
  );
  // Both fields must first differ from their initial value "a", or bringing it back would prove
  // nothing.
  await act(async () => form.setFieldValues({ kept: 'b', emptied: 'b' }));
  await press('Clear');
  await press('Empty');
  expect(form.getValues()).toEqual({ kept: 'a', emptied: '' });
  // With no text left there is nothing to clear, so the button is gone.
  expect(screen.queryByRole('button', { name: 'Empty' })).toBeNull();
});

test('an error without words marks the caption alone', async () => {
  const form = new VLFormState();
  render(
    <VLForm form={form}>
      <Label labelText="Password">
        <VLObscureInput obscured name="password" isRequired initialValue="x" validator={() => ''} />
      </Label>
    </VLForm>,
  );
  // The validator's empty string still makes the form invalid. The initial "x" satisfies
  // `isRequired`, which leaves the validator's answer as the error.
  expect(await act(() => form.validate())).toBe(false);
  // The input has no label of its own and takes the caption's; the empty message shows as "(error:
  // )".
  const input = screen.getByLabelText('Password (required) (error: )');
  expect(input.props.secureTextEntry).toBe(true);
  await press('Display password');
  expect(input.props.secureTextEntry).toBe(false);
  expect(screen.getByRole('button', { name: 'Hide password' })).toBeTruthy();
});

test('behind the last text that can be typed the form is checked', async () => {
  const form = new VLFormState();
  render(
    <VLForm form={form}>
      <VLTextInput name="first" semanticLabel="First" isRequired />
      <VLTextInput name="last" semanticLabel="Last" />
      <VLTextInput name="fixed" semanticLabel="Fixed" enabled={false} />
    </VLForm>,
  );
  const submit = (label: RegExp) =>
    act(async () => {
      fireEvent(screen.getByLabelText(label), 'focus');
      fireEvent(screen.getByLabelText(label), 'submitEditing');
    });
  // Another text that can be typed follows, so submitting here checks nothing yet.
  await submit(/^First/);
  expect(form.getFieldError('first')).toBeUndefined();
  // The disabled field behind this one does not count, so this is the last text. Submitting it
  // checks the whole form, and the empty first field gets its error.
  await submit(/^Last/);
  expect(form.getFieldError('first')).toBe('Field Required');
});

test('works without a form, each for itself', async () => {
  const onChanged = jest.fn();
  render(
    <>
      <VLTextInput name="same" semanticLabel="One" initialValue="a" onChanged={onChanged} />
      <VLTextInput name="same" semanticLabel="Two" />
    </>,
  );
  // Both inputs share a name, yet without a form the edit of one must not show up in the other.
  await type(/^One/, 'b');
  expect(onChanged).toHaveBeenCalledWith('b');
  expect(screen.getByLabelText(/^One/).props.value).toBe('b');
  expect(screen.getByLabelText(/^Two/).props.value).toBe('');
});
