/*
 * Turns the four things a customer can do about automatic payments into calls to the billing
 * service, and each answer into nothing on success or a `Failure` to show. An edit, a stop or a
 * cancellation concerns one account and is judged by its status code alone. An enrolment goes out
 * for several accounts together, may succeed for some of them, and so reports where each one
 * stands. When an answer leaves the outcome open, the enrolment reads the account list again
 * before it judges.
 */
import { Bloc, Failure } from '../../../base/bloc';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import type { BillingAccount } from '../../services/billing/billing_account';
import { BillingProvider, type MethodRequest } from '../../services/billing/billing_provider';
import type { PaymentMethodResponse } from '../../services/billing/payment_method';
import { BankPaymentMethodAddRequest } from '../../services/billing/payment_method_requests';
import { isOutcomeUnknown, messageOfError } from '../../services/client/exceptions';
import { signedInCustomer } from '../../services/signed_in_customer';
import { generalMessage } from '../../settings';
import { type TypedBankAccount, countBankAnswer } from '../enter_method/bank_submission';
import { type TypedCard, cardRequest } from '../enter_method/card_request';

/**
 * The two are told apart by the presence of `cardNumber`, so a bank account must not have a
 * property of that name.
 */
export type TypedMethod = TypedCard | TypedBankAccount;

export class StartAutomaticPayment {
  constructor(
    readonly accounts: readonly BillingAccount[],
    readonly method: TypedMethod,
  ) {}
}
/** Puts a corrected or another method in place of the one that pays. */
export class EditAutomaticPayment {
  constructor(
    readonly account: BillingAccount,
    readonly method: TypedMethod,
  ) {}
}
/**
 * Suspends the payment and expects a 200, whereas a cancellation removes it and expects a 204.
 */
export class StopAutomaticPayment {
  constructor(readonly account: BillingAccount) {}
}
export class CancelAutomaticPayment {
  constructor(readonly account: BillingAccount) {}
}
export type AutomaticPaymentEvent =
  StartAutomaticPayment | EditAutomaticPayment | StopAutomaticPayment | CancelAutomaticPayment;

export type Standing = 'enrolled' | 'refused' | 'unconfirmed';
/** The cause of a `Failure` whose message is that of the last refusal, and empty without one. */
export class IncompleteEnrolment {
  /**
   * The keys are the account objects themselves, so a lookup works only with the same instances
   * that were sent in the event.
   */
  constructor(readonly standings: ReadonlyMap<BillingAccount, Standing>) {}
}

const mayBeChanged = mayHaveGoneThrough(
  'your change',
  'Please check the automatic payment on your bill before you try again.',
);

/** Starts, changes, stops and cancels automatic payments. It holds nothing: the accounts show what is so. */
export class AutomaticPaymentBloc extends Bloc<AutomaticPaymentEvent, undefined> {
  get initialState() {
    return undefined;
  }

  /**
   * As `change` is async, whatever its steps throw, the building of the request included, arrives
   * in this catch and is yielded as a `Failure`.
   */
  async *mapEventToState(event: AutomaticPaymentEvent) {
    yield await change(signedInCustomer().ecn, event).catch(error => new Failure(messageOfError(error)));
  }
}

/**
 * The unknown outcome has to be ruled out first, or a lost answer would be reported as a plain
 * refusal. Its answer goes along as the cause. An empty message from the service falls back to the
 * general one.
 */
function failureOf(answer: PaymentMethodResponse, ok: number) {
  if (isOutcomeUnknown(answer)) return new Failure(mayBeChanged, answer);
  return answer.statusCode === ok ? undefined : new Failure(answer.message || generalMessage);
}

/**
 * An edit passes the id of the method being replaced; an enrolment has none and leaves it
 * undefined.
 */
const requestOf = async (method: TypedMethod, id?: string): Promise<MethodRequest> =>
  'cardNumber' in method ? cardRequest(method, { id }) : new BankPaymentMethodAddRequest({ ...method, id });

async function change(ecn: string | undefined, event: AutomaticPaymentEvent): Promise<Failure | undefined> {
  if (event instanceof StartAutomaticPayment) return enroll(ecn, event);

  // The three events that get this far each carry a single account.
  const { accountNumber, payPlan } = event.account;
  if (event instanceof EditAutomaticPayment) {
    const request = await requestOf(event.method, payPlan.paymentMethod?.id);
    const answer = await BillingProvider.editAutomaticPayment({ ecn, accountNumber }, request);
    // Only bank accounts count towards the limit on attempts; cards pass by it.
    if (request.type === 'EFT') countBankAnswer(ecn, answer);
    return failureOf(answer, 200);
  }
  if (event instanceof StopAutomaticPayment) {
    const answer = await BillingProvider.suspendAutomaticPayment({ ecn, accountNumber });
    // The fixed message replaces whatever the service said, while the status still decides, so a
    // lost answer is recognised as such.
    return failureOf(answer.copyWith({ message: 'Payment cannot be suspended' }), 200);
  }
  return failureOf(await BillingProvider.removeAutomaticPayment({ ecn, accountNumber }), 204);
}

/** All accounts at once; those that succeed stay enrolled, and the whole counts as one attempt at the bank. */
async function enroll(ecn: string | undefined, { accounts, method }: StartAutomaticPayment) {
  const request = await requestOf(method);
  // Promise.all keeps the order, so the answer at an index belongs to the account at the same
  // index. The steps below rely on that.
  const answers = await Promise.all(
    accounts.map(({ accountNumber }) => BillingProvider.saveAutomaticPayment({ ecn, accountNumber }, request)),
  );
  // The list is read again only if an answer was lost or was a conflict; otherwise the status
  // codes settle everything.
  const paidWithIt = answers.some(mayBeEnrolled) ? await accountsPaidWith(ecn, request) : [];
  // Answers of 200, 400 and 200 give enrolled, refused and enrolled. A lost answer becomes
  // enrolled if the fresh list shows the account paid with this method, and unconfirmed if not.
  const standings = answers.map((answer, index): Standing => {
    if (answer.statusCode === 200 || paidWithIt.includes(accounts[index].accountNumber)) return 'enrolled';
    return isOutcomeUnknown(answer) ? 'unconfirmed' : 'refused';
  });

  const isDone = standings.every(standing => standing === 'enrolled');
  const refusal = answers.findLast((_, index) => standings[index] === 'refused');
  // One call for the whole enrolment, however many accounts it has. If accounts are merely
  // unconfirmed there is no refusal, and the spread yields an object without a status code.
  if (request.type === 'EFT') countBankAnswer(ecn, isDone ? { statusCode: 200 } : { ...refusal });
  if (isDone) return undefined;
  const message = refusal ? refusal.message || generalMessage : '';
  return new Failure(message, new IncompleteEnrolment(new Map(accounts.map((one, index) => [one, standings[index]]))));
}

/** A conflict is what a second try gets when the first went through. */
const mayBeEnrolled = (answer: PaymentMethodResponse) => isOutcomeUnknown(answer) || answer.statusCode === 409;

async function accountsPaidWith(ecn: string | undefined, request: MethodRequest) {
  // If the list cannot be read, no account is found to be paid with the method, and an unknown
  // outcome stays unconfirmed.
  const list = await BillingProvider.retrieveBillingAccounts(ecn).catch(() => undefined);
  return (list?.billingAccounts ?? [])
    .filter(({ payPlan }) => payPlan.hasAutoPay && payPlan.paymentMethod && request.describes(payPlan.paymentMethod))
    .map(({ accountNumber }) => accountNumber);
}
