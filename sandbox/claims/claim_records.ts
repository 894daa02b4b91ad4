import type { Customer, Policy } from '../state/records';
import { claimsOnRecord } from './samples';

type Json = Record<string, any>;

/** A claim as the calls answer it. */
export interface Claim extends Json {
  claimNumber: string;
  type: string;
  policyNumber: string;
  /** "draft" when it is opened, then what the app sent last: "SAVE" or "SUBMIT". */
  status: string;
}

/** Whose claim it is. */
export interface Insured {
  customer: Customer;
  policy: Policy;
}

/** What sets the claims of one type apart. */
export interface ClaimKind {
  /** What a new claim has beside what all have. */
  opened?(insured: Insured): Json;
  /** What the service adds to a claim that is saved or submitted, or changes in it. */
  updated(claim: Claim, insured: Insured): Json;
}

export class ClaimRecords {
  private readonly byCustomer = claimsOnRecord();
  private lastNumber = 100;

  of(ecn: string): Claim[] {
    return (this.byCustomer[ecn] ??= []);
  }

  find(ecn: string, claimNumber: string): Claim | undefined {
    return this.of(ecn).find(claim => claim.claimNumber === claimNumber);
  }

  /** A0000101 for the first auto claim. */
  newNumber(type: string): string {
    return type[0] + String(++this.lastNumber).padStart(7, '0');
  }

  /** Adds the claim, or replaces the one of its number. */
  store(ecn: string, claim: Claim): Claim {
    this.byCustomer[ecn] = [...this.of(ecn).filter(({ claimNumber }) => claimNumber !== claim.claimNumber), claim];
    return claim;
  }
}
