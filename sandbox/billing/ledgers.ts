import type { Context } from 'hono';
import { Refusal, type Service } from '../calls/service';
import type { Customer } from '../state/records';
import type { Ledger } from './records';
import { sampleLedger } from './samples';

/** Each customer's bills and payment methods; they begin as the samples say. */
class Ledgers {
  private readonly byCustomer = new Map<Customer, Ledger>();

  of(customer: Customer): Ledger {
    if (!this.byCustomer.has(customer)) this.byCustomer.set(customer, sampleLedger(customer));
    return this.byCustomer.get(customer)!;
  }
}

export const ledgerOf = ({ var: { state, customer } }: Context<Service>) => state.of(Ledgers).of(customer);

export const accountPath = '/customers/:ecn/billing-accounts/:account';

/** The account that the call's path names. */
export function accountOf(c: Context<Service>) {
  const found = ledgerOf(c).accounts.find(({ accountNumber }) => accountNumber === c.req.param('account'));
  if (!found) throw new Refusal(404, 'There is no such billing account.');
  return found;
}
