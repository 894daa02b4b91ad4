/*
 * Defines sample customers and builds the billing ledger that goes with a customer. sampleLedger
 * looks the customer number up in a table of builder functions and falls back to an empty ledger
 * when the number isn't there. A builder takes the customer as holder, binds helpers such as
 * accountsOf to it, and puts accounts, bills, payments and documents together on each call. The
 * policy numbers in the builders repeat those of the customers' policies, so the two have to be
 * changed together.
 */
import { busyCustomer, busyPolicy } from '../data/busy_week';
import { auto, boat, type Car, fixedLife, homeowners, motorcycle, policyList, rv, umbrella } from '../data/policies';
import type { Shown } from '../data/sample';
import type { Customer } from '../state/records';
import type { Ledger } from './records';
import { accountsOf, bankAccount, bill, card, event, payment, statementsOf } from './sample_parts';

/**
 * This car is in the auto policies of both 47100011 and 47100022, so an edit here changes both
 * customers.
 */
const civic: Car = { year: 2022, make: 'Honda', model: 'Civic', vin: '2HGFE2F59NH104418' };
const sienna: Car = { year: 2018, make: 'Toyota', model: 'Sienna', vin: '5TDYZ3DC4JS920371' };
const vulcan: Car = { year: 2020, make: 'Kawasaki', model: 'Vulcan', vin: 'JKAENEC16LDA20914' };
const minnie: Car = { year: 2016, make: 'Winnebago', model: 'Minnie', vin: '1FDXE4FS8GDC40127' };

/**
 * One object that customer() puts into each record it makes, so changing a field of it in place
 * would show in all of those records.
 */
const address = { houseNumber: '52', street: 'Alder Street', city: 'Peoria', state: 'IL', zipCode: '61602' };

/**
 * Fills in what these customers have in common and derives the user name from the lower-cased
 * first and last name, which also starts the email address. The given values are spread last, but
 * the Pick type lists none of the defaults, so neither side is meant to override the other.
 */
const customer = (values: Pick<Shown, 'firstName' | 'lastName' | 'ecn' | 'shows' | 'policies'>): Shown => {
  const userName = `${values.firstName}${values.lastName}`.toLowerCase();
  return {
    userName,
    email: `${userName}@example.com`,
    phone: '3095550151',
    dateOfBirth: '05/09/1980',
    address,
    ...values,
  };
};

/**
 * The ecn decides which ledger a customer gets: 47100011, 47100022 and 47100044 are keys of
 * ledgersByNumber, while 47100033 is left out of it on purpose of its text, "has no bills", and
 * gets the empty ledger.
 */
export const billingCustomers: Shown[] = [
  customer({
    firstName: 'Paula',
    lastName: 'Bennett',
    ecn: '47100011',
    shows: 'bills in every state, saved payment methods',
    // Each of these eight policy numbers comes back in everyStateOfBill, spread over seven
    // accounts, because the boat policy and the first umbrella policy share one bill.
    policies: holder =>
      policyList([
        auto(holder, 'AU-7104550', [civic, sienna]),
        boat(holder, 'BT-7102281'),
        umbrella(holder, 'UM-7103307'),
        rv(holder, 'RV-7106120', minnie),
        umbrella(holder, 'UM-7108842'),
        homeowners(holder, 'HO-7105519'),
        fixedLife(holder, 'LF-7109063', '$150,000.00', '$7,310.25'),
        motorcycle(holder, 'MC-7107746', vulcan),
      ]),
  }),
  customer({
    firstName: 'Henry',
    lastName: 'Cole',
    ecn: '47100022',
    shows: 'sets up automatic payments for the first time',
    // Matched one to one by the four accounts in nothingAutomatic.
    policies: holder =>
      policyList([
        auto(holder, 'AU-7201001', [civic]),
        homeowners(holder, 'HO-7201002'),
        boat(holder, 'BT-7201003'),
        umbrella(holder, 'UM-7201004'),
      ]),
  }),
  customer({ firstName: 'Nora', lastName: 'Quinn', ecn: '47100033', shows: 'has no bills' }),
  customer({ firstName: 'Victor', lastName: 'Lane', ecn: '47100044', shows: 'the bills cannot be loaded' }),
];

/**
 * A function and not a constant, so that customers without bills don't share the same two arrays.
 */
const empty = (): Ledger => ({ accounts: [], paymentMethods: [] });

/**
 * The builders further down can be named here because function declarations are hoisted; as const
 * arrow functions they would not be initialized yet, and loading the module would throw. A number
 * without an entry yields undefined although the type doesn't say so, which is why sampleLedger
 * needs its fallback.
 */
