/*
 * Checks which preferences are sent for a set of form choices, and what is counted and reported
 * about them. The tests build their data with `record`, which makes a full response through
 * PreferencesResponse.fromJson and lets a test override single preferences by id. Choices use the
 * literal field names of the form, so a renamed field shows up here as a failing test.
 */
import { createPreferenceList } from './change_list';
import { type Choices, isStillPaperless } from './choices';
import { optInEvents } from './opt_in_events';
import { Preference, PreferencesResponse, preferenceNames } from './preferences_response';

/**
 * The service's number has bare digits and the display number has hyphens; the form is filled with
 * the hyphenated one, so the comparison has to go by digits.
 */
const phone = { type: 'phone_number', number: '2175550142', displayNumber: '217-555-0142' };

/** One of each kind; a preference has its kind for an identifier and is not elected unless said otherwise. */
function record(held: Record<string, object> = {}) {
  // An id that ends in "Text" gets the phone, others an email contact point. `held[id]` is spread
  // last so that a test's override wins over these defaults.
  const preference = (id: string) => ({
    id,
    name: preferenceNames[id as keyof typeof preferenceNames],
    elected: false,
    modifiable: true,
    contactPoint: id.endsWith('Text') ? phone : { type: 'email_address' },
    ...held[id],
  });
  // Called without ids it makes an agreement with no preferences, as for 'none' and 'empty', which
  // must lead to no change.
  const agreement = (agreementNumber: string, ...ids: string[]) => ({
    agreementNumber,
    preferences: ids.map(preference),
  });
  // Policy A is listed twice on purpose: its ID card change may go out just once. One ineligible
  // number is numeric, to show that it is turned into text.
  return PreferencesResponse.fromJson({
    insurance: {
      billingAgreements: [
        agreement('B', 'receiptByText', 'receiptByEmail', 'reminderByText', 'reminderByEmail', 'paperlessBill'),
      ],
      autoAgreements: [agreement('A', 'idCardByText'), agreement('A', 'idCardByText'), agreement('none')],
      eNotifyPreference: preference('E'),
      ineligibleAgreementNumbers: [12345, 'A-77'],
    },
    financial: { eligibleAgreements: [agreement('R', 'first', 'second'), agreement('empty')] },
    eddaPreference: preference('agreement'),
  });
}

const on = { elected: true };
/**
 * Stands for a question the customer has not answered, which differs from a "no".
 */
const unsaid = { elected: null };

test('changes go out in a fixed order, each policy once', () => {
  // The keys are deliberately not in the order of the request, so the expected order can't come
  // from the form. The number for A equals the one on file, yet the ID card goes out because it
  // was not elected before.
  const changes = createPreferenceList(record(), {
    esddaCheckbox: true,
    eligible_document_E: 'email_address',
    payment_receipts_text_B: true,
    payment_reminders_text_B: true,
    payment_receipts_email_B: true,
    payment_reminders_email_B: true,
    billing_statement_B: 'email_address',
    auto_id_card_A: true,
    mobile_phone_number_A: '217-555-0142',
    eligible_document_R: 'email_address',
    eligible_document_empty: 'email_address',
  });
  expect(changes.map(({ id }) => id).join(' ')).toBe(
    'first idCardByText paperlessBill reminderByEmail receiptByEmail reminderByText receiptByText E agreement',
  );
  expect(changes.every(({ elected }) => elected)).toBe(true);
});

/**
 * Receipts are refused explicitly. Where they were not elected before, that is no change, so a
 * case with these choices expects the reminder alone.
 */
const texts = (mobile: string) => ({
  payment_reminders_text_B: true,
  payment_receipts_text_B: false,
  mobile_phone_number_B: mobile,
});
const idCard = (mobile: string) => ({ auto_id_card_A: true, mobile_phone_number_A: mobile });
/**
 * ID cards send both forms of a new number, whereas billing texts replace `number` and keep the
 * display number they had.
 */
const changedPhone = { number: '3095550111', displayNumber: '309-555-0111' };

