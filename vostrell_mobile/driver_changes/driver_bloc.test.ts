/** @jest-environment node */
import { Failure } from '../../base/bloc';
import { printed } from '../../base/printed';
import { OpenChanges } from '../../sandbox/policy_changes/open_changes';
import type { Instead } from '../../sandbox/switches';
import { answerLostMessage, generalChangeMessage } from '../policy_changes/failure_message';
import { Person } from '../services/policies/person';
import { sandbox, sent, signIn } from '../services/test_sandbox';
import { AssignedDriverVehicle } from '../services/vehicles/vehicles_covered';
import {
  ChangePartner,
  ChooseNewPartner,
  CreatePolicyChange,
  DriverBloc,
  type DriverEvent,
  type DriverState,
  RateDriverChange,
  RemoveChosenDriver,
  SaveAssignments,
  SaveDiscounts,
  SaveDriver,
  pullToRetry,
} from './driver_bloc';
import { type DriverFlowName, describeChange } from './driver_change';
import { DriverRequest } from './driver_models';
import { discountLines, driverLines } from './review/summary_lines';
import { ann, bob, discountOf } from './test_changes';

/**
 * Shared by the helpers and the tests below. Each test gets a new bloc after signing in, so no
 * open change, doubt or stored discount passes from one test to the next.
 */
let bloc: DriverBloc;
beforeEach(async () => {
  await signIn('carlamendez');
  bloc = new DriverBloc();
});

/**
 * Gives the state after the event even if the event failed, since the outcome of submit is dropped
 * here. Tests that lose a removal or have a discount refused on purpose lean on this; where the
 * failure matters, use failureOf.
 */
async function send(event: DriverEvent): Promise<DriverState> {
  await bloc.submit(event);
  return bloc.state;
}

/**
 * Gives undefined when the event succeeds, so comparing the result with a message also proves that
 * there was a failure at all.
 */
async function failureOf(event: DriverEvent) {
  const outcome = await bloc.submit(event);
  return outcome instanceof Failure ? outcome.message : undefined;
}

/**
 * Ann is the driver whom the customer set out to change and Bob can serve as the partner. Leaving
 * out the date is how a test gets a change that cannot be opened.
 */
const create = (driverFlowName: DriverFlowName, effectiveDate?: string) =>
  new CreatePolicyChange(
    { driverFlowName, driver: ann, policyNumber: 'AU-CA-8204', policyState: 'CA', policyDrivers: [ann, bob] },
    effectiveDate,
  );
const open = (flow: DriverFlowName) => send(create(flow, '2030-01-15'));

const person = new Person({ firstName: 'Zoe', lastName: 'Lee', suffix: 'jr', ssn: '123456789' });
const save = (address?: string) =>
  new SaveDriver(new DriverRequest({ person, licenseNumber: 'X7654321' }), {
    unevenMaritalStatus: undefined,
    address,
  });

// The list is emptied first so that the last check counts just the calls of these two events. The
// save fails as well, because the first event left no policyChangeId behind and the bloc stops
// before it calls the service.
test('without an effective date no change is opened, and the page gets its answer', async () => {
  sandbox.calls.length = 0;
  expect(await failureOf(create('ADD_DRIVER'))).toBe(generalChangeMessage);
  expect(await failureOf(save())).toBe(generalChangeMessage);
  expect(sandbox.calls).toEqual([]);
});

// ChangePartner without a request removes the partner, here driver 2. The first name in the
// description comes from the data that were sent, not from Ann's record, and the suffix 'jr' is
// shown as its text 'Jr.'.
test('a driver and the partner who leaves are both part of the change', async () => {
  await open('EDIT_DRIVER');
  await send(save());
  const { change } = await send(new ChangePartner(bob));
  expect(sent().call).toBe('DELETE policy-changes/7001/drivers/2');
  expect(sandbox.calls.at(-1)?.query).toEqual({ state: 'CA' });
  expect(describeChange(change)).toBe('Updated Driver Details (Zoe Lee Jr.), Removed Driver (Bob)');
  expect(change.lists.driversByChangeId).toHaveLength(1);
});

