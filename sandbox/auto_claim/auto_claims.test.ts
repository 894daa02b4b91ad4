/** @jest-environment node */
import { claimCall } from '../../vostrell_mobile/claims/claims_data_provider';
import { ApiProvider } from '../../vostrell_mobile/services/client/api_provider';
import { signIn } from '../../vostrell_mobile/services/test_sandbox';

/**
 * Opens a claim, submits it with the vehicle and reads it back. The order is fixed, since the
 * later paths need the number from the first answer.
 */
async function file(ecn: string, policyNumber: string, vehicle: object) {
  const claims = `customers/${ecn}/claims`;
  const notice = { type: 'AUTO', policyNumber, timeOfLoss: '03/15/2021 21:05:00' };
  const { claimNumber } = await ApiProvider.post(claimCall(claims, notice));
  await ApiProvider.put(claimCall(`${claims}/${claimNumber}`, { status: 'SUBMIT', injury: true, vehicle }));
  return ApiProvider.get(claimCall(`${claims}/${claimNumber}`));
}

test('a vehicle of the policy gets its services, and the claim tells the limits of a rental car', async () => {
  await signIn('ottokerr');
  const rental = { name: 'Rental', dailyLimit: { amount: '40' }, incidentLimit: { amount: '1200' } };
  // The samples list these services under the policy number, not the VIN. The empty object stands
  // for the collision coverage, which comes before the rental one.
  expect(await file('48120111', 'AU-8120112', { id: 'v:1' })).toMatchObject({
    isInjured: true,
    serviceOfferings: [{ type: 'rentalCar' }],
    policy: { lobs: { personalAuto: { vehicles: [{ vIN: 'KNDJP3A56K7018842', coverages: [{}, rental] }] } } },
  });
  // A vehicle without an id matches none on the policy, which gives an empty list rather than a
  // missing field.
  expect((await file('48120111', 'AU-8120112', { make: 'Borrowed' })).serviceOfferings).toEqual([]);
});

test('the claims of one policy get no adjuster', async () => {
  await signIn('unasole');
  // The key itself must be absent; an adjuster of null would fail here.
  expect(await file('48120114', 'AU-48120114', { id: 'v:1' })).not.toHaveProperty('adjuster');
});
