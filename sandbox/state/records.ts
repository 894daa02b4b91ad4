/** What the insurer has on record. Policies, bills and payments stand here as the calls answer them. */

type Json = Record<string, unknown>;

/** Whoever is insured, with or without an online account. */
export interface Customer {
  /** The customer number. */
  ecn: string;
  firstName?: string;
  lastName?: string;
  organization?: { name: string; taxId: string };
  address: Address;
  /** MM/DD/YYYY. */
  dateOfBirth?: string;
  gender?: string;
  maritalStatus?: string;
  email?: string;
  /** Ten digits. */
  phone?: string;
  account?: Account;
  /** Can open an account on the website only. */
  nonInstant?: boolean;
  policies: Policies;
  /** The policy list of this customer fails. */
  policiesFail?: boolean;
  billingAccounts: BillingAccount[];
  paymentMethods: PaymentMethod[];
}

export interface Address {
  houseNumber: string;
  street: string;
  city: string;
  state: string;
  zipCode: string;
}

/** How the customer signs in. */
export interface Account {
  guid: string;
  userName: string;
  password: string;
  /** "CSRRESET" has to change the password; "PROXY" was opened by somebody else and isn't taken over yet. */
  status: 'ACTIVATED' | 'CSRRESET' | 'PROXY';
  pin?: string;
  /** The version of the electronic service agreement that was accepted. */
  esaVersion?: string;
}

export interface Policies {
  userType: 'personal' | 'combo' | 'commercial';
  isRetirementPlanOnly: boolean;
  agents: Json[];
  agreements: Policy[];
  idCards: Json[];
}

export interface Policy extends Json {
  number: string;
  lineOfBusiness: string;
  displayTitle: string;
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
  billingMethodType: 'Direct Bill' | 'Recurring EFT' | 'Recurring Bankcard';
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
