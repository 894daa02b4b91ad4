/*
 * Builds the payment methods and billing accounts of one sample customer, with dates counted from
 * today. Small makers fill in the usual values of a bill, a document or an account, and their last
 * argument overrides these, so the final list spells out only what sets each account apart. An
 * account names the policies it bills by number, and the matching ones are looked up among the
 * policies passed in.
 */
import type {
  Bill,
  BillingAccount,
  Customer,
  Document,
  Payment,
  PaymentMethod,
  PayPlan,
  Policy,
} from '../state/records';
import { inDays, inMonths, slashed } from './days';

const payer = {
  firstName: 'Margaret',
  lastName: 'Allen',
  addressLine1: '1824 Larch Street',
  city: 'Springfield',
  state: 'IL',
  postalCode: '62704',
};

/**
 * A function, so each use gets an object of its own and the year is worked out at the call. In
 * March 2027, 30 months ahead is September 2029, which gives 08/2029; the card is thus good for at
 * least two more years on any day.
 */
const card = (): PaymentMethod => ({
  id: '5100371',
  type: 'CARD',
  description: 'Visa 4418',
  preferred: true,
  brand: 'Visa',
  cardNumberLastFour: '4418',
  expirationDate: `08/${inMonths(30).getFullYear()}`,
  payer,
});

const bankAccount = (): PaymentMethod => ({
  id: '5100372',
  type: 'EFT',
  description: 'Bank account XXXXX6789',
  preferred: false,
  bankName: 'Prairie State Bank',
  bankRoutingNumber: '071199993',
  bankAccountType: 'CHECKING',
  bankAccountNumberMasked: 'XXXXX6789',
  bankAccountNumberEncrypted: 'ENC-0b6e2a51-6789',
  payer,
});

/**
 * Starts as a bill on which nothing is paid, so the remaining minimum equals the minimum due. One
 * due in 9 days can be paid until day 19. Fields in more are spread last and replace these, but
 * nothing is recalculated from them.
 */
const bill = (dueInDays: number, minimumDue: number, remainingBalance: number, more: Partial<Bill> = {}): Bill => ({
  type: 'current',
  dueDate: slashed(inDays(dueInDays)),
  lastDayToPay: slashed(inDays(dueInDays + 10)),
  minimumDue,
  remainingMinimumDue: minimumDue,
  remainingBalance,
  amountPaid: 0,
  canPay: true,
  canSchedulePayment: true,
  schedulePaymentMaximumDateAllowed: slashed(inDays(dueInDays + 10)),
  hasFees: false,
  late: false,
  paid: false,
  pendingPayment: false,
  impactingEventsCount: 0,
  billingEvents: [],
  scheduledPayments: [],
  messages: {},
  ...more,
});

const processed = (id: string, inPast: number, amount: number): Payment => ({
  id,
  type: 'Installment',
  status: 'Processed',
  amount,
  paymentDate: slashed(inDays(-inPast)),
  paymentMethod: card(),
});

/** Billing has names of its own for some lines of business. */
const labels: Record<string, string> = {
  Homeowners: 'Homeowner',
  Umbrella: 'PersonalUmbrella',
  Motorcycle: 'ZipGlow',
};

/**
 * The label falls back to the display title where billing has no name of its own. The status comes
 * from the account and is not read from the policy.
 */
const related = ({ number, lineOfBusiness, displayTitle, description }: Policy, policyStatus: string) => ({
  policyNumber: number,
  displayPolicyNumber: number,
  policyType: lineOfBusiness,
  policyLabel: labels[displayTitle] ?? displayTitle,
  policyStatus,
  products: [description],
  termEffectiveDate: slashed(inMonths(-3)),
});

/**
 * Policy and amount default to those of the first account. A statement for another account has to
 * override both.
 */
const statement = (documentId: string, inPast: number, more: Partial<Document> = {}): Document => ({
  documentId,
  documentType: 'BILLING',
  reportName: 'Billing statement',
  effectiveDate: slashed(inDays(-inPast)),
  policyNumber: 'AU-4471902',
  minimumDue: '$142.35',
  ...more,
});

