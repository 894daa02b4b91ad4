import { randomUUID } from 'node:crypto';
import { family, Refusal, signedIn } from '../calls/service';
import { ledgerOf } from './ledgers';
import type { PaymentMethod } from './records';

/** The cards and bank accounts that a customer has saved. */
export const paymentMethods = family()
  .get('/customers/:ecn/payment-methods', signedIn, c => c.json(ledgerOf(c).paymentMethods))

  .post('/customers/:ecn/payment-methods', signedIn, c => {
    const { paymentMethods } = ledgerOf(c);
    const added = newMethod(c.var.body);
    paymentMethods.push(added);
    keepOnePreferred(paymentMethods, added);
    return c.json(added);
  })

  .put('/customers/:ecn/payment-methods/:id', signedIn, c => {
    const { paymentMethods } = ledgerOf(c);
    const held = paymentMethods[indexOf(paymentMethods, c.req.param('id'))];
    Object.assign(held, changed(held, c.var.body));
    keepOnePreferred(paymentMethods, held);
    return c.json(held);
  })

  .delete('/customers/:ecn/payment-methods/:id', signedIn, c => {
    const { paymentMethods } = ledgerOf(c);
    paymentMethods.splice(indexOf(paymentMethods, c.req.param('id')), 1);
    keepOnePreferred(paymentMethods);
    return c.body(null, 204);
  });

function indexOf(methods: PaymentMethod[], id: string): number {
  const index = methods.findIndex(method => method.id === id);
  if (index < 0) throw new Refusal(404, 'There is no such payment method.');
  return index;
}

/** The one that asks for it, else the one that was, else the first. */
function keepOnePreferred(methods: PaymentMethod[], asking?: PaymentMethod) {
  const preferred = asking?.preferred ? asking : (methods.find(method => method.preferred) ?? methods[0]);
  for (const method of methods) method.preferred = method === preferred;
}

/** What the bank network says to these routing numbers. */
const declines: Record<string, string> = {
  '000000001': 'DECISION-DENIED:Your bank could not confirm this account.',
  '000000002': 'CALL-FAILED:We could not reach your bank.',
  '000000003': 'TOO-MANY-REQUESTS:Your bank is busy at the moment.',
};

/** A card comes as what the payment-card gateway made of it, never with its number. */
export function newMethod(body: any): PaymentMethod {
  if (body.type === 'CARD' && !(body.cardNumberEncrypted && body.profileId)) {
    throw new Refusal(400, 'Credit card number is invalid', 'The card has no encrypted number or no profile.');
  }
  if (body.type === 'EFT' && !(body.bankRoutingNumber && body.bankAccountNumber)) {
    throw new Refusal(400, 'A bank account needs its routing number and its account number.');
  }
  const decline = declines[body.bankRoutingNumber];
  if (decline) throw new Refusal(400, decline);
  // The id names the billing systems that know the method.
  return changed({ id: `QELT-SAP-${randomUUID()}`, preferred: false }, body);
}

const kept = [
  'type',
  'preferred',
  'payer',
  'brand',
  'cardNumberLastFour',
  'expirationDate',
  'bankRoutingNumber',
  'bankAccountType',
] as const;

/** What a request leaves out stays as it was. */
function changed(held: Partial<PaymentMethod>, body: any): PaymentMethod {
  const given = Object.fromEntries(kept.map(key => [key, body[key] ?? held[key]]));
  const method = { ...held, ...given, ...hidden(body.bankAccountNumber) } as PaymentMethod;
  const { type, brand, cardNumberLastFour, bankAccountNumberMasked } = method;
  const description = type === 'CARD' ? `${brand} ${cardNumberLastFour}` : `Bank account ${bankAccountNumberMasked}`;
  return { ...method, description };
}

const encrypted = 'ENC-';

/** An unchanged account number comes back in its encrypted form, which keeps the last digits readable. */
function hidden(accountNumber?: string) {
  if (!accountNumber) return {};
  const end = accountNumber.slice(-4);
  return {
    bankAccountNumberMasked: `XXXXX${end}`,
    bankAccountNumberEncrypted: accountNumber.startsWith(encrypted) ? accountNumber : encrypted + randomUUID() + end,
  };
}
