/*
 * Checks how AutoClaimData reads the service's answer and what toRequest leaves out, fills in or
 * merges for a save or a submission.
 */
import { ClaimAdjuster } from '../../claims/models/claim';
import { AutoClaimCollision } from './auto_claim_collision';
import { AutoClaimData } from './auto_claim_data';
import { AutoClaimVehicle } from './auto_claim_vehicle';

/**
 * An id is enough: toRequest only looks at whether a vehicle is present.
 */
const vehicle = new AutoClaimVehicle({ id: 'v:1' });
/**
 * The entryId is set on purpose, so the last test can show that it does not reach the request.
 */
const party = (type: string, damageDescription: string) =>
  new AutoClaimCollision({ entryId: 'own', type, damageDescription });

test('the injury is read under one name and sent under another; unknown damage is passed over', () => {
  // Matching is exact: "HOOD" stays, while "hood" and "FRONT BUMPER" are dropped without an error.
  // The missing service offerings are read as an empty list.
  const claim = AutoClaimData.fromJson({ isInjured: true, damageLocations: ['HOOD', 'hood', 'FRONT BUMPER'] });
  expect(claim.toJson()).toMatchObject({ injury: true, damageLocations: ['HOOD'], serviceOfferings: [] });
  expect(claim.toJson()).not.toHaveProperty('isInjured');
});

test('a claim without a vehicle says nothing about one, nor about adjuster and policy', () => {
  // The parked answer is given although there is no vehicle, to show that it is removed even with
  // a value.
  const claim = new AutoClaimData({ parked: true, adjuster: new ClaimAdjuster({}), policyNumber: 'AU-1' });
  // Comparing the joined keys also fixes their order, so adding or moving a field of the model can
  // change this string.
  expect(Object.keys(claim.toRequest('SAVE')).join(' ')).toBe(
    'id claimNumber type status incidentDate reportDate incidentCause rearEnded pushedIntoOtherVehicle description ' +
      'policeNotified policeDepartment policeReportNumber location reporter injury serviceOfferings incidentId',
  );
});

test('only the submission has to say whether the vehicle can be driven', () => {
  const claim = new AutoClaimData({ vehicle });
  // An unanswered flag is written as null, not omitted.
  expect(claim.toRequest('SAVE')).toMatchObject({ status: 'SAVE', drivable: null });
  expect(claim.toRequest('SUBMIT')).toMatchObject({ status: 'SUBMIT', drivable: false });
});

// The last row shows that an unanswered damage question counts like "no": the impact is held back.
test.each([
  [true, 'HOOD', 'HOOD'],
  [true, undefined, 'NOT_APPLICABLE'],
  [false, 'HOOD', undefined],
  [undefined, 'HOOD', undefined],
])('damaged %s with the impact %s sends %s', (damaged, initialImpactLocation, sent) => {
  const request = new AutoClaimData({ vehicle, damaged, initialImpactLocation }).toRequest('SAVE');
  expect(request.initialImpactLocation).toBe(sent);
});

test('the other parties go in one list, vehicles first', () => {
  // The property is given first, so the expected order can only come from toRequest.
  const request = new AutoClaimData({
    fixedObjectCollision: [party('FIXED_OBJECT', 'fence')],
    vehicleCollision: [party('VEHICLE', 'first'), party('VEHICLE', 'second')],
  }).toRequest('SAVE');
  expect(request.collisions).toMatchObject(['first', 'second', 'fence'].map(text => ({ damageDescription: text })));
  // Searching the whole text also covers keys nested inside the parties.
  expect(JSON.stringify(request)).not.toMatch(/entryId|vehicleCollision|fixedObjectCollision/);
});
