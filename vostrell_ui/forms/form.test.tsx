/*
 * Runs the form state together with real fields, captions and a follower on one small page.
 * Entries are typed or written through the form object, then read back from the form, the inputs
 * and the error texts. The tests differ in whether `validate` has run before an entry changes and
 * whether a field is mounted.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, TextInput } from 'react-native';
import { type } from '../../base/testing/press_and_type';
import { type VLFormFieldProps, VLFieldError, useVLFormField } from './field';
import { VLForm, useFieldValue } from './form';
import { VLFormState } from './form_state';
import { Label } from './label';

function Field(props: VLFormFieldProps<string>) {
  const { value, errorText, didChange, accessibility, errorId } = useVLFormField(props);
  return (
    <>
      <TextInput {...accessibility} value={value ?? ''} onChangeText={didChange} />
      {errorText !== undefined && <VLFieldError message={errorText} id={errorId} />}
    </>
  );
}

let form: VLFormState;
// A form remembers its entries and that it was checked once, so each test needs a new one.
beforeEach(() => (form = new VLFormState()));

/**
 * Stands above the field it follows, so it is drawn before that field registers and must still get
 * the initial value.
 */
const Show = ({ name }: { name: string }) => (
  <TextInput readOnly accessibilityLabel="shown" value={useFieldValue(name)} />
);
function Page({ hides }: { hides?: string }) {
  return (
    <VLForm form={form}>
      <Show name="first" />
      {hides !== 'first' && (
        <Label labelText="First name">
          <Field name="first" isRequired initialValue="Ann" />
        </Label>
      )}
      <Label labelText="Password">
        <Field name="password" isRequired />
      </Label>
      <Label labelText="Again">
        <Field name="again" validator={value => (value === form.getFieldValue('password') ? null : 'No match')} />
      </Label>
      <Field semanticLabel="Nameless" initialValue="x" />
    </VLForm>
  );
}

test('values by name, initial values, writing from outside', async () => {
  render(<Page />);
  expect(form.getValues()).toEqual({ first: 'Ann', password: undefined, again: undefined });
  expect(screen.getByLabelText('shown').props.value).toBe('Ann');
  await type(/^First name/, 'Bea');
  expect(screen.getByLabelText('shown').props.value).toBe('Bea');
  // No field is registered as `unknown`, so that entry is passed over and doesn't turn up in the
  // values below.
  await act(async () => form.setFieldValues({ password: 'p1', unknown: 1 }));
  expect(screen.getByLabelText(/^Password/).props.value).toBe('p1');
  expect(form.getValues()).toEqual({ first: 'Bea', password: 'p1', again: undefined });
  // Each field goes back to its own initial value: `first` to Ann, and `password`, which has none,
  // to undefined.
  await act(async () => form.reset());
  expect(form.getValues()).toEqual({ first: 'Ann', password: undefined, again: undefined });
});

test('checks everything at each change after the first submit, and not before', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockImplementation(() => {});
  render(<Page />);
  await type(/^First name/, '');
  // The required field is already empty here, but changes are checked only once `validate` has
  // run.
  expect(screen.queryByText('Field Required')).toBeNull();
  expect(await act(() => form.validate())).toBe(false);
  // The two are `first` and `password`; `again` is empty too, but optional, and its validator
  // isn't asked about an empty value. Error lines are hidden from screen readers, so the query
  // must include hidden elements.
  expect(screen.getAllByText('Field Required', { includeHiddenElements: true })).toHaveLength(2);
  expect(announce).toHaveBeenLastCalledWith('There are 2 errors on the page. Please correct before continuing.');
  await type(/^First name/, 'Ann');
  await type(/^Again/, 'p1');
  expect(screen.getByLabelText('Again (optional) (error: No match)')).toBeTruthy();
  // Only the password changes here, yet the error of `again` must go: its validator reads the
  // password, and each change checks all fields again.
  await type(/^Password/, 'p1');
  expect(form.getFieldError('again')).toBeUndefined();
  expect(await act(() => form.validate())).toBe(true);
});

test('a field that is not shown neither counts nor forgets its entry', async () => {
  const page = render(<Page />);
  await type(/^First name/, '');
  await type(/^Password/, 'p1');
  page.rerender(<Page hides="first" />);
  // The empty `first` would fail as a required field; unmounting took it out of the form's fields,
  // so it no longer counts.
  expect(await act(() => form.validate())).toBe(true);
  expect(form.getValues()).toEqual({ password: 'p1', again: undefined });
  await type(/^Password/, 'p2');
  page.rerender(<Page />);
  // The kept entry is the empty text, and it wins over the initial value Ann when the field mounts
  // again.
  expect(form.getFieldValue('first')).toBe('');
});

test('the caption says which fields are optional', () => {
  render(<Page />);
  expect(screen.getByText('Again (optional)')).toBeTruthy();
  // Matches the whole caption, so a required field must carry no addition.
  expect(screen.getByText('Password')).toBeTruthy();
});
