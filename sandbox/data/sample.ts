import type { Account, Customer, Policies } from '../state/records';
import { auto, policyList } from './policies';

/** The password of every sample customer. */
export const samplePassword = 'Prairie7!';

/** A customer as the tables of samples describe one. */
export interface Sample extends Omit<Customer, 'account' | 'policies'> {
  /** Given to those who have an online account. */
  userName?: string;
  status?: Account['status'];
  /** One auto policy unless given. */
  policies?: (holder: Sample) => Policies;
}

/** A customer to sign in as. */
export interface Shown extends Sample {
  userName: string;
  /** What the customer is good for. */
  shows: string;
}

const oneCar = (holder: Sample) =>
  policyList([
    auto(holder, `AU-${holder.ecn}`, [{ year: 2020, make: 'Toyota', model: 'Corolla', vin: '5YFEPRAE8LP104417' }]),
  ]);

/** A new record each time, as if nothing had happened to the sample yet. */
export function recordOf(sample: Sample): Customer {
  const { userName, status = 'ACTIVATED', policies = oneCar, ...person } = sample;
  const account = {
    guid: `7d1f0c52-64be-4f7a-9d10-${person.ecn.padStart(12, '0')}`,
    password: samplePassword,
    status,
    esaVersion: status === 'PROXY' ? undefined : '2.0',
  };
  return {
    ...person,
    account: userName === undefined ? undefined : { userName, ...account },
    policies: policies(sample),
  };
}
