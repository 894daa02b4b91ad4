/** Bills, payments and payment methods, as the calls answer them. */

type Json = Record<string, unknown>;

/** What billing has on record of one customer. */
export interface Ledger {
  accounts: BillingAccount[];
  paymentMethods: PaymentMethod[];
  /** The list of accounts fails. */
  isDown?: boolean;
}

export interface BillingAccount {
  accountNumber: string;
  ecn: string;
  type: 'PERSONAL' | 'SAP' | 'VADUVEVOZ';
  thirdParty: boolean;
  payPlan: PayPlan;
  currentBill?: Bill;
  futureBills: Bill[];
  relatedPolicies: Json[];
  /** The history, answered by a call of its own; so are the documents. */
  payments: Payment[];
  documents: Document[];
}

export interface PayPlan {
  billingMethodType: 'Direct Billed' | 'Payroll Deduction' | 'Recurring EFT' | 'Recurring Bankcard';
  billingAccountNumber: string;
  planFrequency: 'Annually' | 'Quarterly' | 'Monthly';
  paymentMethod?: PaymentMethod;
  /** The next automatic payment is stopped. */
  suspended: boolean;
  effective: boolean;
}

export interface Bill extends Json {
  type: 'prior' | 'current' | 'future';
  /** MM/DD/YYYY, as are all days of a bill. */
  dueDate: string;
  minimumDue: number;
  remainingMinimumDue: number;
  remainingBalance: number;
  amountPaid: number;
  minPayAmount?: number;
  maxPayAmount?: number;
  canPay: boolean;
  paid: boolean;
  billingEvents: Json[];
  scheduledPayments: Payment[];
}

export interface Payment {
  id: string;
  type: string;
  status: string;
  amount: number;
  /** MM/DD/YYYY. */
  paymentDate: string;
  paymentMethod: Partial<PaymentMethod>;
}

export interface PaymentMethod extends Json {
  id: string;
  type: 'CARD' | 'EFT';
  description: string;
  preferred: boolean;
}

/** A paper in the archive. */
export interface Document {
  documentId: string;
  documentType: string;
  reportName: string;
  /** MM/DD/YYYY. */
  effectiveDate: string;
  policyNumber: string;
  minimumDue: string;
  /** Listed, but missing from the archive. */
  lost?: boolean;
}
