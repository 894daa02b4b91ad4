import { Bloc, Failure, type Loadable } from '../../base/bloc';
import { appHolders, useBloc, useBlocState } from '../../base/bloc_react';
import { mayHaveGoneThrough } from '../common/may_have_gone_through';
import type { BillingAccount } from '../services/billing/billing_account';
import { BillingProvider } from '../services/billing/billing_provider';
import { isOutcomeUnknown } from '../services/client/exceptions';
import { signedInCustomer } from '../services/signed_in_customer';

class RetrieveBillingAccounts {
  readonly kind = 'RetrieveBillingAccounts';
}
/** Cancels the first payment that is scheduled on the account. */
export class CancelPayment {
  constructor(readonly account: BillingAccount) {}
}
type BillingEvent = RetrieveBillingAccounts | CancelPayment;

type BillingState = Loadable<readonly BillingAccount[]>;

/** The customer's billing accounts. While they load it holds none, so that nobody pays from yesterday's bill. */
export class BillingBloc extends Bloc<BillingEvent, BillingState> {
  get initialState(): BillingState {
    return {};
  }

  async *mapEventToState(event: BillingEvent) {
    if (event instanceof CancelPayment) yield await this.cancelPayment(event.account);
    else yield* this.retrieveAccounts();
  }

  private async *retrieveAccounts() {
    yield {};
    const response = await this.orReport(BillingProvider.retrieveBillingAccounts(signedInCustomer().ecn));
    const accounts = response?.billingAccounts;
    yield accounts ? { data: withLabelledPolicies(accounts) } : { hasFailed: true };
  }

  private async cancelPayment({ accountNumber, currentBill }: BillingAccount) {
    const payment = { ecn: signedInCustomer().ecn, accountNumber, paymentId: currentBill?.scheduledPayments[0]?.id };
    const response = await this.orReport(BillingProvider.cancelPayment(payment));
    if (isOutcomeUnknown(response)) {
      return new Failure(mayHaveGoneThrough('your cancellation', 'Please check your bill before you try again.'));
    }
    return response?.statusCode === 204
      ? this.state
      : new Failure('We are unable to cancel your payment now. Please try again later.');
  }
}

/** A policy without a label is not shown, nor is an account that has no others. */
const withLabelledPolicies = (accounts: readonly BillingAccount[]) =>
  accounts
    .map(account =>
      account.copyWith({
        relatedPolicies: account.relatedPolicies?.filter(policy => policy.policyLabel !== undefined),
      }),
    )
    .filter(({ relatedPolicies }) => relatedPolicies?.length !== 0);

/** When the home opens, and after whatever may have changed an account. */
export const loadAccounts = () => void appHolders.find(BillingBloc).add(new RetrieveBillingAccounts());

/**
 * The accounts that a page was opened with, as the service told of them last. There are none while a load runs and
 * after it has failed: what the page did meanwhile may have changed them.
 */
export function useLatest(opened: readonly BillingAccount[]): BillingState {
  const { data: latest, hasFailed } = useBlocState(useBloc(BillingBloc));
  const latestOf = (account: BillingAccount) =>
    latest?.find(({ accountNumber }) => accountNumber === account.accountNumber) ?? account;
  return { data: latest && opened.map(latestOf), hasFailed };
}
