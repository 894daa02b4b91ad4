import type { Json } from '../../../base/model';
import { ApiProvider, type RequestObject, path } from '../client/api_provider';
import { toAmount } from '../client/fields';
import { HeadersProvider } from '../client/headers_provider';
import { acknowledge, respond } from '../client/service_response';
import { BillingAccountResponse } from './billing_account';
import { BillingDocumentsResponse } from './billing_documents';
import type { Payer } from './payer';
import { PaymentRequest, PaymentResponse } from './payment';
import { PaymentMethod, PaymentMethodResponse } from './payment_method';
import type { BankPaymentMethodAddRequest, PaymentMethodCardRequest } from './payment_method_requests';

interface Customer {
  ecn: string | undefined;
}
/** Names one billing account of a customer. */
interface AccountKey extends Customer {
  accountNumber: string | undefined;
}
interface MethodKey extends Customer {
  id: string | undefined;
}
export type MethodRequest = BankPaymentMethodAddRequest | PaymentMethodCardRequest;

interface SavedMethodPayment extends AccountKey {
  amount: string;
  paymentDate?: string;
  paymentMethodId?: string;
  description?: string;
  productName?: string;
}
interface WalletPayment extends AccountKey {
  amount: string;
  payer: Payer;
  paymentData: unknown;
}

/** Bills, payments, saved payment methods, and the automatic payment of a billing account. */
export const BillingProvider = {
  retrieveBillingAccounts: (ecn: string | undefined) =>
    respond(BillingAccountResponse, 200, ApiProvider.get(call(path`customers/${ecn}/billing-accounts`))),
  getPaymentHistory: (account: AccountKey) => respond(PaymentResponse, 200, ApiProvider.get(call(payments(account)))),
  getBillingDocuments: (account: AccountKey) =>
    respond(BillingDocumentsResponse, 200, ApiProvider.get(call(`${accountPath(account)}/documents`))),

  makePayment: ({ paymentMethodId, description, ...payment }: SavedMethodPayment) =>
    pay(payment, { type: 'SAVED', id: paymentMethodId, description }),
  applePayPayment: ({ payer, paymentData, ...payment }: WalletPayment) =>
    pay(payment, { type: 'DIGITAL_WALLET_ORBITAL', description: 'Apple Pay', payer, paymentData }),
  cancelPayment: ({ paymentId, ...account }: AccountKey & { paymentId: string | undefined }) =>
    done(204, ApiProvider.delete(change(payments(account) + path`/${paymentId}`))),

  retrievePaymentMethods: (ecn: string | undefined) => method(ApiProvider.get(call(methods({ ecn })))),
  savePaymentMethod: (ecn: string | undefined, request: MethodRequest) =>
    method(ApiProvider.post(change(methods({ ecn }), request)).then(withoutText)),
  updatePaymentMethod: (saved: MethodKey, request: MethodRequest) =>
    method(ApiProvider.put(change(methodPath(saved), request)).then(withoutText)),
  deletePaymentMethod: (saved: MethodKey) => done(204, ApiProvider.delete(change(methodPath(saved)))),

  saveAutomaticPayment: (account: AccountKey, request: MethodRequest) =>
    done(200, ApiProvider.post(change(payPlans(account), request))),
  editAutomaticPayment: (account: AccountKey, request: MethodRequest) =>
    done(200, ApiProvider.put(change(payPlans(account), request))),
  /** Stops the next payment only. */
  suspendAutomaticPayment: (account: AccountKey) =>
    done(200, ApiProvider.patch({ ...change(payPlans(account)), body: {} })),
  removeAutomaticPayment: (account: AccountKey) => done(204, ApiProvider.delete(change(payPlans(account)))),
};

const accountPath = ({ ecn, accountNumber }: AccountKey) => path`customers/${ecn}/billing-accounts/${accountNumber}`;
const payments = (account: AccountKey) => `${accountPath(account)}/payments`;
const payPlans = (account: AccountKey) => `${accountPath(account)}/pay-plans`;
const methods = ({ ecn }: Customer) => path`customers/${ecn}/payment-methods`;
const methodPath = (saved: MethodKey) => methods(saved) + path`/${saved.id}`;

const call = (path: string) => ({ path, headers: HeadersProvider.getRequestHeaders(), protected: true });
const change = (path: string, body?: { toJson(): Json }): RequestObject => ({
  ...call(path),
  body: body?.toJson(),
  expects: 'anyCompletion',
});
const method = (answer: Promise<Json>) => respond(PaymentMethodResponse, 200, answer);
/** A method is saved even if the answer was cut off, which makes it a text. */
const withoutText = (body: Json) => (typeof body.data === 'string' ? {} : body);
const done = (ok: number, answer: Promise<Json>) => acknowledge(PaymentMethodResponse, ok, answer);

/** The answer's body is not read: a payment that was taken must not fail over a receipt that cannot be read. */
async function pay(
  { amount, paymentDate, productName, ...account }: Omit<SavedMethodPayment, 'paymentMethodId' | 'description'>,
  paidWith: Partial<PaymentMethod>,
) {
  const request = new PaymentRequest({
    type: 'Installment',
    amount: toAmount(amount),
    paymentDate,
    paymentMethod: new PaymentMethod(paidWith),
    productName,
  });
  return acknowledge(PaymentResponse, 201, ApiProvider.post(change(payments(account), request)));
}