// Each row holds the caption, the overrides of the record, the choices and the expected changes.
// toMatchObject ignores extra properties of a change but not extra changes, so an empty list means
// that nothing is sent.
test.each<[string, Record<string, object>, Choices, object[]]>([
  ['controls that are not on the page', { reminderByEmail: on, idCardByText: on }, {}, []],
  ['the post, as before', {}, { billing_statement_B: 'address' }, [{ id: 'paperlessBill', elected: false }]],
  ['e-mail, as before', { paperlessBill: on }, { billing_statement_B: 'email_address' }, []],
  ['a box that stays empty', {}, { payment_receipts_email_B: false, auto_id_card_A: false }, []],
  [
    'an empty box where nothing was chosen yet',
    { receiptByEmail: unsaid },
    { payment_receipts_email_B: false },
    [{ elected: false }],
  ],
  [
    'texts to the same number',
    { reminderByText: on, idCardByText: on },
    { ...texts('217-555-0142'), ...idCard('217-555-0142') },
    [],
  ],
  [
    'billing texts to a new number',
    { reminderByText: on },
    texts('309-555-0111'),
    [{ id: 'reminderByText', elected: true, contactPoint: { ...phone, number: '3095550111' } }],
  ],
  [
    'ID cards to a new number',
    { idCardByText: on },
    idCard('309-555-0111'),
    [{ elected: true, contactPoint: changedPhone }],
  ],
  [
    'receipts to the number that only they have',
    { receiptByText: { ...on, contactPoint: { ...phone, ...changedPhone } } },
    { payment_receipts_text_B: true, mobile_phone_number_B: '309-555-0111' },
    [],
  ],
  [
    'texts where no phone is known',
    { idCardByText: { contactPoint: { type: 'email_address' } }, reminderByText: { contactPoint: null } },
    { ...idCard('309-555-0111'), ...texts('309-555-0111') },
    [
      { elected: true, contactPoint: { type: 'phone_number', ...changedPhone } },
      { elected: true, contactPoint: { type: 'phone_number', number: changedPhone.number } },
    ],
  ],
  ['ID cards no more', { idCardByText: on }, { auto_id_card_A: false }, [{ id: 'idCardByText', elected: false }]],
])('%s', (_, held, choices, sent) => expect(createPreferenceList(record(held), choices)).toMatchObject(sent));

test('an account can go paperless until it has, and an investment only where it has said no', () => {
  // Returns the insurance count, then the financial one. By default paperlessBill and E make 2,
  // and R counts once for 'first', its second preference being ignored.
  const counts = (held: Record<string, object>) => {
    const { insurance, financial } = record(held);
    return [insurance?.paperlessEligibleCount, financial?.paperlessEligibleCount];
  };
  expect(counts({})).toEqual([2, 1]);
  // An unanswered bill still counts for insurance, but an unanswered 'first' takes the financial
  // count from 1 to 0.
  expect(counts({ paperlessBill: unsaid, first: unsaid })).toEqual([2, 0]);
  // E drops out although it is not elected, because it can't be modified; with the bill already
  // elected, insurance comes to 0.
  expect(counts({ paperlessBill: on, E: { modifiable: false }, first: on })).toEqual([0, 0]);
  expect(record().insurance?.ineligibleAgreementNumbers).toEqual(['12345', 'A-77']);
});

// Refusing texts does not matter, since "Go Paperless!" never chose them; post or a refused email
// notice does.
test.each<[Choices, boolean]>([
  [{ billing_statement_B: 'email_address', payment_receipts_text_B: false }, true],
  [{ billing_statement_B: 'address' }, false],
  [{ payment_reminders_email_B: false }, false],
  [{ eligible_document_R: 'address' }, false],
])('%j is still paperless: %s', (choices, isPaperless) =>
  expect(isStillPaperless(record(), choices)).toBe(isPaperless),
);

// The channel follows the contact point, not the name: "Payment Reminder Text" without a phone is
// reported as Email. Paper documents give two events, one for each channel, and an unknown name
// gives none.
test.each([
  [{ name: 'Payment Reminder Text', elected: true, contactPoint: phone }, ['Opted in to Text']],
  [{ name: 'Payment Reminder Text', elected: false }, ['Opted out of Email']],
  [{ name: 'Individual eDelivery', elected: false }, ['Opted out of Email', 'Opted in to US Mail']],
  [{ name: 'Events', elected: true }, []],
])('%j is reported as %j', (preference, events) =>
  expect(optInEvents(Preference.fromJson(preference))).toEqual(events),
);
