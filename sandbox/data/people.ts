import { commercial, policyList } from './policies';
import { recordOf, type Sample } from './sample';

const zipCode = '62703';
const address = { houseNumber: '52', street: 'Cedar Street', city: 'Springfield', state: 'IL', zipCode };

const person = (ecn: string, firstName: string, lastName: string, more: Partial<Sample> = {}): Sample => ({
  ecn,
  firstName,
  lastName,
  email: `${firstName}.${lastName}@example.com`.toLowerCase(),
  phone: `21755501${ecn.slice(-2)}`,
  dateOfBirth: '05/06/1983',
  address,
  ...more,
});

const organization = (ecn: string, name: string, taxId: string, more: Partial<Sample> = {}): Sample => ({
  ecn,
  organization: { name, taxId },
  address,
  policies: holder => policyList([commercial(holder, `CP-${ecn}`, name)], { userType: 'commercial' }),
  ...more,
});

/**
 * Who can be looked up beside those who sign in. All live in Springfield, ZIP code 62703; each has a policy whose
 * number is "AU-" (organizations: "CP-") and the customer number. Any other name isn't found.
 */
const samples: Sample[] = [
  // Without an account yet; Viktor can't be reached, and Priya has to register on the website.
  person('51100201', 'Amelia', 'Hart'),
  person('51100202', 'Viktor', 'Lindqvist', { email: undefined, phone: undefined }),
  person('51100203', 'Priya', 'Raman', { nonInstant: true }),

  // Told apart by phone number; two of them share one, and only their e-mail addresses differ.
  person('51100211', 'James', 'Miller', { userName: 'jamesmiller1' }),
  person('51100212', 'James', 'Miller', { userName: 'jamesmiller2', email: 'jim@example.com' }),
  person('51100213', 'James', 'Miller', { userName: 'jamesmiller3', email: 'jamie@example.com', phone: '2175550112' }),

  // By e-mail address.
  person('51100221', 'Anna', 'Schmidt', { userName: 'annaschmidt1' }),
  person('51100222', 'Anna', 'Schmidt', { email: 'anni@example.com', phone: '2175550121' }),

  // By date of birth.
  person('51100231', 'William', 'Turner', { userName: 'williamturner1' }),
  person('51100232', 'William', 'Turner', { dateOfBirth: '07/08/2001', phone: '2175550131' }),

  // By house number.
  person('51100241', 'Mei', 'Wong', { userName: 'meiwong1' }),
  person('51100242', 'Mei', 'Wong', { phone: '2175550141', address: { ...address, houseNumber: '118' } }),

  // Calls herself Thea, so that only her policy number finds her.
  person('51100251', 'Theodora', 'Vance'),

  organization('51100261', 'Harbor Light Foundation', '360147721', {
    email: 'office@harborlight.example',
    phone: '2175550161',
  }),
  organization('51100262', 'Estate of Edith Moore', '371884205'),
];

export const people = () => samples.map(recordOf);
