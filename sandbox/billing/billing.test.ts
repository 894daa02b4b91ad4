/** @jest-environment node */
import { BillingProvider } from '../../vostrell_mobile/services/billing/billing_provider';
import {
  BankPaymentMethodAddRequest,
  PaymentMethodCardRequest,
} from '../../vostrell_mobile/services/billing/payment_method_requests';
import { signIn } from '../../vostrell_mobile/services/test_sandbox';
import { inDays, slashed } from '../data/days';

const account = { ecn: '40718825', accountNumber: '8801447190' };
const { ecn } = account;

beforeEach(() => signIn());

/**
 * Fetches the accounts anew each time, so it tells how the first account's bill stands after the
 * calls before it.
 */
const bill = async () => (await BillingProvider.retrieveBillingAccounts(ecn)).billingAccounts![0].currentBill;
const methods = async () => (await BillingProvider.retrievePaymentMethods(ecn)).methods!;
/**
 * Pays today, so the payment is settled at once and not scheduled.
 */
const pay = (amount: string) =>
  BillingProvider.makePayment({ ...account, amount, paymentDate: slashed(inDays(0)), paymentMethodId: 'QELT-5100372' });

test('payments lower what is due, and the bill is paid once its minimum is met', async () => {
  await pay('42.35');
  // The bill starts with 142.35 due and a balance of 854.10; paying 42.35 lowers both.
  expect(await bill()).toMatchObject({ remainingMinimumDue: 100, remainingBalance: 811.75, paid: false });
  await pay('100');
  expect(await bill()).toMatchObject({ remainingMinimumDue: 0, paid: true });
  // The two payments made here join two from the samples.
  expect((await BillingProvider.getPaymentHistory(account)).paymentHistoryList).toHaveLength(4);
});

test('a refused payment and a declined bank account change nothing', async () => {
  const before = [await bill(), await methods()];
  // 4.22 is an amount that is refused with 422 before the bill is touched.
  expect((await pay('4.22')).statusCode).toBe(422);
  const declined = new BankPaymentMethodAddRequest({ bankRoutingNumber: '000000003', bankAccountNumber: '1234' });
  expect((await BillingProvider.savePaymentMethod(ecn, declined)).message).toMatch(/^TOO-MANY-REQUESTS:/);
  // The automatic payment builds its method the same way as a saved one, so the bank's refusal
  // comes back as a 400 here too.
  expect((await BillingProvider.saveAutomaticPayment(account, declined)).statusCode).toBe(400);
  expect([await bill(), await methods()]).toEqual(before);
});

test('a method that is not linked to the account pays nothing', async () => {
  const other = { ecn, accountNumber: '8801512038' };
  // The link is checked after the amount, so 60 has to lie within the bill's limits for this
  // refusal to be reached. The id has no `SAP` in it, which the account's type asks for.
  const answer = await BillingProvider.makePayment({ ...other, amount: '60', paymentMethodId: 'QELT-5100372' });
  expect(answer.message).toMatch(/not linked/);
  expect((await BillingProvider.getPaymentHistory(other)).paymentHistoryList).toEqual([]);
});

// The bank account asks to be preferred, which takes the mark from the card. The card's edit then
// sends only a date, so its other fields stay and the mark does not move back.
test('an edit keeps what it leaves out, and one method is the preferred one', async () => {
  const [card, bank] = await methods();
  await BillingProvider.updatePaymentMethod({ ecn, id: bank.id }, new BankPaymentMethodAddRequest({ preferred: true }));
  await BillingProvider.updatePaymentMethod(
    { ecn, id: card.id },
    new PaymentMethodCardRequest({ expirationDate: '01/2040' }),
  );
  expect(await methods()).toEqual([
    card.copyWith({ preferred: false, expirationDate: '01/2040' }),
    bank.copyWith({ preferred: true }),
  ]);
});