const ledgersByNumber: Record<string, (holder: Customer) => Ledger> = {
  '40718825': everyKindOfAccount,
  [busyCustomer.ecn]: oneBill,
  '47100011': everyStateOfBill,
  '47100022': nothingAutomatic,
  '47100044': () => ({ ...empty(), isDown: true }),
};

/** A new record each time; most customers have no bills. */
export const sampleLedger = (holder: Customer): Ledger => (ledgersByNumber[holder.ecn] ?? empty)(holder);

/**
 * Varies the kind of account: plain, SAP, VADUVEVOZ, billed to a third party, warned, and paid by
 * a recurring plan. In the second SAP account the least and the greatest payment are both 38.50,
 * so the payment call takes exactly that amount.
 */
function everyKindOfAccount(holder: Customer): Ledger {
  const account = accountsOf(holder);
  // The minimum due is text here and a number in the first account below; keep the two equal. The
  // amounts there also follow from each other: 854.10 less 142.35 leaves the 711.75 of the future
  // bill.
  const statement = statementsOf({ policyNumber: 'AU-4471902', minimumDue: '$142.35' });
  const billingEvents = [
    event(20, 'Your auto policy changed.', { Auto: ['2021 Subaru Outback: new deductible for collision'] }),
  ];
  // Used by the account with the 'Warned' policy, which is paid in part: 180 less 83.50 leaves
  // 96.50 of the minimum due.
  const messages = { warning: 'Pay the minimum due to keep this policy.' };
  return {
    paymentMethods: [card(holder), bankAccount(holder)],
    accounts: [
      account(
        '8801447190',
        ['AU-4471902', 'PT-1190343'],
        { dueIn: 1, minimumDue: 142.35, remainingBalance: 854.1, billingEvents },
        {
          futureBills: [bill({ type: 'future', dueIn: 31, minimumDue: 142.35, remainingBalance: 711.75 })],
          payments: [
            payment(card(holder), { day: -29, amount: 142.35 }),
            payment(card(holder), { day: -60, amount: 138.1 }),
          ],
          documents: [
            statement('BILL-2291840', 18),
            statement('NOTE-2291841', 18, { documentType: 'Notice', reportName: 'Renewal notice' }),
            statement('BILL-2274402', 49),
            statement('BILL-2250117', 80, { reportName: 'Billing statement, lost', lost: true }),
          ],
        },
      ),
      account(
        '8801512038',
        ['AU-5120386'],
        { dueIn: 12, minimumDue: 60, remainingBalance: 480, minPayAmount: 25, maxPayAmount: 480 },
        { type: 'SAP' },
      ),
      account(
        '8801119034',
        ['PT-1190342'],
        { dueIn: 9, minimumDue: 38.5, remainingBalance: 38.5, minPayAmount: 38.5, maxPayAmount: 38.5 },
        { type: 'SAP' },
      ),
      account('8801775091', ['LF-7750914'], { dueIn: 20, minimumDue: 96, remainingBalance: 96 }, { type: 'VADUVEVOZ' }),
      account(
        '8801220715',
        ['HO-2207153'],
        { dueIn: 25, minimumDue: 1312.4, remainingBalance: 1312.4 },
        { thirdParty: true },
      ),
      account(
        '8801331602',
        ['MC-3316028'],
        { dueIn: 4, minimumDue: 180, amountPaid: 83.5, remainingMinimumDue: 96.5, remainingBalance: 360, messages },
        { policyStatus: 'Warned' },
      ),
      account(
        '8801008347',
        ['UM-0083471'],
        { dueIn: 6, minimumDue: 31.2, remainingBalance: 187.2 },
        {
          payPlan: { billingMethodType: 'Recurring EFT', paymentMethod: bankAccount(holder), effective: true },
        },
      ),
    ],
  };
}

/**
 * Varies the state of the bill: open with a history, paid, limited in amount, scheduled, third
 * party, no bill at all (undefined), and late, with a negative dueIn.
 */
