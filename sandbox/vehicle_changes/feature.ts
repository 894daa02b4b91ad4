/*
 * Answers the calls that add, replace, show, edit and remove vehicles inside an open policy
 * change. Each handler gets its change from changeOf, works on the vehicles of change.draft and
 * answers as JSON; change.before stays the yardstick for VINs that are insured already, for new
 * ids and for the quick quote. Adding and removing give the draft a new list, while an edit writes
 * into the vehicle object itself. An id that isn't found ends in a 404 Refusal, a request that
 * breaks a rule in a ChangeRefusal.
 */
import type { Context } from 'hono';
import { family, type Feature, Refusal, type Service, signedIn } from '../calls/service';
import { ChangeRefusal, changeOf, type OpenChange } from '../policy_changes/open_changes';
import type { Vehicle } from '../policy_details/auto_policy';
import { catalogue, fullMakeOf } from './catalogue';
import { samples } from './samples';

/** What a quick quote adds to the monthly premium, whatever the vehicle. */
const quickQuoteSurcharge = 7.5;

/**
 * Number() lets an id from the path, which is text, match the numeric one: '2' finds vehicle 2.
 * Text that is no number becomes NaN, equals nothing and ends in the 404.
 */
function vehicleIn(vehicles: Vehicle[], id: unknown): Vehicle {
  const vehicle = vehicles.find(({ vehicleId }) => vehicleId === Number(id));
  if (!vehicle) throw new Refusal(404, 'This vehicle is not on the policy.');
  return vehicle;
}

const allBut = (vehicles: Vehicle[], leaving: Vehicle | undefined) =>
  vehicles.filter(({ vehicleId }) => vehicleId !== leaving?.vehicleId);

const needsAssignment = ({ draft }: OpenChange, kept: Vehicle[]) => draft.drivers.length > 1 || kept.length > 1;

/** Inside a change a vehicle has its year as a text, and all of its lists. */
const covered = (vehicle: Vehicle) => ({
  primaryUse: 'Pleasure',
  assignedDrivers: [],
  registeredOwners: [],
  ...vehicle,
  year: String(vehicle.year),
});

function newVehicle({ before, draft }: OpenChange, sent: Record<string, any>): Vehicle {
  const { year, make, model, garageLocation, additionalInterests } = sent;
  if (!Number(year) || !make || !model) throw new ChangeRefusal('A vehicle needs its year, make and model.');
  // Takes the highest id of the policy, its trailers and the draft, so a new vehicle can't get the
  // id of an insured one that the draft has dropped. With vehicle 1 alone, additions get 2 and
  // then 3; the 0 covers empty lists.
  const ids = [...before.vehicles, ...before.trailers, ...draft.vehicles].map(({ vehicleId }) => vehicleId);
  return {
    ...sent,
    vehicleId: Math.max(0, ...ids) + 1,
    displayName: `${year} ${fullMakeOf(make)} ${model}`,
    year: Number(year),
    fullMake: fullMakeOf(make),
    garageLocation: garageLocation ?? before.address,
    additionalInterests: additionalInterests ?? [],
    eligibleDiscounts: [],
  };
}

/** Each call adds a vehicle, also one that the change holds already. */
function addOrReplace(c: Context<Service>) {
  const change = changeOf(c);
  const { replaceVehicleId, isQuickQuote, vehicle: sent } = c.var.body;
  const replaced = replaceVehicleId ? vehicleIn(change.before.vehicles, replaceVehicleId) : undefined;
  // The replaced vehicle is left out of the comparison, so its successor may carry the same VIN.
  const isInsured = allBut(change.before.vehicles, replaced).some(({ vin }) => vin === sent.vin);
  if (isInsured) throw new ChangeRefusal('This vehicle is on the policy already.');
  const kept = allBut(change.draft.vehicles, replaced);
  const vehicle = newVehicle(change, sent);
  // Assigned after the checks, so a refused request leaves the draft's vehicles as they were.
  change.draft.vehicles = [...kept, vehicle];
  if (isQuickQuote) change.quoted = change.before.monthly + quickQuoteSurcharge;
  // Spreading false adds nothing: the lists go along only if there are drivers or kept vehicles to
  // choose between.
  return c.json({ ...change.rated, vehicle: covered(vehicle), ...(needsAssignment(change, kept) && change.lists) });
}

function edit(c: Context<Service>) {
  const change = changeOf(c);
  const { vehicleId, garageLocation, additionalInterests, customizationAmount, customizationDetails } = c.var.body;
  const vehicle = vehicleIn(change.draft.vehicles, vehicleId);
  // Undefined is copied too, so a caller sends all four fields, also the unchanged ones.
  Object.assign(vehicle, { garageLocation, additionalInterests, customizationAmount, customizationDetails });
  const { year, make, vin, model } = vehicle;
  return c.json({
    vehicleYear: year,
    vehicleMake: make,
    vehicleVin: vin,
    vehicleModel: model,
    premium: change.premium,
  });
}

function remove(c: Context<Service>) {
  const change = changeOf(c);
  const kept = allBut(change.draft.vehicles, vehicleIn(change.draft.vehicles, c.req.param('vehicle')));
  if (kept.length === 0) throw new ChangeRefusal('A policy keeps at least one vehicle. Please call us.');
  change.draft.vehicles = kept;
  const assignedVehicles = needsAssignment(change, kept) ? [] : undefined;
  return c.json({ premium: change.premium, assignedVehicles, ...change.lists });
}

const calls = family()
  .post('/policy-changes/:change/vehicles', signedIn, addOrReplace)
  .get('/policies/:change/vehicles/:vehicle', signedIn, c =>
    c.json(covered(vehicleIn(changeOf(c).draft.vehicles, c.req.param('vehicle')))),
  )
  .put('/policy-changes/:change/vehicles', signedIn, edit)
  .delete('/policy-changes/:change/vehicles/:vehicle', signedIn, remove);

export const vehicleChanges: Feature = { calls: [catalogue, calls], samples };
