import type { Json } from '../../../base/model';
import { ApiProvider, path } from '../client/api_provider';
import { toAmount } from '../client/fields';
import { HeadersProvider } from '../client/headers_provider';
import { acknowledge, respond } from '../client/service_response';
import { BillingAccountResponse } from './billing_account';
import { BillingDocumentsResponse } from './billing_documents';
import type { Payer } from './payer';
import { PaymentRequest, PaymentResponse } from './payment';
import { PaymentMethod, PaymentMethodResponse } from './payment_method';
import type { BankPaymentMethodAddRequest, PaymentMethodCardRequest } from './payment_method_requests';

type Ecn = string | undefined;
type MethodRequest = BankPaymentMethodAddRequest | PaymentMethodCardRequest;

/** Bills, payments, saved payment methods, and the automatic payment of a billing account. */
export const BillingProvider = {
  retrieveBillingAccounts: (ecn: Ecn) =>
    respond(BillingAccountResponse, 200, ApiProvider.get(call(path`customers/${ecn}/billing-accounts`))),
  getPaymentHistory: (account: string, ecn: Ecn) =>
    respond(PaymentResponse, 200, ApiProvider.get(call(payments(ecn, account)))),
  getBillingDocuments: (account: string, ecn: Ecn) =>
    respond(BillingDocumentsResponse, 200, ApiProvider.get(call(`${accountPath(ecn, account)}/documents`))),

  /** Pays with a saved payment method. */
  makePayment: (
    amount: string,
    account: string,
    ecn: Ecn,
    paymentDate: string | undefined,
    id: string | undefined,
    description: string | undefined,
    productName: string | undefined,
  ) => pay(ecn, account, amount, { type: 'SAVED', id, description }, { paymentDate, productName }),
  applePayPayment: (amount: string, account: string, ecn: Ecn, payer: Payer | undefined, paymentData: unknown) =>
    pay(ecn, account, amount, { type: 'DIGITAL_WALLET_ORBITAL', description: 'Apple Pay', payer, paymentData }),
  cancelPayment: (account: string, ecn: Ecn, payment: string) =>
    done(ApiProvider.delete(call(payments(ecn, account) + path`/${payment}`))),

  retrievePaymentMethods: (ecn: Ecn) => method(ApiProvider.get(call(methods(ecn)))),
  savePaymentMethod: (ecn: Ecn, request: MethodRequest) => method(ApiProvider.post(call(methods(ecn), request))),
  updatePaymentMethod: (ecn: Ecn, id: string, request: MethodRequest) =>
    method(ApiProvider.put(call(methods(ecn) + path`/${id}`, request))),
  deletePaymentMethod: (ecn: Ecn, id: string) => done(ApiProvider.delete(call(methods(ecn) + path`/${id}`))),

  saveAutomaticPayment: (ecn: Ecn, account: string, request: MethodRequest) =>
    method(ApiProvider.post(call(payPlans(ecn, account), request))),
  editAutomaticPayment: (ecn: Ecn, account: string, request: MethodRequest) =>
    method(ApiProvider.put(call(payPlans(ecn, account), request))),
  /** Stops the next payment only. */
  suspendAutomaticPayment: (ecn: Ecn, account: string) =>
    method(ApiProvider.patch({ ...call(payPlans(ecn, account)), body: {} })),
  removeAutomaticPayment: (account: string, ecn: Ecn) => done(ApiProvider.delete(call(payPlans(ecn, account)))),
};

const accountPath = (ecn: Ecn, account: string) => path`customers/${ecn}/billing-accounts/${account}`;
const payments = (ecn: Ecn, account: string) => `${accountPath(ecn, account)}/payments`;
const payPlans = (ecn: Ecn, account: string) => `${accountPath(ecn, account)}/pay-plans`;
const methods = (ecn: Ecn) => path`customers/${ecn}/payment-methods`;

const call = (path: string, body?: { toJson(): Json }) => ({
  path,
  headers: HeadersProvider.getRequestHeaders(),
  body: body?.toJson(),
  protected: true,
});
const method = (answer: Promise<Json>) => respond(PaymentMethodResponse, 200, answer);
const done = (answer: Promise<Json>) => acknowledge(PaymentMethodResponse, 204, answer);

async function pay(
  ecn: Ecn,
  account: string,
  amount: string,
  paidWith: Partial<PaymentMethod>,
  more: Partial<PaymentRequest> = {},
) {
  const paymentMethod = new PaymentMethod(paidWith);
  const request = new PaymentRequest({ ...more, type: 'Installment', amount: toAmount(amount), paymentMethod });
  return respond(PaymentResponse, 201, ApiProvider.post(call(payments(ecn, account), request)));
}
