/*
 * Works out which preferences have to be sent after the customer edits the form.
 * createPreferenceList walks through the record in the order of the request, and its helpers
 * compare each held preference with the choice of its field. A helper answers undefined where
 * there is nothing to send, and these gaps are filtered out at the end. A preference missing from
 * the record can't be changed, whatever the form says.
 */
import { phoneDigits } from '../../common/phone_digits';
import { ContactPoint } from '../../services/accounts/contact_point';
import { type Choices, billingNumberOnFile, byEmail, byPost, fieldsOf, insuranceDocumentsField } from './choices';
import type { AgreementPreference, Preference, PreferencesResponse } from './preferences_response';

/**
 * Undefined means "send nothing".
 */
type Change = Preference | undefined;

/** The preferences to send for these choices, in the order of the request. */
export function createPreferenceList(
  { financial, insurance, eddaPreference }: PreferencesResponse,
  choices: Choices,
): Preference[] {
  const documents = insurance?.eNotifyPreference;
  return [
    ...(financial?.eligibleAgreements ?? []).map(account =>
      delivery(account.documents, choices[fieldsOf(account).documents]),
    ),
    ...(insurance?.idCardPolicies ?? []).map(policy => idCardNotice(policy, choices)),
    ...(insurance?.billingAgreements ?? []).flatMap(account => billing(account, choices)),
    documents && delivery(documents, choices[insuranceDocumentsField(documents)]),
    choices.esddaCheckbox ? eddaPreference?.copyWith({ elected: true }) : undefined,
  ].filter(change => change !== undefined);
}

/** The post is sent each time, also where it was the choice before. */
function delivery(held: Preference | undefined, choice: string | undefined): Change {
  if (choice === byPost) return held?.copyWith({ elected: false });
  return choice === byEmail && !held?.elected ? held?.copyWith({ elected: true }) : undefined;
}

/** A choice that was never made differs from "no" too. */
const tick = (held: Preference | undefined, elected: boolean | undefined): Change =>
  elected === undefined || elected === held?.elected ? undefined : held?.copyWith({ elected });

function idCardNotice(policy: AgreementPreference, choices: Choices): Change {
  const fields = fieldsOf(policy);
  const held = policy.preference('idCardByText');
  const [isWanted, mobile] = [choices[fields.idCardByText], choices[fields.mobile]];
  // Covers an absent control, which changes nothing, and an unticked box, which is sent unless the
  // answer was already "no".
  if (!isWanted) return tick(held, isWanted);

  // A ticked box without a number sends nothing. With ID cards elected for 217-555-0142, entering
  // that number again sends nothing either, while 309-555-0111 goes out as number 3095550111 with
  // the display number as typed.
  const phone = phoneOf(held);
  if (!mobile || (held?.elected && sameDigits(mobile, phone.displayNumber))) return undefined;
  const contactPoint = phone.copyWith({ number: phoneDigits(mobile), displayNumber: mobile });
  return held?.copyWith({ elected: true, contactPoint });
}

function billing(account: AgreementPreference, choices: Choices): Change[] {
  const fields = fieldsOf(account);
  const mobile = choices[fields.mobile];
  // Compares with the number the field showed at first, which both text notices share. If only
  // receipts are elected, at 309-555-0111, leaving that number is no change even when reminders
  // have another on file.
  const hasNewNumber = mobile !== undefined && !sameDigits(mobile, billingNumberOnFile(account));

  const email = (kind: 'reminderByEmail' | 'receiptByEmail') => tick(account.preference(kind), choices[fields[kind]]);
  const text = (kind: 'reminderByText' | 'receiptByText') => {
    const held = account.preference(kind);
    // A changed tick goes first; otherwise a notice that is already elected is sent again just
    // because its number is new.
    const change = tick(held, choices[fields[kind]]) ?? (held?.elected && hasNewNumber ? held : undefined);
    if (!mobile) return change;
    return change?.copyWith({ contactPoint: phoneOf(change).copyWith({ number: phoneDigits(mobile) }) });
  };
  return [
    delivery(account.preference('paperlessBill'), choices[fields.paperlessBill]),
    email('reminderByEmail'),
    email('receiptByEmail'),
    text('reminderByText'),
    text('receiptByText'),
  ];
}

/** Where the service knows none, the number entered makes one. */
const phoneOf = (held: Change) =>
  held?.contactPoint?.type === 'phone_number' ? held.contactPoint : new ContactPoint({ type: 'phone_number' });

const sameDigits = (one: string, other = '') => phoneDigits(one) === phoneDigits(other);
