/*
 * Loads the documents and the payment history of one account, one request after the other, and
 * joins them into a single state. Both must answer with status 200: if one does not, the whole
 * load counts as failed and the other's result is dropped.
 */
import { Bloc, type Loadable } from '../../../base/bloc';
import type { BillingDocuments } from '../../services/billing/billing_documents';
import { BillingProvider } from '../../services/billing/billing_provider';
import type { Payment } from '../../services/billing/payment';
import { signedInCustomer } from '../../services/signed_in_customer';

export class RetrieveBillingDetailsContent {
  constructor(readonly accountNumber: string | undefined) {}
}

export interface DetailsContent {
  documents: readonly BillingDocuments[];
  payments: readonly Payment[];
}

type BillingDetailsState = Loadable<DetailsContent>;

/** The documents and payments of one account, for one visit to its details. */
export class BillingDetailsBloc extends Bloc<RetrieveBillingDetailsContent, BillingDetailsState> {
  get initialState(): BillingDetailsState {
    return {};
  }

  async *mapEventToState({ accountNumber }: RetrieveBillingDetailsContent) {
    // Clears the content or failure of an earlier load, so a retry starts from the empty state.
    yield {};
    const account = { ecn: signedInCustomer().ecn, accountNumber };
    const papers = await this.orReport(BillingProvider.getBillingDocuments(account));
    const history = await this.orReport(BillingProvider.getPaymentHistory(account));
    // The optional chaining turns a missing answer into a failure. A successful answer without a
    // list counts as an empty one, so `data` holds two arrays.
    yield papers?.statusCode === 200 && history?.statusCode === 200
      ? { data: { documents: papers.documents ?? [], payments: history.paymentHistoryList ?? [] } }
      : { hasFailed: true };
  }
}
