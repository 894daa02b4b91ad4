import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type } from '../../../base/testing/press_and_type';
import { VLForm } from '../../../vostrell_ui/forms/form';
import { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { PasswordRulesInput, UsernameRulesInput } from './credential_fields';

beforeEach(() => jest.useFakeTimers()); // the rules slide

const met = () =>
  screen
    .getAllByLabelText(/: (not )?met$/, { includeHiddenElements: true })
    .map(rule => !rule.props['aria-label'].endsWith('not met'));

async function openPassword() {
  const form = new VLFormState();
  render(
    <VLForm form={form}>
      <PasswordRulesInput name="password" isRequired semanticLabel="Password" />
    </VLForm>,
  );
  await act(async () => fireEvent(screen.getByLabelText(/^Password/), 'focus'));
  return form;
}

test.each([
  ['', [false, false, false, false, false]],
  ['abcdefgh', [true, true, true, false, true]],
  ['abcdef1.', [true, true, true, true, false]],
  ['abcdef1;', [true, true, true, true, true]],
  ['ab c1', [false, false, true, true, true]],
])('the rules of a password, ticked for "%s"', async (entry, expected) => {
  const form = await openPassword();
  await type(/^Password/, entry);
  expect(met()).toEqual(expected);
  expect(await act(() => form.validate())).toBe(expected.every(Boolean));
  expect(form.getFieldError('password')).toBe(
    entry === '' ? 'Field Required' : expected.every(Boolean) ? undefined : '',
  );
});

test('a user name is refused while it is too short, breaks a rule or is taken', async () => {
  const form = new VLFormState();
  const page = (availability: 'none' | 'unavailable') => (
    <VLForm form={form}>
      <UsernameRulesInput name="user" isRequired semanticLabel="User name" availability={availability} />
    </VLForm>
  );
  const { rerender } = render(page('none'));
  await type(/^User name/, 'abcde');
  await act(() => form.validate());
  expect(form.getFieldError('user')).toBe('Must be 6 characters');
  await type(/^User name/, 'abc defg');
  expect(form.getFieldError('user')).toBe('');
  await type(/^User name/, 'abcdefg');
  expect(form.getFieldError('user')).toBeUndefined();
  await act(async () => rerender(page('unavailable')));
  expect(form.getFieldError('user')).toBe('');
  expect(screen.getByText('This username is taken.', { includeHiddenElements: true })).toBeTruthy();
});

test('the rules stay in view as long as they explain an error', async () => {
  const form = await openPassword();
  await type(/^Password/, 'abc');
  await act(async () => fireEvent(screen.getByLabelText(/^Password/), 'blur'));
  expect(screen.queryByLabelText('6-30 characters: not met')).toBeNull();
  await act(() => form.validate());
  expect(screen.getByLabelText('6-30 characters: not met')).toBeTruthy();
  await type(/^Password/, 'abcdef1');
  expect(screen.queryByLabelText('6-30 characters: met')).toBeNull();
});