// An address is accepted without a question just for a driver who is being edited, and just with a
// candidate that scores 100. The first and third rows send the same address, and the flow alone
// makes the difference. The two spaces stand where an empty second address line was joined in.
test.each<[DriverFlowName, string, boolean]>([
  ['EDIT_DRIVER', '455 Capitol Mall  Sacramento CA 95814', false],
  ['EDIT_DRIVER', '1 Elm St #4 Sacramento CA 95814', true],
  ['ADD_DRIVER', '455 Capitol Mall  Sacramento CA 95814', true],
])('%s with an employer at %s has to pick an address: %s', async (flow, address, picks) => {
  await open(flow);
  const state = await send(save(address));
  expect(state.candidates !== undefined).toBe(picks);
  expect(state.change.changedDrivers).toHaveLength(picks ? 0 : 1);
  const check = sandbox.calls.find(({ path }) => path.endsWith('validate-address'));
  expect(check?.query).toEqual({ address });
  // validateAddress does not mark its call as protected, and this pins down that no authorization
  // header goes with it.
  expect(check?.headers.authorization).toBeUndefined();
});

// The last call is the one for StudentAway, which shows that Associate was never sent. GoodStudent
// went through before it.
test('the first discount that is refused stops the rest', async () => {
  await open('ADD_DRIVER');
  await send(save());
  sandbox.answer('StudentAway', { status: 500 });
  const answers = ['GoodStudent', 'StudentAway', 'Associate'].map(id => discountOf(id, 'true'));
  expect(await failureOf(new SaveDiscounts(answers))).toMatch(/Continue without the update/);
  expect(sent().call).toBe('PUT policy-changes/7001/drivers/3/eligible-discounts/StudentAway');
});

// These are failures after which the change is not in doubt. An empty pop-up text counts as none,
// and the technical `message` beside it must not reach the customer. A rating that succeeds but
// brings no price has its own text, which asks the customer to pull and try again.
test.each<[string, DriverEvent, object, string]>([
  ['a refusal', new RemoveChosenDriver(), { status: 400, body: { policyManagementPopUpMessage: 'No.' } }, 'No.'],
  [
    'one without words',
    save(),
    { status: 400, body: { policyManagementPopUpMessage: '', message: 'NPE' } },
    generalChangeMessage,
  ],
  ['an address check that was cut off', save('1 Elm St'), { body: 'broken' }, generalChangeMessage],
  ['an empty one', save('1 Elm St'), { body: 'empty' }, generalChangeMessage],
  ['one that accepts no token', save('1 Elm St'), { body: { statusCode: 401 } }, generalChangeMessage],
  ['a rating without a price', new RateDriverChange(), { body: 'empty' }, pullToRetry],
  ['a premium without amounts', new RateDriverChange(), { body: { premium: {} } }, pullToRetry],
])('%s is a failure that keeps the change', async (_, event, instead, message) => {
  const { change } = await open('ADD_DRIVER');
  sandbox.answer('/', instead);
  expect(await failureOf(event)).toBe(message);
  // The strict comparison also rejects keys whose value is undefined, so neither candidates, a
  // rating nor a mark of doubt may be left in the state.
  expect(bloc.state).toStrictEqual({ change });
});

// The calls succeed here, but their answers cannot be read as what was asked for. The service may
// have carried out the step, so the message has to differ from that of a plain refusal.
test.each<[string, DriverEvent, Instead]>([
  ['a wrong type', save(), { body: { driverResponse: { driverId: '3' } } }],
  ['an answer that names no driver', save(), { body: { statusCode: 200 } }],
  ['a wrong type in a removal', new RemoveChosenDriver(), { body: { driverId: 1 } }],
  ['a list of something else', new SaveAssignments([]), { body: [{ driverId: 1 }] }],
  ['an assignment that is not confirmed', new SaveAssignments([]), { body: 'empty' }],
])('%s is a lost answer', async (_, event, instead) => {
  await open('ADD_DRIVER');
  sandbox.answer('/', instead);
  expect(await failureOf(event)).toBe(answerLostMessage);
});

