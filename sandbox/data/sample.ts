import type { Account, Customer, Policies } from '../records';
import { auto, personal } from './policies';

/** The password of every sample customer. */
export const samplePassword = 'Prairie7!';

type Billing = Pick<Customer, 'billingAccounts' | 'paymentMethods' | 'documents'>;

/** A customer as the tables of samples describe one. */
export interface Sample extends Omit<Customer, 'account' | 'policies' | keyof Billing> {
  /** What the sample is good for. */
  shows: string;
  /** Given to those who have an online account. */
  userName?: string;
  status?: Account['status'];
  /** One auto policy unless given. */
  policies?: (holder: Sample) => Policies;
  billing?: (holder: Sample) => Billing;
}

const oneCar = (holder: Sample) =>
  personal([
    auto(holder, `AU-${holder.ecn}`, [{ year: 2020, make: 'Toyota', model: 'Corolla', vin: '5YFEPRAE8LP104417' }]),
  ]);

/** Each call makes a new record, as nothing but the sample had happened to it yet. */
export function recordOf(sample: Sample): Customer {
  const { shows: _, userName, status = 'ACTIVATED', policies = oneCar, billing, ...person } = sample;
  return {
    ...person,
    account:
      userName === undefined
        ? undefined
        : {
            guid: `7d1f0c52-64be-4f7a-9d10-${person.ecn.padStart(12, '0')}`,
            userName,
            password: samplePassword,
            status,
            esaVersion: status === 'PROXY' ? undefined : '2.0',
          },
    policies: policies(sample),
    billingAccounts: [],
    paymentMethods: [],
    documents: [],
    ...billing?.(sample),
  };
}
