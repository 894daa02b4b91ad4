/*
 * Adds, edits, removes and assigns drivers within an open policy change. The calls find the change
 * through `changeOf` and alter its draft alone, so the policy itself stays as it was until the
 * change is issued. Most answers combine the new premium with the lists of drivers and vehicles,
 * both computed from the draft at that moment, so the draft has to be altered before the answer is
 * built.
 */
import type { Context } from 'hono';
import { family, type Feature, Refusal, type Service, signedIn } from '../calls/service';
import { ChangeRefusal, changeOf, type OpenChange } from '../policy_changes/open_changes';
import type { Driver } from '../policy_details/auto_policy';
import { candidatesFor } from './addresses';
import { discountsOfNewDriver, driverRecord } from './drivers';
import { samples } from './samples';

function driverOf(c: Context<Service>): Driver {
  // Identifiers are numbers in the draft and text in the path, so they are compared as text.
  const driver = changeOf(c).draft.drivers.find(({ driverId }) => String(driverId) === c.req.param('driver'));
  if (!driver) throw new Refusal(404, 'This driver is not on the policy.');
  return driver;
}

function sentDriver(c: Context<Service>) {
  // A call without a body ends in the 400 below instead of a `TypeError`.
  const { driver } = c.var.body ?? {};
  if (!driver?.person) throw new Refusal(400, 'A driver needs personal data.');
  // Lets a refusal be brought about at will: this last name triggers it, matched exactly and with
  // its capital.
  if (driver.person.lastName === 'Refused')
    throw new ChangeRefusal('We cannot insure this driver. Please call your agent.');
  return driverRecord(driver);
}

/**
 * `rated` and `lists` are getters, so calling this before the draft is altered would answer with
 * the old state.
 */
const saved = (change: OpenChange, driverResponse: Driver) => ({ ...change.rated, ...change.lists, driverResponse });

/** Entries that name nobody are passed over; any other has to name a driver and a vehicle of the change. */
function assign(c: Context<Service>): OpenChange {
  const change = changeOf(c);
  const { drivers, vehicles } = change.draft;
  const entries: Record<string, unknown>[] = c.var.body.vehicleDrivers.filter(({ driverId }: Driver) => driverId);
  // The identifiers sent must be texts: "3" matches driver 3, but the number 3 doesn't.
  const isKnown = (entry: Record<string, unknown>) =>
    drivers.some(({ driverId }) => String(driverId) === entry.driverId) &&
    vehicles.some(({ vehicleId }) => String(vehicleId) === entry.vehicleId);
  // Checked before anything is stored, so one unknown entry leaves the earlier assignments as they
  // were.
  if (!entries.every(isKnown)) throw new ChangeRefusal('A driver or a vehicle is not on the policy.');
  // Replaces the whole list. Numbering follows the filtering: entries for drivers "2", none and
  // "3" are stored as "1" and "2".
  change.draft.assignments = entries.map((entry, index) => ({ ...entry, vehicleDriverId: String(index + 1) }));
  return change;
}

const calls = family()
  .post('/policy-changes/:change/drivers', signedIn, c => {
    const change = changeOf(c);
    const { before, draft } = change;
    // Counts the drivers from before the change as well, so that the identifier of a removed
    // driver isn't given to a new one.
    const driverId = Math.max(...[...before.drivers, ...draft.drivers].map(known => known.driverId)) + 1;
    const eligibleDiscounts = discountsOfNewDriver(draft.address.state);
    // The fields after the spread win over anything the app sent under those names. A refused
    // driver throws here, before the draft is touched.
    const driver = { ...sentDriver(c), driverId, eligibleDiscounts, isNewlyAddedDriver: true };
    draft.drivers.push(driver);
    return c.json(saved(change, driver), 201);
  })
  .put('/policy-changes/:change/drivers/:driver', signedIn, c => {
    // Alters the driver in place, so fields that the call doesn't send, such as the discounts, are
    // kept. An unknown driver is reported before the body is looked at.
    const driver = Object.assign(driverOf(c), sentDriver(c));
    return c.json(saved(changeOf(c), driver));
  })
  .delete('/policy-changes/:change/drivers/:driver', signedIn, c => {
    const [change, driver] = [changeOf(c), driverOf(c)];
    // Comparing objects works because `driverOf` returns the very element of this list.
    change.draft.drivers = change.draft.drivers.filter(other => other !== driver);
    return c.json({ ...change.rated, ...change.lists, driverId: String(driver.driverId), state: c.req.query('state') });
  })
  .put('/policy-changes/:change/drivers/:driver/eligible-discounts/:discount', signedIn, c => {
    const driver = driverOf(c);
    // A discount sent again replaces the held one and moves to the end of the list, so repeating
    // the call adds no duplicate.
    const others = driver.eligibleDiscounts.filter(held => held.eligibleDiscountId !== c.req.param('discount'));
    driver.eligibleDiscounts = [...others, c.var.body];
    return c.json(c.var.body);
  })
  .put('/policy-changes/:change/driver/driver-vehicle-assignments', signedIn, c => c.json(assign(c).draft.assignments))
  .put('/policy-changes/:change/driver-vehicle-assignments', signedIn, c => c.json(assign(c).rated))
  .get('/validate-address', c => c.json({ candidates: candidatesFor(c.req.query('address') ?? '') }));

export const driverChanges: Feature = { calls: [calls], samples };
