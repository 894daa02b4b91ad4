import { type Field, Model, flag, list, object, or, text } from '../../../base/model';
import { ContactPoint } from '../../services/accounts/contact_point';

/** The names by which the app knows the preferences of an account or a policy. */
export const preferenceNames = {
  paperlessBill: 'Individual Paperless Bill',
  receiptByEmail: 'Confirm Pay Not Made Via Net',
  receiptByText: 'Payment Notifications Text',
  reminderByEmail: 'Payment Reminder',
  reminderByText: 'Payment Reminder Text',
  idCardByText: 'ID Card Notification',
} as const;

/** One choice of the customer; the only part of the record that is written back. */
export class Preference extends Model({
  type: text,
  category: text,
  id: text,
  name: text,
  description: text,
  elected: flag,
  modifiable: flag,
  /** Where it delivers. */
  contactPoint: object(() => ContactPoint),
}) {}

const listOf = <T>(field: Field<T>) => or(list(field), []);

/** An account or a policy with its preferences. */
export class AgreementPreference extends Model({
  agreementNumber: or(text, ''),
  productType: text,
  lineOfBusiness: text,
  businessOrgUnit: text,
  preferences: listOf(object(() => Preference)),
}) {
  preference(kind: keyof typeof preferenceNames): Preference | undefined {
    return this.preferences.find(({ name }) => name === preferenceNames[kind]);
  }

  /** What governs the documents of a retirement or investment account. */
  get documents(): Preference | undefined {
    return this.preferences[0];
  }
}

const agreements = listOf(object(() => AgreementPreference));

/** Those that cannot take electronic delivery. The service writes some as numbers. */
const ineligibleAgreementNumbers = listOf<string | undefined>({
  ...text,
  read: (value, json) => (typeof value === 'number' ? String(value) : text.read(value, json)),
});

class InsurancePreference extends Model({
  ineligibleAgreementNumbers,
  billingAgreements: agreements,
  autoAgreements: agreements,
  /** The auto and property documents as a whole. */
  eNotifyPreference: object(() => Preference),
}) {
  get paperlessEligibleCount() {
    const papers = [this.eNotifyPreference, ...this.billingAgreements.map(bill => bill.preference('paperlessBill'))];
    return papers.filter(paper => paper?.modifiable && !paper.elected).length;
  }

  /** The auto policies that can announce a new ID card, each once. */
  get idCardPolicies() {
    const able = this.autoAgreements.filter(policy => policy.preference('idCardByText'));
    return able.filter(policy => policy === able.find(first => first.agreementNumber === policy.agreementNumber));
  }
}

class FinancialPreference extends Model({
  eligibleAgreements: agreements,
  ineligibleAgreementNumbers,
  eNotifyPreference: object(() => AgreementPreference),
}) {
  /** Here a choice that was never made does not count. */
  get paperlessEligibleCount() {
    return this.eligibleAgreements.filter(({ documents }) => documents?.modifiable && documents.elected === false)
      .length;
  }
}

/** How bills, documents and news reach the customer. */
export class PreferencesResponse extends Model({
  marketing: listOf(object(() => Preference)),
  insurance: object(() => InsurancePreference),
  financial: object(() => FinancialPreference),
  commercial: object(() => InsurancePreference),
  /** The Electronic Services and Document Delivery Agreement; elected means accepted. */
  eddaPreference: object(() => Preference),
}) {
  get isEmpty() {
    const insured = [this.insurance, this.commercial].flatMap(part => [part?.billingAgreements, part?.autoAgreements]);
    return [this.marketing, this.financial?.eligibleAgreements, ...insured].every(entries => !entries?.length);
  }

  /** The record with these in place of their earlier selves. */
  mergedWith(changed: readonly Preference[]): PreferencesResponse {
    const { insurance, financial, eddaPreference } = this;
    const latest = (held: Preference) => changed.find(({ id, name }) => id === held.id && name === held.name) ?? held;
    const latestOf = (accounts: readonly AgreementPreference[]) =>
      accounts.map(account => account.copyWith({ preferences: account.preferences.map(latest) }));
    return this.copyWith({
      insurance: insurance?.copyWith({
        billingAgreements: latestOf(insurance.billingAgreements),
        autoAgreements: latestOf(insurance.autoAgreements),
        eNotifyPreference: insurance.eNotifyPreference && latest(insurance.eNotifyPreference),
      }),
      financial: financial?.copyWith({ eligibleAgreements: latestOf(financial.eligibleAgreements) }),
      eddaPreference: eddaPreference && latest(eddaPreference),
    });
  }
}