/**
 * Reads what the service holds, not what the bloc believes. Since held gives one list for each
 * open change, a change left over from before a new beginning would show up as a second list.
 */
const openChanges = () => [...sandbox.state.of(OpenChanges).open.values()];

/** For each open change, its drivers with the discounts that they get. */
const held = () =>
  openChanges().map(({ draft }) =>
    draft.drivers.flatMap(({ person, eligibleDiscounts }) => [
      person.firstName,
      ...eligibleDiscounts.filter(one => one.selectedOptionValue === 'true').map(one => one.name),
    ]),
  );

/**
 * The drivers come first and then the discounts, which the expected lists below rely on.
 */
const reviewed = ({ change }: DriverState) => [...driverLines(change), ...discountLines(change)].map(line => line.text);

/**
 * Her name differs from the one in save(), so the lists show which of the two requests has
 * survived.
 */
const saveMia = new SaveDriver(new DriverRequest({ person: new Person({ firstName: 'Mia' }) }), {
  unevenMaritalStatus: undefined,
});
/**
 * StudentAway is 'true' in both cases; just the answer for GoodStudent and the wish to go on
 * without the rest vary.
 */
const discounts = (goodStudent: string, withoutTheRest?: boolean) =>
  new SaveDiscounts([discountOf('GoodStudent', goodStudent), discountOf('StudentAway', 'true')], withoutTheRest);

// In the first three cases the service carries out the call and the answer is lost; in the last
// nothing was carried out. The bloc cannot tell them apart, so each test expects the same result
// for all four.
describe.each<[string, Instead]>([
  ['a lost answer', { takesEffect: true, drop: true }],
  ['an empty one', { takesEffect: true, body: 'empty' }],
  ['two that were cut off', { takesEffect: true, body: 'broken', times: 2 }],
  ['a call that never arrived', { status: 504 }],
])('after %s the service holds what the review lists', (_, loss) => {
  // Sends the event as often as the loss is set to happen, so that none is left to disturb the
  // step under test. With two losses, the second try has already begun the change anew when its
  // answer is lost too. The method keeps the prepared answer from being used up by another kind of
  // call.
  async function lose(method: string, path: string, event: DriverEvent) {
    sandbox.answer(path, { ...loss, method });
    for (let tries = loss.times ?? 1; tries > 0; tries--) expect(await failureOf(event)).toBe(answerLostMessage);
  }

  // Had Zoe's lost call taken effect and the bloc simply gone on, the service would hold both Zoe
  // and Mia. Carla and Victor are the sandbox's names for the drivers whom the review calls Ann
  // and Bob.
  test('of a new driver whose entries have changed since', async () => {
    await open('ADD_DRIVER');
    await lose('POST', '/drivers', save());
    expect(reviewed(await send(saveMia))).toEqual(['Ann', 'Bob', 'Mia (Added)']);
    expect(held()).toEqual([['Carla', 'Victor', 'Mia']]);
  });

  test('of a driver who leaves, and the others can be assigned', async () => {
    await open('REMOVE_DRIVER');
    await lose('DELETE', '/drivers/1', new RemoveChosenDriver());
    const removed = await send(new RemoveChosenDriver());
    expect(reviewed(removed)).toEqual(['Ann (Removed)', 'Bob']);
    expect(held()).toEqual([['Victor']]);
    // The lists must be those after the removal, with driver 2 left beside both vehicles, because
    // the assignment step works from them.
    expect(removed.change.lists).toMatchObject({ driversByChangeId: [{ driverId: 2 }], vehiclesByChangeId: [{}, {}] });
  });

  // Bob's removal was lost, so choosing a new partner begins the change anew. That repeats Zoe,
  // her two discounts and the assignment but not the removal, and Mia is added on top.
  test('of a partner who stays after all, and of every step before', async () => {
    await open('ADD_DRIVER');
    await send(save());
    await send(discounts('true'));
    await send(new SaveAssignments([new AssignedDriverVehicle({ driverId: '3', vehicleId: '2' })]));
    await lose('DELETE', '/drivers/2', new ChangePartner(bob));
    await send(new ChooseNewPartner());
    const added = await send(saveMia);
    expect(reviewed(added)).toEqual(['Ann', 'Bob', 'Mia (Added)', 'Zoe Lee Jr. (Added)', 'GoodStudent', 'StudentAway']);
    expect(held()).toEqual([['Carla', 'Victor', 'Zoe', 'GoodStudent', 'StudentAway', 'Mia']]);
    expect(openChanges()[0].draft.assignments).toMatchObject([{ driverId: '3', vehicleId: '2' }]);
  });

  // GoodStudent was stored before the answer for StudentAway was lost. The empty list takes back
  // the first and settles the doubt about the second, so neither may remain.
  test('of a discount that was taken back since', async () => {
    await open('ADD_DRIVER');
    await send(saveMia);
    await lose('PUT', 'StudentAway', discounts('true'));
    expect(reviewed(await send(new SaveDiscounts([])))).toEqual(['Ann', 'Bob', 'Mia (Added)']);
    expect(held()).toEqual([['Carla', 'Victor', 'Mia']]);
  });
});

