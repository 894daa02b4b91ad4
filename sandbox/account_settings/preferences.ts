/*
 * Builds and keeps the communication preferences of each customer. The first request for a
 * customer makes a sample record from their contact data, policies and billing accounts; later
 * requests get the same objects back. The record nests the preferences under marketing, insurance
 * and financial headings, while `all` lists the same objects flat. An edit made through the list
 * therefore shows in the record.
 */
import { sampleLedger } from '../billing/samples';
import { dashed } from '../calls/answered_customer';
import type { Customer } from '../state/records';

export interface ContactPoint {
  type: string;
  address?: string;
  number?: string;
  displayNumber?: string;
}

export interface Preference {
  /** No two of a customer's are alike: an update names no account. */
  id: string;
  type: string;
  category: string;
  name: string;
  description?: string;
  elected: boolean;
  modifiable: boolean;
  contactPoint: ContactPoint;
}

/** Who has retirement and investment accounts with paperless documents, by customer number. */
const investments: Record<string, string[]> = {
  40933107: ['348-20415', 'IR-4402718'],
  41506632: ['348-10964', 'IR-7731052'],
};

/** The record of a customer who has not chosen anything yet, and every preference in it. */
function samplePreferences(customer: Customer) {
  const { ecn, email, phone, policies } = customer;
  const all: Preference[] = [];
  // Shared by the preferences made with it, so a change to this object in place moves them
  // together.
  const byEmail = { type: 'email_address', address: email };
  const byText = { type: 'phone_number', number: phone, displayNumber: phone && dashed(phone) };

  // Adds each new preference to `all`, whose length also supplies the next id: the first of
  // customer 40933107 is `40933107-1`. `more` is spread last and so overrides the defaults.
  function preference(name: string, contactPoint: ContactPoint, more: Partial<Preference> = {}) {
    const id = `${ecn}-${all.length + 1}`;
    const made = {
      id,
      type: 'COMMUNICATION',
      category: 'SERVICING',
      name,
      elected: false,
      modifiable: true,
      contactPoint,
      ...more,
    };
    all.push(made);
    return made;
  }
  const newsletter = (name: string, description: string, elected = false) =>
    preference(name, byEmail, { category: 'MARKETING', description, elected });
  const agreement = (agreementNumber: string, productType: string, preferences: Preference[]) => ({
    agreementNumber,
    productType,
    lineOfBusiness: productType,
    businessOrgUnit: 'VOSTRELL',
    preferences,
  });

  // A function, so that nothing is made for customers who have a retirement plan only. Otherwise
  // their list would hold preferences that the record does not show.
  const insurance = () => ({
    billingAgreements: sampleLedger(customer)
      .accounts.slice(0, 2)
      .map(({ accountNumber }, index) =>
        agreement(accountNumber, 'Billing', [
          preference('Individual Paperless Bill', byEmail),
          preference('Confirm Pay Not Made Via Net', byEmail),
          preference('Payment Notifications Text', byText),
          preference('Payment Reminder Text', byText),
          ...(index === 0 ? [preference('Payment Reminder', byEmail)] : []),
        ]),
      ),
    autoAgreements: policies.agreements
      .filter(({ number }) => number.startsWith('AU-'))
      .slice(0, 1)
      .map(({ number }) => agreement(number, 'Auto', [preference('ID Card Notification', byText)])),
    eNotifyPreference: preference('eNotify Non-Policy Jacket Docs', byEmail),
    ineligibleAgreementNumbers: [12345, 'A-77'],
  });

  // The order of these properties decides the ids. Marketing takes 1 to 3, then come insurance,
  // financial and the delivery agreement; for a customer with neither insurance nor investments
  // the last one gets 4.
  const record = {
    marketing: [
      newsletter('Products and discounts', 'New coverages, and ways to save on those you have.', true),
      newsletter('Tips and advice', 'How to keep your home, your car and your family safe.'),
      newsletter('Events', 'What Vostrell and your agent host near you.'),
    ],
    insurance: policies.isRetirementPlanOnly ? undefined : insurance(),
    financial: investments[ecn] && {
      eligibleAgreements: investments[ecn].map(number =>
        agreement(number, 'Retirement', [preference('Individual eDelivery', byEmail)]),
      ),
      ineligibleAgreementNumbers: ['AN-1180352'],
    },
    eddaPreference: preference('Electronic Document Delivery Agreement', byEmail),
  };
  return { record, all };
}

/** Every customer's communication preferences. */
export class Preferences {
  /**
   * Keyed by the customer object itself, not by its number, so a copy of a customer would start
   * with fresh samples.
   */
  private readonly kept = new Map<Customer, ReturnType<typeof samplePreferences>>();

  of(customer: Customer) {
    if (!this.kept.has(customer)) this.kept.set(customer, samplePreferences(customer));
    return this.kept.get(customer)!;
  }
}
