/*
 * Sends events to the bloc with a mocked service and checks the states that follow and the text
 * kept in the preferences. Stored orders outlive a bloc, so the key is cleared and the default
 * answer set again before each test. Agents are told by name and agreements by number, which is
 * why "Joe Hart" stands among the numbers in the expected lists.
 */
import { Failure } from '../../../base/bloc';
import { preferences } from '../../../platform/storage/preferences';
import { generalMessage } from '../../settings';
import { ApiProvider } from '../client/api_provider';
import { PoliciesBloc, PoliciesLoadData, type PoliciesState, ResetPolicyOrder, SavePolicyOrder } from './policies_bloc';
import { PolicyPosition, PolicyReorderUserPreference } from './saved_policy_order';

const key = 'policyCustomizedOrderList';
const get = jest.spyOn(ApiProvider, 'get');
const answer = (...numbers: string[]) =>
  get.mockResolvedValue({ agents: [{ fullName: 'Joe Hart' }], agreements: numbers.map(number => ({ number })) });

/** Handles the event and gives the states that it led to. */
async function after(bloc: PoliciesBloc, event: Parameters<PoliciesBloc['add']>[0]): Promise<PoliciesState[]> {
  // Subscribes before adding the event so that no state is missed, then gives the asynchronous
  // handling 10 ms to finish. States that come later are not in the result.
  const states: PoliciesState[] = [];
  const subscription = bloc.changes.subscribe(state => states.push(state));
  bloc.add(event);
  await new Promise(resolve => setTimeout(resolve, 10));
  subscription.unsubscribe();
  return states;
}
const shown = (state: PoliciesState | undefined) => state?.displayList?.map(({ reference }) => reference);
const load = (ecn: string) => new PoliciesLoadData(ecn, undefined, 'id-token');
/**
 * Places count from 1 in the order given: save('A', '3', 'Joe Hart') puts 3 at 1 and Joe Hart at
 * 2.
 */
const save = (userEcn: string, ...references: string[]) =>
  new SavePolicyOrder(
    new PolicyReorderUserPreference({
      userEcn,
      preferredList: references.map((reference, index) => new PolicyPosition({ reference, order: index + 1 })),
    }),
  );

beforeEach(async () => {
  await preferences.write(key, undefined);
  answer('1', '2', '3');
});

test('loads the agents and then the agreements; a refresh asks for what the service has now', async () => {
  const bloc = new PoliciesBloc();
  // The first state expected is the loaded one: load starts with {}, which is what the bloc holds
  // already. On the refresh below, {} replaces a list and so comes first.
  const [loaded] = await after(bloc, load('A'));
  expect(shown(loaded)).toEqual(['Joe Hart', '1', '2', '3']);
  expect(loaded.hasCustomOrder).toBe(false);
  const [loading] = await after(bloc, new PoliciesLoadData('A', 'true', 'id-token'));
  expect(loading).toEqual({});
  // The spy is shared by all tests here and the list must match exactly, so a load in an earlier
  // test could add calls to it.
  expect(get.mock.calls.map(([{ path, headers }]) => [path, headers['X-Vl-Cache-Control']])).toEqual([
    ['customers/A/policies', 'false'],
    ['customers/A/policies', 'true'],
  ]);
});

test('an answer that fails or cannot be read is an error and leaves no list', async () => {
  const bloc = new PoliciesBloc();
  await after(bloc, load('A'));
  // A number where a text belongs makes the parsing throw, and load turns that into a state with
  // hasFailed alone, dropping the earlier data.
  get.mockResolvedValue({ agreements: [{ number: 17 }] });
  const failed = (await after(bloc, load('A'))).at(-1);
  expect(failed).toEqual({ hasFailed: true });
  // Reordering spreads the current state, so the failure mark survives a reset that has no data to
  // show.
  const reset = (await after(bloc, new ResetPolicyOrder('A'))).at(-1);
  expect(reset?.hasFailed).toBe(true);
});

test('each customer finds their own order again, and new policies on top', async () => {
  const bloc = new PoliciesBloc();
  await after(bloc, load('A'));
  const [saved] = await after(bloc, save('A', '3', 'Joe Hart', '1', '2'));
  expect(saved.hasCustomOrder).toBe(true);
  expect(shown(saved)).toEqual(['3', 'Joe Hart', '1', '2']);

  // Logging out empties the state but not the stored orders, so A's order is still there after B
  // has loaded.
  bloc.logout();
  expect(bloc.state).toEqual({});
  expect(shown((await after(bloc, load('B'))).at(-1))).toEqual(['Joe Hart', '1', '2', '3']);

  answer('2', '3', '4');
  // 4 has no place and sorts as -1, ahead of 3 at 1, Joe Hart at 2 and 2 at 4; the place kept for
  // the missing 1 does no harm.
  expect(shown((await after(bloc, load('A'))).at(-1))).toEqual(['4', '3', 'Joe Hart', '2']);
});

test('a reset takes away this order alone, and the key with the last one', async () => {
  const bloc = new PoliciesBloc();
  await after(bloc, load('A'));
  await after(bloc, save('A', '3', '2', '1', 'Joe Hart'));
  await after(bloc, save('B', '2'));
  const reset = (await after(bloc, new ResetPolicyOrder('A'))).at(-1);
  expect(shown(reset)).toEqual(['Joe Hart', '1', '2', '3']);
  // Compares the stored text itself, so a renamed or added field in the stored models shows up
  // here.
  expect(await preferences.read(key)).toBe('[{"userEcn":"B","preferredList":[{"reference":"2","order":1}]}]');
  await after(bloc, new ResetPolicyOrder('B'));
  expect(await preferences.read(key)).toBeUndefined();
});

test('damaged orders count as none and can be replaced', async () => {
  await preferences.write(key, '[{"userEcn":');
  const bloc = new PoliciesBloc();
  expect(shown((await after(bloc, load('A'))).at(-1))).toEqual(['Joe Hart', '1', '2', '3']);
  // Only 2 has a place; the others tie at -1 and keep the service's order, so 2 sinks to the end.
  expect(shown((await after(bloc, save('A', '2'))).at(-1))).toEqual(['Joe Hart', '1', '3', '2']);
});

test('an order that could not be stored is no success, and the list stays', async () => {
  const bloc = new PoliciesBloc();
  await after(bloc, load('A'));
  // The bloc hands the storage error to onError before it yields the Failure; the stub keeps the
  // real handler out of the test.
  jest.spyOn(bloc as never, 'onError').mockReturnValue(undefined as never);
  jest.spyOn(preferences, 'write').mockRejectedValueOnce(new Error('full'));
  // The Failure is the result of the submission and does not become the state, so the loaded list
  // remains.
  expect(await bloc.submit(save('A', '3'))).toStrictEqual(new Failure(generalMessage));
  expect(bloc.state.hasFailed).toBeUndefined();
  expect(shown(bloc.state)).toEqual(['Joe Hart', '1', '2', '3']);
});
