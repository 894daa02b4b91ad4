import { Bloc, Failure, type Loadable } from '../../../base/bloc';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { BillingProvider } from '../../services/billing/billing_provider';
import type { Payer } from '../../services/billing/payer';
import { type PaymentMethod, PaymentMethodResponse } from '../../services/billing/payment_method';
import { BankPaymentMethodAddRequest, PaymentMethodCardRequest } from '../../services/billing/payment_method_requests';
import { isOutcomeUnknown, lostAnswer, messageOfError } from '../../services/client/exceptions';
import { signedInCustomer } from '../../services/signed_in_customer';
import { generalMessage } from '../../settings';
import { type TypedBankAccount, countBankAnswer } from '../enter_method/bank_submission';
import { type TypedCard, cardRequest, parseExpiryMonthYear } from '../enter_method/card_request';

export class RetrievePaymentMethods {
  readonly kind = 'RetrievePaymentMethods';
}
export class AddCard {
  constructor(
    readonly card: TypedCard,
    readonly preferred: boolean,
    readonly savedBefore: readonly PaymentMethod[],
  ) {}
}
export class AddBankAccount {
  constructor(
    readonly account: TypedBankAccount,
    readonly preferred: boolean,
    readonly savedBefore: readonly PaymentMethod[],
  ) {}
}
export class EditCard {
  constructor(
    readonly card: PaymentMethod,
    readonly changes: { payer: Payer; preferred: boolean; expirationDate: string },
  ) {}
}
export class EditBankAccount {
  constructor(
    readonly account: PaymentMethod,
    readonly changes: { payer: Payer; preferred: boolean },
  ) {}
}
export class RemovePaymentMethod {
  constructor(readonly paymentMethod: PaymentMethod) {}
}
type AddEvent = AddCard | AddBankAccount;
type EditEvent = EditCard | EditBankAccount;
export type SaveEvent = AddEvent | EditEvent;
type PaymentMethodEvent = RetrievePaymentMethods | SaveEvent | RemovePaymentMethod;

/** The list is absent while it loads, and after a change, also after one whose answer was lost. */
interface PaymentMethodState extends Loadable<readonly PaymentMethod[]> {
  /** The method that was added or edited just now. */
  saved?: PaymentMethod;
}

const mayBeChanged = mayHaveGoneThrough('your change', 'Please check your saved payment methods before you try again.');

/** The customer's saved cards and bank accounts. The page that loads them hands them on to those that change them. */
export class PaymentMethodBloc extends Bloc<PaymentMethodEvent, PaymentMethodState> {
  /** The list before a new method whose answer was lost: the service may hold that one already. */
  private savedBeforeDoubt?: readonly PaymentMethod[];

  get initialState(): PaymentMethodState {
    return {};
  }

  async *mapEventToState(event: PaymentMethodEvent): AsyncGenerator<PaymentMethodState | Failure> {
    const { ecn } = signedInCustomer();
    if (event instanceof RetrievePaymentMethods) yield* this.retrieve(ecn);
    else yield* this.change(ecn, event);
  }

  private async *retrieve(ecn: string | undefined) {
    const { saved } = this.state;
    yield { saved };
    const response = await this.orReport(BillingProvider.retrievePaymentMethods(ecn));
    yield response?.statusCode === 200
      ? { data: sortedMethods(including(saved, response.methods)) }
      : { saved, hasFailed: true };
  }

  private async *change(ecn: string | undefined, event: SaveEvent | RemovePaymentMethod) {
    try {
      if (event instanceof AddCard || event instanceof AddBankAccount) {
        const answer = await add(ecn, event, this.savedBeforeDoubt);
        if (event instanceof AddBankAccount) countBankAnswer(ecn, answer);
        if (isOutcomeUnknown(answer)) {
          this.savedBeforeDoubt ??= event.savedBefore;
          yield {};
        }
        yield outcomeOf(answer);
      } else {
        const answer = await (event instanceof RemovePaymentMethod
          ? BillingProvider.deletePaymentMethod({ ecn, id: event.paymentMethod.id })
          : edit(ecn, event));
        if (isOutcomeUnknown(answer)) yield {};
        yield outcomeOf(answer);
      }
    } catch (error) {
      yield new Failure(messageOfError(error));
    }
  }
}

