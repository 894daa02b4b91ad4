import { discardChange } from '../policy_changes/leave_change';
import { PolicyChangesProvider } from '../policy_changes/policy_changes_provider';
import { isOutcomeUnknown, notDone } from '../services/client/exceptions';
import type { EligibleDiscount } from '../services/vehicles/eligible_discount';
import type { AssignedDriverVehicle } from '../services/vehicles/vehicles_covered';
import { type ChangedDriver, type DriverChange, getDriverDisplayName } from './driver_change';
import { DriverDataProvider } from './driver_data_provider';
import type { DriverRequest } from './driver_models';

// Each step alters the change at the service, and gives the change as it stands then.

/** The service may have taken the step or not. */
export class AnswerLost extends Error {}

const answerTo = <Answer>(call: Promise<Answer>) =>
  call.catch(error => {
    throw isOutcomeUnknown(error) ? new AnswerLost() : error;
  });

export async function openChange(start: DriverChange): Promise<DriverChange> {
  const { policyNumber, effectiveDate } = start;
  if (!policyNumber || !effectiveDate) throw notDone('The policy cannot be changed');
  const { policyChangeId } = await PolicyChangesProvider.createPolicyChange({ policyNumber, effectiveDate });
  return { ...start, policyChangeId, changedDrivers: [], lists: {}, isInDoubt: false };
}

export async function addDriver(change: DriverChange, request: DriverRequest): Promise<DriverChange> {
  const { driverResponse: savedDriver, ...lists } = await answerTo(DriverDataProvider.addDriver(change, request));
  const { driverId, person = request.person } = savedDriver;
  if (driverId === undefined) throw new AnswerLost();
  const added: ChangedDriver = { action: 'Added', driverId, name: getDriverDisplayName(person), request };
  return { ...withChanged(change, added), savedDriver, lists };
}

export async function editDriver(change: DriverChange, driverId: number | undefined, request: DriverRequest) {
  const { driverResponse: savedDriver } = await answerTo(DriverDataProvider.editDriver(change, driverId, request));
  const name = getDriverDisplayName(savedDriver.person ?? request.person);
  return { ...withChanged(change, { action: 'Updated', driverId, name, request }), savedDriver };
}

export async function removeDriver(change: DriverChange, driverId: number | undefined, name = '') {
  const lists = await answerTo(DriverDataProvider.removeDriver(change, driverId));
  return { ...withChanged(change, { action: 'Removed', driverId, name }), lists };
}

/** For the driver who was saved last. */
export async function storeDiscount(change: DriverChange, discount: EligibleDiscount) {
  const { driverId = 0, discounts = [] } = change.changedDrivers.at(-1) ?? {};
  const stored = await answerTo(DriverDataProvider.updateDiscount(change, driverId, discount));
  return withLastDriver(change, { discounts: [...discounts, stored] });
}

export async function storeAssignments(change: DriverChange, assignments: readonly AssignedDriverVehicle[]) {
  await answerTo(DriverDataProvider.assignDrivers(change, assignments));
  return withLastDriver(change, { assignments });
}

/**
 * Replaces a change in doubt with one that holds just the steps that the review will list. The service has no call
 * that tells what a change holds.
 */
export async function beginAnew(doubted: DriverChange): Promise<DriverChange> {
  // It is gone already where an earlier try got this far.
  await PolicyChangesProvider.deletePolicyChange(doubted.policyChangeId ?? '').catch(() => {});
  let change = await openChange(doubted);
  try {
    for (const driver of doubted.changedDrivers) change = await takeAgain(change, driver);
    return change;
  } catch (error) {
    discardChange(change.policyChangeId);
    throw error;
  }
}

async function takeAgain(change: DriverChange, { action, driverId, name, request, ...more }: ChangedDriver) {
  if (!request) change = await removeDriver(change, driverId, name);
  else change = await (action === 'Added' ? addDriver(change, request) : editDriver(change, driverId, request));
  for (const discount of more.discounts ?? []) change = await storeDiscount(change, discount);

  // A driver who is added again may get another identifier.
  const newId = `${change.changedDrivers.at(-1)?.driverId}`;
  const assignments = more.assignments?.map(entry =>
    entry.driverId === `${driverId}` ? entry.copyWith({ driverId: newId }) : entry,
  );
  return assignments ? storeAssignments(change, assignments) : change;
}

const withChanged = (change: DriverChange, driver: ChangedDriver): DriverChange => ({
  ...change,
  changedDrivers: [...change.changedDrivers, driver],
});

export const withLastDriver = (change: DriverChange, more: Partial<ChangedDriver>): DriverChange => ({
  ...change,
  changedDrivers: change.changedDrivers.map(driver =>
    driver === change.changedDrivers.at(-1) ? { ...driver, ...more } : driver,
  ),
});
