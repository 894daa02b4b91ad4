import { Bloc, Failure } from '../../../base/bloc';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { EnvConfig } from '../../env_config';
import type { BillingAccount } from '../../services/billing/billing_account';
import { BillingProvider } from '../../services/billing/billing_provider';
import { Payer } from '../../services/billing/payer';
import { PaymentResponse } from '../../services/billing/payment';
import type { PaymentMethod } from '../../services/billing/payment_method';
import { isOutcomeUnknown } from '../../services/client/exceptions';
import { signedInCustomer } from '../../services/signed_in_customer';
import { generalMessage } from '../../settings';
import { AlternatePay } from './alternate_pay';

export class PayWithSavedMethod {
  constructor(
    readonly account: BillingAccount,
    readonly payment: { amount: string; method: PaymentMethod; paymentDate: string },
  ) {}
}
export class PayWithWallet {
  constructor(
    readonly account: BillingAccount,
    readonly amount: string,
  ) {}
}
type PaymentEvent = PayWithSavedMethod | PayWithWallet;

/** 'idle' also follows a wallet's sheet that the customer closed. */
type PaymentState = 'idle' | 'paying' | 'paid';

const notNow = "We aren't able to process payments now. Please try again later.";
const invalid =
  "There's a problem with your payment. Try verifying your payment information or choose a different form of payment.";
const mayBePaid = mayHaveGoneThrough(
  'your payment',
  'Please check your bill and your payment history before you try again.',
);

/** After any other failure the bill may have changed all the same. */
export const wasRefused = ({ cause }: Failure) =>
  cause instanceof PaymentResponse && (cause.statusCode === 400 || cause.statusCode === 422);

/** Makes one payment at a time, and never repeats one. */
export class PaymentBloc extends Bloc<PaymentEvent, PaymentState> {
  private readonly unconfirmedAccounts = new Set<string | undefined>();

  get initialState(): PaymentState {
    return 'idle';
  }

  /** Whether the answer to the last payment on the account was lost. A bill can take a while to show that payment. */
  mayHavePaid({ accountNumber }: BillingAccount) {
    return this.unconfirmedAccounts.has(accountNumber);
  }

  logout() {
    this.unconfirmedAccounts.clear();
    super.logout();
  }

  /** Also a payment of the other kind is one too many. */
  async submit(event: PaymentEvent) {
    return this.state === 'paying' ? 'dropped' : super.submit(event);
  }

  async *mapEventToState(event: PaymentEvent): AsyncGenerator<PaymentState | Failure> {
    const { accountNumber } = event.account;
    this.unconfirmedAccounts.delete(accountNumber);
    yield 'paying';
    const payment = event instanceof PayWithSavedMethod ? payWithSavedMethod(event) : payWithWallet(event);
    const outcome = (await this.orReport(payment)) ?? new Failure(notNow);
    if (outcome instanceof Failure) {
      if (isOutcomeUnknown(outcome.cause)) this.unconfirmedAccounts.add(accountNumber);
      yield 'idle';
    }
    yield outcome;
  }
}

async function payWithSavedMethod({ account, payment: { method, ...payment } }: PayWithSavedMethod) {
  return outcomeOf(
    await BillingProvider.makePayment({
      ...payment,
      ecn: signedInCustomer().ecn,
      accountNumber: account.accountNumber,
      paymentMethodId: method.id,
      description: method.extractPaymentMethodType,
      productName: account.isVaduvevozAccount ? 'Life' : undefined,
    }),
  );
}

async function payWithWallet({ account: { accountNumber, isSapBillingAccount }, amount }: PayWithWallet) {
  const { ecn, user } = signedInCustomer();
  if (!(await AlternatePay.isApplePaySupported())) return new Failure(notNow);

  const merchantId = (isSapBillingAccount ? EnvConfig.merchantIdOipa : EnvConfig.merchantId) ?? '';
  const { statusCode, paymentDataEncoded: paymentData } = await AlternatePay.makePayment({
    amount,
    payee: 'Vostrell',
    merchantId,
  });
  if (statusCode !== 200) return statusCode === 499 ? 'idle' : new Failure(notNow);

  const payer = new Payer({ firstName: user?.firstName, lastName: user?.lastName });
  return outcomeOf(await BillingProvider.applePayPayment({ ecn, accountNumber, amount, payer, paymentData }));
}

function outcomeOf(answer: PaymentResponse): PaymentState | Failure {
  const { statusCode, message } = answer;
  if (isOutcomeUnknown(answer)) return new Failure(mayBePaid, answer);
  if (statusCode === 201) return 'paid';
  if (statusCode === 422) return new Failure(invalid, answer);
  return new Failure(statusCode === 400 ? message || generalMessage : notNow, answer);
}