function outcomeOf(answer: PaymentMethodResponse) {
  if (isOutcomeUnknown(answer)) return new Failure(mayBeChanged, answer);
  const { statusCode, message, method } = answer;
  return statusCode === 200 || statusCode === 204 ? { saved: method } : new Failure(message || generalMessage);
}

/**
 * After a lost answer the list tells: a method like this one that was not there before is the new one, and gets what
 * was entered this time. Until the list can be read, nothing is sent again.
 */
async function add(ecn: string | undefined, event: AddEvent, savedBeforeDoubt?: readonly PaymentMethod[]) {
  const savedBefore = savedBeforeDoubt ?? event.savedBefore;
  const arrived = savedBeforeDoubt ? await methodsSince(ecn, savedBefore) : [];
  if (!arrived) return PaymentMethodResponse.fromException(lostAnswer());

  const { preferred } = event;
  const request =
    event instanceof AddCard
      ? await cardRequest(event.card, { preferred })
      : new BankPaymentMethodAddRequest({ ...event.account, preferred });
  // One number can stand for a checking and a savings account.
  const kind = event instanceof AddBankAccount ? event.account.bankAccountType : undefined;
  const isNewOne = (one: PaymentMethod) => request.describes(one) && (!kind || one.extractPaymentMethodType === kind);
  const known = arrived.find(isNewOne);
  if (known) return edit(ecn, asEdit(event, known));

  const answer = await BillingProvider.savePaymentMethod(ecn, request);
  if (!isOutcomeUnknown(answer)) return answer;
  const method = (await methodsSince(ecn, savedBefore))?.find(isNewOne);
  return method ? new PaymentMethodResponse({ statusCode: 200, method }) : answer;
}

function asEdit(event: AddEvent, known: PaymentMethod): EditEvent {
  const { preferred } = event;
  if (event instanceof AddBankAccount) return new EditBankAccount(known, { payer: event.account.payer, preferred });
  const { payer, expirationDate } = event.card;
  return new EditCard(known, { payer, expirationDate, preferred });
}

/** Absent when the list cannot be read. */
async function methodsSince(ecn: string | undefined, savedBefore: readonly PaymentMethod[]) {
  const list = await BillingProvider.retrievePaymentMethods(ecn).catch(() => undefined);
  if (list?.statusCode !== 200) return undefined;
  return (list.methods ?? []).filter(one => !savedBefore.some(({ id }) => id === one.id));
}

function edit(ecn: string | undefined, event: EditEvent) {
  if (event instanceof EditCard) {
    const { id, brand } = event.card;
    const { expirationDate } = parseExpiryMonthYear(event.changes.expirationDate);
    const request = new PaymentMethodCardRequest({ ...event.changes, brand, expirationDate });
    return BillingProvider.updatePaymentMethod({ ecn, id }, request);
  }
  const { id, bankRoutingNumber, bankAccountNumberEncrypted: bankAccountNumber, bankAccountType } = event.account;
  const request = new BankPaymentMethodAddRequest({
    ...event.changes,
    id,
    bankRoutingNumber,
    bankAccountNumber,
    bankAccountType,
  });
  return BillingProvider.updatePaymentMethod({ ecn, id }, request);
}

/** The service's list may lag behind what was just saved. */
const including = (saved: PaymentMethod | undefined, methods: readonly PaymentMethod[] = []) =>
  saved?.id && !methods.some(({ id }) => id === saved.id) ? [...methods, saved] : methods;

const compare = (a = '', b = '') => Number(a > b) - Number(a < b);

/** The preferred one first, then cards before bank accounts, each from the highest id down. */
export const sortedMethods = (methods: readonly PaymentMethod[]) =>
  [...methods].sort(
    (a, b) => Number(b.preferred) - Number(a.preferred) || compare(a.type, b.type) || compare(b.id, a.id),
  );