type Billing = Pick<Customer, 'billingAccounts' | 'paymentMethods'>;
/**
 * Lets an account change single fields of its pay plan. policyStatus is no field of the account;
 * it is handed on to the related policies.
 */
type More = Omit<Partial<BillingAccount>, 'payPlan'> & { payPlan?: Partial<PayPlan>; policyStatus?: string };

/** One billing account of each kind, for the policies of Margaret Allen. */
export function everyKindOfBill(ecn: string, policies: Policy[]): Billing {
  // payPlan is taken out of more and merged by itself, because spreading it with the rest would
  // replace the whole default plan by a partial one. A number in billed that matches no policy is
  // skipped without an error, so a mistyped one shows only as a missing related policy.
  const account = (
    accountNumber: string,
    billed: string[],
    currentBill: Bill,
    { policyStatus = 'In Force', payPlan, ...more }: More = {},
  ): BillingAccount => ({
    accountNumber,
    ecn,
    type: 'PERSONAL',
    thirdParty: false,
    payPlan: {
      billingMethodType: 'Direct Bill',
      billingAccountNumber: accountNumber,
      planFrequency: 'Monthly',
      suspended: false,
      effective: false,
      ...payPlan,
    },
    currentBill,
    futureBills: [],
    relatedPolicies: policies
      .filter(({ number }) => billed.includes(number))
      .map(policy => related(policy, policyStatus)),
    payments: [],
    documents: [],
    ...more,
  });

  // The sums are kept in step by hand: 83.50 paid of the 180 due leaves 96.50.
  const partlyPaid: Partial<Bill> = {
    amountPaid: 83.5,
    remainingMinimumDue: 96.5,
    messages: { warning: 'Pay the minimum due to keep this policy.' },
  };
  // The count has to equal the length of billingEvents, as nothing derives it.
  const oneEvent: Partial<Bill> = {
    impactingEventsCount: 1,
    billingEvents: [
      {
        date: slashed(inDays(-20)),
        message: 'Your auto policy changed.',
        billingEventDetails: [{ product: 'Auto', changes: ['2021 Subaru Outback: new deductible for collision'] }],
      },
    ],
  };

  // Amounts agree across the bills of the first account: its balance of 854.10 less the 142.35 due
  // now leaves the 711.75 of the future bill.
  return {
    paymentMethods: [card(), bankAccount()],
    billingAccounts: [
      account('8801447190', ['AU-4471902', 'PT-1190343'], bill(1, 142.35, 854.1, oneEvent), {
        futureBills: [bill(31, 142.35, 711.75, { type: 'future' })],
        payments: [processed('7730418', 29, 142.35), processed('7702956', 60, 138.1)],
        documents: [
          statement('BILL-2291840', 18),
          statement('NOTE-2291841', 18, { documentType: 'NOTICE', reportName: 'Renewal notice' }),
          statement('BILL-2274402', 49),
          statement('BILL-2250117', 80, { reportName: 'Billing statement, lost', lost: true }),
        ],
      }),
      account('8801512038', ['AU-5120386'], bill(12, 60, 480, { minPayAmount: 25, maxPayAmount: 480 }), {
        type: 'SAP',
      }),
      account('8801119034', ['PT-1190342'], bill(9, 38.5, 38.5, { minPayAmount: 38.5, maxPayAmount: 38.5 }), {
        type: 'SAP',
      }),
      account('8801775091', ['LF-7750914'], bill(20, 96, 96), { type: 'VADUVEVOZ' }),
      account('8801220715', ['HO-2207153'], bill(25, 1312.4, 1312.4), { thirdParty: true }),
      account('8801331602', ['MC-3316028'], bill(4, 180, 360, partlyPaid), { policyStatus: 'Warned' }),
      account('8801008347', ['UM-0083471'], bill(6, 31.2, 187.2), {
        payPlan: { billingMethodType: 'Recurring EFT', paymentMethod: bankAccount(), effective: true },
      }),
    ],
  };
}