// With 'true' the stored answer still holds and no further discount is sent. With 'false' it no
// longer matches, so the change begins anew without it, and the new answer is not sent either
// because the customer goes on without the rest.
test.each([
  ['true', ['GoodStudent']],
  ['false', []],
])('going on after the second discount was refused, with the first now %s', async (goodStudent, listed) => {
  await open('ADD_DRIVER');
  await send(saveMia);
  sandbox.answer('StudentAway', { status: 500 });
  await send(discounts('true'));
  expect(reviewed(await send(discounts(goodStudent, true)))).toEqual(['Ann', 'Bob', 'Mia (Added)', ...listed]);
  expect(held()).toEqual([['Carla', 'Victor', 'Mia', ...listed]]);
});

test('a change that fails to begin anew loses no step, and follows a driver to a new identifier', async () => {
  await open('ADD_DRIVER');
  await send(saveMia);
  await send(new SaveAssignments([new AssignedDriverVehicle({ driverId: '3', vehicleId: '2' })]));
  // Losing the answer to Bob's removal puts the change in doubt, so the next event has to repeat
  // the earlier steps.
  sandbox.answer('/drivers/2', { drop: true });
  await send(new ChangePartner(bob));
  sandbox.answer('/drivers', { status: 500 });
  // The new beginning fails when Mia is to be added again. The old change with its steps and its
  // mark of doubt stays in the state, so the next try can begin anew once more.
  expect(await failureOf(new ChooseNewPartner())).toBe(generalChangeMessage);

  // This time the service gives Mia the identifier 9 instead of 3. The stored assignment has to be
  // sent with '9', or it would name a driver unknown to the new change.
  sandbox.answer('/drivers', { body: { driverResponse: { driverId: 9 } } });
  sandbox.answer('assignments', { body: [] });
  expect(reviewed(await send(new ChooseNewPartner()))).toContain('Mia (Added)');
  expect(sent().body.vehicleDrivers).toMatchObject([{ driverId: '9', vehicleId: '2' }]);
  expect(openChanges()).toHaveLength(1);
});

test('no log shows a social security or license number', async () => {
  await open('ADD_DRIVER');
  // Both the event and the state carry the request. Finding 'Zoe' shows that the print reaches the
  // person's data, without which the missing numbers would prove nothing.
  const logged = printed([save(), await send(save())]);
  expect(logged).toContain('Zoe');
  expect(logged).not.toMatch(/123456789|X7654321/);
});
