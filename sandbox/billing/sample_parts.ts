/*
 * Makes the parts that sample ledgers are put together from: payment methods, bills and their
 * events, payments, documents and whole accounts. Days are counted from today, so the samples keep
 * their distance to it whenever they are made. Bills, documents and accounts start from defaults,
 * and what the caller passes is spread last to override them. `statementsOf` and `accountsOf`
 * first take what their results share, and return a function that makes one paper or account at a
 * time.
 */
import { inDays, inMonths, slashed } from '../data/days';
import type { Customer, Policy } from '../state/records';
import type { Bill, BillingAccount, Document, Payment, PaymentMethod, PayPlan } from './records';

/**
 * Copies the name and address at the time of the call; a customer's later change does not reach a
 * method already made. The house number and street are joined into one line.
 */
const payerOf = ({ firstName, lastName, address }: Customer) => ({
  firstName,
  middleName: 'Louise',
  lastName,
  addressLine1: `${address.houseNumber} ${address.street}`,
  city: address.city,
  state: address.state,
  postalCode: address.zipCode,
});

/** The id names the billing systems that know the method: "QELT" for personal accounts, "SAP" for those of its type. */
export const card = (
  holder: Customer,
  { id = 'QELT-SAP-5100371', brand = 'Visa', lastFour = '4418', preferred = true } = {},
): PaymentMethod => ({
  id,
  type: 'CARD',
  description: `${brand} ${lastFour}`,
  preferred,
  brand,
  cardNumberLastFour: lastFour,
  expirationDate: `08/${inMonths(30).getFullYear()}`,
  payer: payerOf(holder),
});

/**
 * The default id lacks `SAP`, so unlike the default card this method cannot pay an account of that
 * type. The description, the masked number and the encrypted one are fixed and end in the same
 * digits, so two accounts made here differ only in what is passed and in their payer.
 */
export const bankAccount = (
  holder: Customer,
  { id = 'QELT-5100372', bankAccountType = 'CHECKING' } = {},
): PaymentMethod => ({
  id,
  type: 'EFT',
  description: 'Bank account XXXXX6789',
  preferred: false,
  bankName: 'Prairie State Bank',
  bankRoutingNumber: '071199993',
  bankAccountType,
  bankAccountNumberMasked: 'XXXXX6789',
  bankAccountNumberEncrypted: 'ENC-0b6e2a51-6789',
  payer: payerOf(holder),
});

/**
 * The amounts are required because `bill` has no defaults for them. `dueIn` counts days from today
 * and is negative for a bill already past its due date. An account made without any of this has no
 * current bill, and payments on it are refused.
 */
interface Due extends Partial<Bill> {
  dueIn: number;
  minimumDue: number;
  remainingBalance: number;
}

/**
 * With `dueIn: 5` the last day to pay is 15 days from today. Nothing is paid at first, so the
 * remaining minimum equals the whole one; a partly paid bill has to pass its own
 * `remainingMinimumDue` and `amountPaid`. The count of events is taken from those passed in, so
 * the two agree unless the caller sets the count as well.
 */
export const bill = ({ dueIn, ...more }: Due): Bill => ({
  type: 'current',
  dueDate: slashed(inDays(dueIn)),
  lastDayToPay: slashed(inDays(dueIn + 10)),
  remainingMinimumDue: more.minimumDue,
  amountPaid: 0,
  canPay: true,
  canSchedulePayment: true,
  schedulePaymentMaximumDateAllowed: slashed(inDays(dueIn + 10)),
  hasFees: false,
  late: false,
  paid: false,
  pendingPayment: false,
  impactingEventsCount: more.billingEvents?.length ?? 0,
  billingEvents: [],
  scheduledPayments: [],
  messages: {},
  ...more,
});

/**
 * `daysAgo` is positive for the past: 3 means three days before today. Each key of the changes
 * becomes an entry of its own, so `{ Auto: ['New car'] }` gives one detail with the product
 * `Auto`.
 */
export const event = (daysAgo: number, message: string, changesByProduct: Record<string, string[]>) => ({
  date: slashed(inDays(-daysAgo)),
  message,
  billingEventDetails: Object.entries(changesByProduct).map(([product, changes]) => ({ product, changes })),
});

/** One of a later day is scheduled. */
export const payment = (paymentMethod: PaymentMethod, { day, amount }: { day: number; amount: number }): Payment => ({
  id: String(7_730_000 + day),
  type: 'Installment',
  status: day > 0 ? 'Scheduled' : 'Processed',
  amount,
  paymentDate: slashed(inDays(day)),
  paymentMethod,
});

/** Makes the papers of one policy. */
export const statementsOf =
  (paper: Pick<Document, 'policyNumber' | 'minimumDue'>) =>
  (documentId: string, daysAgo: number, more: Partial<Document> = {}): Document => ({
    documentId,
    documentType: 'Bill',
    reportName: 'Billing statement',
    effectiveDate: slashed(inDays(-daysAgo)),
    ...paper,
    ...more,
  });

/** Billing has names of its own for some lines of business. */
const labels: Record<string, string> = {
  Homeowners: 'Homeowner',
  Umbrella: 'PersonalUmbrella',
  Motorcycle: 'ZipGlow',
  RV: 'RecreationalVehicle',
};

/**
 * Names the vehicles where the policy has a list of them, else gives its description as the only
 * product. A title without a label of its own is shown as it is, while `Homeowners` becomes
 * `Homeowner`.
 */
const related = ({ number, lineOfBusiness, displayTitle, description, vehicleList }: Policy, policyStatus: string) => ({
  policyNumber: number,
  displayPolicyNumber: number,
  policyType: lineOfBusiness,
  policyLabel: labels[displayTitle] ?? displayTitle,
  policyStatus,
  products: Array.isArray(vehicleList) ? vehicleList.map(({ displayName }) => displayName) : [description],
  termEffectiveDate: slashed(inMonths(-3)),
});

/**
 * The plan is partial here, so a caller names just the fields that differ and the defaults fill in
 * the rest. `policyStatus` belongs to the related policies and not to the account, so it is taken
 * out before the remainder is spread over the account.
 */
type More = Omit<Partial<BillingAccount>, 'payPlan'> & { payPlan?: Partial<PayPlan>; policyStatus?: string };

/** Makes the accounts of one customer, each for the policies with these numbers. */
export const accountsOf =
  ({ ecn, policies }: Customer) =>
  (
    accountNumber: string,
    billed: string[],
    due?: Due,
    { policyStatus = 'In Force', payPlan, ...more }: More = {},
  ): BillingAccount => ({
    accountNumber,
    ecn,
    type: 'PERSONAL',
    thirdParty: false,
    payPlan: {
      billingMethodType: 'Direct Billed',
      billingAccountNumber: accountNumber,
      planFrequency: 'Monthly',
      suspended: false,
      effective: false,
      ...payPlan,
    },
    currentBill: due && bill(due),
    futureBills: [],
    relatedPolicies: policies.agreements
      .filter(({ number }) => billed.includes(number))
      .map(policy => related(policy, policyStatus)),
    payments: [],
    documents: [],
    ...more,
  });
