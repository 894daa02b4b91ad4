import type { AgreementPreference, Preference, PreferencesResponse } from './preferences_response';

/** How papers are delivered, as the type of a contact point. */
export const byEmail = 'email_address';
export const byPost = 'address';

export type DeliveryField = `${'billing_statement' | 'eligible_document'}_${string}`;
export type TickField = `${`payment_${'receipts' | 'reminders'}_${'email' | 'text'}` | 'auto_id_card'}_${string}`;
export type MobileField = `mobile_phone_number_${string}`;

/** The form of the preferences page. A control that is not on the page has no value. */
export interface Choices {
  [name: DeliveryField | MobileField]: string | undefined;
  [name: TickField]: boolean | undefined;
  esddaCheckbox?: boolean;
}

/** The names of the controls that an account or a policy can have. */
export const fieldsOf = ({ agreementNumber }: AgreementPreference) =>
  ({
    paperlessBill: `billing_statement_${agreementNumber}`,
    receiptByEmail: `payment_receipts_email_${agreementNumber}`,
    receiptByText: `payment_receipts_text_${agreementNumber}`,
    reminderByEmail: `payment_reminders_email_${agreementNumber}`,
    reminderByText: `payment_reminders_text_${agreementNumber}`,
    idCardByText: `auto_id_card_${agreementNumber}`,
    mobile: `mobile_phone_number_${agreementNumber}`,
    documents: `eligible_document_${agreementNumber}`,
  }) as const;

export const insuranceDocumentsField = ({ id }: Preference): DeliveryField => `eligible_document_${id}`;

/** The mobile number that a billing account shows at first: one that gets texts already comes before any other. */
export function billingNumberOnFile(account: AgreementPreference): string | undefined {
  const [reminder, receipt] = [account.preference('reminderByText'), account.preference('receiptByText')];
  const source = [reminder, receipt].find(one => one?.elected) ?? reminder ?? account.preference('receiptByEmail');
  return source?.contactPoint?.displayNumber;
}

/** What "Go Paperless!" chooses. It leaves text messages and the agreement to the customer. */
export function paperlessChoices({ financial, insurance }: PreferencesResponse): Choices {
  const choices: Choices = {};
  for (const { documents } of financial?.eligibleAgreements.map(fieldsOf) ?? []) choices[documents] = byEmail;
  for (const fields of insurance?.billingAgreements.map(fieldsOf) ?? []) {
    choices[fields.reminderByEmail] = true;
    choices[fields.receiptByEmail] = true;
    choices[fields.paperlessBill] = byEmail;
  }
  if (insurance?.eNotifyPreference) choices[insuranceDocumentsField(insurance.eNotifyPreference)] = byEmail;
  return choices;
}

/** Whether none of those choices was taken back. */
export function isStillPaperless(record: PreferencesResponse, choices: Choices): boolean {
  const paperless = paperlessChoices(record);
  return !Object.entries(choices).some(([name, value]) => name in paperless && (value === byPost || value === false));
}
