/** @jest-environment node */
import { printed } from '../../base/printed';
import { Person } from '../services/policies/person';
import { sandbox, sent, signIn } from '../services/test_sandbox';
import {
  AddEditDriverSubmitEvent,
  AssignDvaDriverFlowEvent,
  CreatePolicyChangeEvent,
  DriverBloc,
  DriverErrorState,
  type DriverEvent,
  type DriverState,
  IssueQuoteChangeEvent,
  LocationValidationSuccessState,
  MaritalStatusFlowSubmitEvent,
  RemoveDriverEvent,
  SaveChoiceSelectedEvent,
  UpdateAddEditDriverDiscountsEvent,
} from './driver_bloc';
import { type DriverFlowName, getCtmDisplayNames } from './driver_change';
import { DriverRequest } from './driver_models';
import { ann, bob, discountOf } from './test_changes';

let bloc: DriverBloc;
beforeEach(async () => {
  await signIn('carlamendez');
  bloc = new DriverBloc();
});

async function send(event: DriverEvent): Promise<DriverState> {
  await bloc.submit(event);
  return bloc.state;
}

const create = (driverFlowName: DriverFlowName, effectiveDate?: string) =>
  new CreatePolicyChangeEvent(
    { driverFlowName, driver: ann, policyNumber: 'AU-CA-8204', policyState: 'CA', policyDrivers: [ann, bob] },
    effectiveDate,
  );
const open = (flow: DriverFlowName) => send(create(flow, '2030-01-15'));

const person = new Person({ firstName: 'Zoe', lastName: 'Lee', suffix: 'jr', ssn: '123456789' });
const save = (address?: string) =>
  new AddEditDriverSubmitEvent(new DriverRequest({ person, licenseNumber: 'X7654321' }), {
    marriedSelectedChoice: undefined,
    address,
  });

test('without an effective date no change is opened, and the page gets its answer', async () => {
  sandbox.calls.length = 0;
  expect(await send(create('ADD_DRIVER'))).toBeInstanceOf(DriverErrorState);
  expect(await send(save())).toBeInstanceOf(DriverErrorState);
  expect(sandbox.calls).toEqual([]);
});

test('an edit after one that added a second driver is an edit', async () => {
  await open('EDIT_DRIVER');
  await send(new SaveChoiceSelectedEvent());
  await open('EDIT_DRIVER');
  await send(save());
  expect(sent().call).toBe('PUT policy-changes/7002/drivers/1');
});

test('a driver and the partner who leaves are both part of the change', async () => {
  await open('EDIT_DRIVER');
  await send(save());
  const { change } = await send(new MaritalStatusFlowSubmitEvent(bob));
  expect(sent().call).toBe('DELETE policy-changes/7001/drivers/2');
  expect(sandbox.calls.at(-1)?.query).toEqual({ state: 'CA' });
  expect(getCtmDisplayNames(change)).toBe('Updated Driver Details (Zoe Lee Jr.), Removed Driver (Bob)');
  expect(change.lists.driversByChangeId).toHaveLength(1);
});

test.each<[DriverFlowName, string, boolean]>([
  ['EDIT_DRIVER', '455 Capitol Mall  Sacramento CA 95814', false],
  ['EDIT_DRIVER', '1 Elm St #4 Sacramento CA 95814', true],
  ['ADD_DRIVER', '455 Capitol Mall  Sacramento CA 95814', true],
])('%s with an employer at %s has to pick an address: %s', async (flow, address, picks) => {
  await open(flow);
  const state = await send(save(address));
  expect(state instanceof LocationValidationSuccessState).toBe(picks);
  expect(state.change.changedDrivers).toHaveLength(picks ? 0 : 1);
  const check = sandbox.calls.find(({ path }) => path.endsWith('validate-address'));
  expect(check?.query).toEqual({ address });
  expect(check?.headers.authorization).toBeUndefined();
});

test('the first discount that is refused stops the rest', async () => {
  await open('ADD_DRIVER');
  await send(save());
  sandbox.answer('StudentAway', { status: 500 });
  const discounts = ['GoodStudent', 'StudentAway', 'Associate'].map(id => discountOf(id, 'true'));
  expect(await send(new UpdateAddEditDriverDiscountsEvent(discounts))).toBeInstanceOf(DriverErrorState);
  expect(sent().call).toBe('PUT policy-changes/7001/drivers/3/eligible-discounts/StudentAway');
});

test.each<[string, DriverEvent, object, string | undefined]>([
  ['a refusal', new RemoveDriverEvent(), { status: 400, body: { policyManagementPopUpMessage: 'No.' } }, 'No.'],
  ['one without words', save(), { status: 400, body: { policyManagementPopUpMessage: '', message: 'NPE' } }, undefined],
  ['a wrong type', save(), { body: { driverResponse: { driverId: '3' } } }, undefined],
  ['a wrong type in a removal', new RemoveDriverEvent(), { body: { driverId: 1 } }, undefined],
  ['an answer that was cut off', save(), { body: 'broken' }, undefined],
  ['an address check that was cut off', save('1 Elm St'), { body: 'broken' }, undefined],
  ['a list of something else', new AssignDvaDriverFlowEvent([]), { body: [{ driverId: 1 }] }, undefined],
  ['an assignment that is not confirmed', new AssignDvaDriverFlowEvent([]), { body: 'empty' }, undefined],
  ['a rating without a price', new IssueQuoteChangeEvent(), { body: 'empty' }, undefined],
])('%s is a failure that keeps the change', async (_, event, instead, message) => {
  const { change } = await open('ADD_DRIVER');
  sandbox.answer('/', instead);
  expect(await send(event)).toStrictEqual(new DriverErrorState(change, message));
});

test('no log shows a social security or license number', () => {
  expect(printed(save())).toContain('Zoe');
  expect(printed(save())).not.toMatch(/123456789|X7654321/);
});
