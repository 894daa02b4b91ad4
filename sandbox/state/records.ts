/** What the insurer has on record. Policies stand here as the calls answer them. */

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
  /** What only the policy's own calls answer. */
  details?: unknown;
}