function everyStateOfBill(holder: Customer): Ledger {
  const account = accountsOf(holder);
  const statement = statementsOf({ policyNumber: 'AU-7104550', minimumDue: '$45.50' });
  // Kept in a variable because the saved methods, the past payments and the scheduled payment all
  // have to show the same card.
  const visa = card(holder);
  // Pays the RV account automatically but is not among the saved payment methods, so a plan's
  // method can be one that the saved list lacks.
  const savings = bankAccount(holder, { id: 'SAP-5100374', bankAccountType: 'SAVINGS' });
  const changed = event(20, 'Your auto policy changed.', {
    '2018 Toyota Sienna': ['Added to the policy'],
    '2022 Honda Civic': ['New deductible for collision', 'Towing added'],
  });
  // Belongs to the current bill and to the first future bill, whereas the policy change is on the
  // current one only.
  const discounted = event(8, 'You got a discount.', { '2022 Honda Civic': ['Paperless discount'] });
  const messages = { warning: 'Pay the amount past due to keep this policy.' };
  // The first account's balances run down bill by bill: 300 less 45.50 is 254.50, and less 50.90
  // is 203.60. Its payments and documents reach back as far as 800 days, so that old entries occur
  // too.
  return {
    paymentMethods: [
      visa,
      bankAccount(holder),
      card(holder, { id: 'SAP-5100373', brand: 'Mastercard', lastFour: '2073', preferred: false }),
    ],
    accounts: [
      account(
        '8807100451',
        ['AU-7104550'],
        { dueIn: 12, minimumDue: 45.5, remainingBalance: 300, billingEvents: [changed, discounted] },
        {
          futureBills: [
            bill({ type: 'future', dueIn: 42, minimumDue: 50.9, remainingBalance: 254.5, billingEvents: [discounted] }),
            bill({ type: 'future', dueIn: 73, minimumDue: 50.9, remainingBalance: 203.6 }),
          ],
          payments: [-18, -49, -400, -800].map(day => payment(visa, { day, amount: 45.5 })),
          documents: [
            statement('BILL-7100003', 9),
            statement('NOTE-7100002', 40, { documentType: 'Notice', reportName: 'Renewal notice' }),
            statement('BILL-7100001', 800),
          ],
        },
      ),
      account('8807100452', ['BT-7102281', 'UM-7103307'], {
        dueIn: 15,
        minimumDue: 60,
        amountPaid: 60,
        remainingMinimumDue: 0,
        remainingBalance: 300,
        paid: true,
      }),
      account(
        '8807100453',
        ['RV-7106120'],
        { dueIn: 6, minimumDue: 72.25, remainingBalance: 433.5, minPayAmount: 25, maxPayAmount: 433.5 },
        {
          type: 'SAP',
          payPlan: { billingMethodType: 'Recurring EFT', paymentMethod: savings, effective: true },
        },
      ),
      account('8807100454', ['UM-7108842'], {
        dueIn: 10,
        minimumDue: 31.2,
        remainingBalance: 187.2,
        scheduledPayments: [payment(visa, { day: 5, amount: 31.2 })],
      }),
      account(
        '8807100455',
        ['HO-7105519'],
        { dueIn: 25, minimumDue: 1312.4, remainingBalance: 1312.4 },
        { thirdParty: true },
      ),
      account('8807100456', ['LF-7109063'], undefined, { type: 'VADUVEVOZ' }),
      account(
        '8807100457',
        ['MC-7107746'],
        { dueIn: -6, minimumDue: 96.5, remainingBalance: 360, late: true, hasFees: true, messages },
        { policyStatus: 'Warned' },
      ),
    ],
  };
}

/**
 * No account has a payment method in its plan, and none is saved. The last one has a payroll plan
 * without a method; the billing calls go by the method and not by the plan's type.
 */
function nothingAutomatic(holder: Customer): Ledger {
  const account = accountsOf(holder);
  return {
    paymentMethods: [],
    accounts: [
      account('8807201001', ['AU-7201001'], { dueIn: 12, minimumDue: 85, remainingBalance: 510 }),
      account('8807201002', ['HO-7201002'], { dueIn: 14, minimumDue: 1104.2, remainingBalance: 1104.2 }),
      account('8807201003', ['BT-7201003'], { dueIn: 20, minimumDue: 24.75, remainingBalance: 148.5 }),
      account(
        '8807201004',
        ['UM-7201004'],
        { dueIn: 9, minimumDue: 19, remainingBalance: 114 },
        { payPlan: { billingMethodType: 'Payroll Deduction' } },
      ),
    ],
  };
}

/**
 * Takes its policy number from the same data as the customer, so the bill follows when that data
 * changes.
 */
function oneBill(holder: Customer): Ledger {
  const due = { dueIn: 12, minimumDue: 142.5, remainingBalance: 855 };
  return { paymentMethods: [card(holder)], accounts: [accountsOf(holder)('8809000417', [busyPolicy], due)] };
}
