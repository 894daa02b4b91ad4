/*
 * Describes one sample customer with a single auto policy, and exports the policy's number so that
 * other samples can refer to it.
 */
import { autoPolicy } from '../policy_details/auto_policy';
import { policyList } from './policies';
import type { Shown } from './sample';

export const busyPolicy = 'AU-9000417';

/** Every flow of the app can be tried on her one policy. */
export const busyCustomer: Shown = {
  userName: 'junewells',
  shows:
    'a little of everything: coverages, vehicles, drivers, a bill, a claim with repairs and a rental car, roadside',
  ecn: '49000417',
  firstName: 'June',
  lastName: 'Wells',
  dateOfBirth: '07/21/1984',
  email: 'june.wells@example.com',
  phone: '7175550117',
  address: { houseNumber: '300', street: 'Locust Street', city: 'Harrisburg', state: 'PA', zipCode: '17101' },
  // Uses the exported constant, so the number on the policy and the one others refer to cannot
  // drift apart.
  policies: holder =>
    policyList([
      autoPolicy(holder, busyPolicy, {
        cars: [{ year: 2020, make: 'Ford', model: 'Escape', vin: '1FMCU9G62LUB51830' }],
        choices: { RSA: '1' },
      }),
    ]),
};
