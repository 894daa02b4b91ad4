/** @jest-environment node */
import { outcomeOf } from '../../../base/testing/outcome_of';
import { sandbox } from '../../services/test_sandbox';
import { generalMessage } from '../../settings';
import { signInAs } from '../../testing/open_page';
import { createPreferenceList } from './change_list';
import { type Choices, billingNumberOnFile, fieldsOf } from './choices';
import { PreferencesBloc, PreferencesLoadData, UpdatePreferences } from './preferences_bloc';

let preferences: PreferencesBloc;
// Signing in has to come first: the load asks for the customer number, and without one the state
// would hold no data for account() to read.
beforeEach(async () => {
  await signInAs();
  preferences = new PreferencesBloc();
  await preferences.submit(new PreferencesLoadData());
});

const account = () => preferences.state.data!.insurance!.billingAgreements[0];

/** What the page sends with the box for reminders by text ticked, or empty. */
function changes(isTicked: boolean) {
  // The list is worked out against the bloc's present state, so the same call made before and
  // after a save tells whether that save was taken into the record.
  const { reminderByText, mobile } = fieldsOf(account());
  const choices: Choices = {};
  choices[reminderByText] = isTicked;
  if (isTicked) choices[mobile] = '309-555-0111';
  return createPreferenceList(preferences.state.data!, choices);
}
const tick = () => outcomeOf(preferences, new UpdatePreferences(changes(true)));
const refusal = { status: 200, body: { statusCode: 500 } };

// None of these answers yields a record to use, so the new state has to come from merging the sent
// change into the record already held.
test.each([{ status: 500 }, { status: 200 }, refusal])('a change counts though it is read back as %j', async answer => {
  sandbox.answer('/preferences', { ...answer, method: 'GET' });
  expect(await tick()).toEqual(preferences.state);
  expect(billingNumberOnFile(account())).toBe('309-555-0111');
  // Ticked with the same number now equals what is held and leaves nothing to send, while
  // unticking is the one difference.
  expect(changes(true)).toEqual([]);
  expect(changes(false)).toMatchObject([{ elected: false }]);
});

test('a refusal inside a 200 is a refusal', async () => {
  sandbox.answer('/preferences', { ...refusal, method: 'PUT' });
  expect((await tick()).message).toBe(generalMessage);
  // The refused save left the record alone, so ticking the box is still a change to send.
  expect(changes(true)).toMatchObject([{ elected: true }]);
});

test.each([
  ['is read back', true],
  ['cannot be read back', false],
])('a change whose answer is lost and that %s can be taken back', async (_, isReadBack) => {
  sandbox.answer('/preferences', { takesEffect: true, drop: true, method: 'PUT' });
  if (!isReadBack) sandbox.answer('/preferences', { status: 500, method: 'GET' });
  expect((await tick()).message).toContain('may have gone through');
  expect(changes(false)).toMatchObject([{ elected: false }]);
  // Read back, the record says elected, so ticking again sends nothing. Not read back, the merge
  // drops the elected value, so both ticking and unticking differ from it and each sends one
  // change.
  expect(changes(true)).toHaveLength(isReadBack ? 0 : 1);
});
