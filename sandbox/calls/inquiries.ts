import type { Customer } from '../state/records';
import { contactPoints } from './answered_customer';
import { family, Refusal } from './service';

type Known = (customer: Customer) => (string | undefined)[];

const numbers: Known = ({ policies }) => policies.agreements.map(({ number }) => number);

/** What a person can be found by, under the names that the inquiry has for it. */
const ofPersons: Record<string, Known> = {
  firstName: ({ firstName }) => [firstName],
  lastName: ({ lastName }) => [lastName],
  zipCode: ({ address }) => [address.zipCode],
  otherIdentifier: numbers,
  phoneNumber: ({ phone }) => [phone],
  email: ({ email }) => [email],
  dateOfBirth: ({ dateOfBirth }) => [dateOfBirth],
  addressNumber: ({ address }) => [address.houseNumber],
};
const ofOrganizations: Record<string, Known> = {
  agreementNumber: numbers,
  taxIdentificationNumber: ({ organization }) => [organization?.taxId],
};

/** What can tell persons of one name apart, in the order in which it is asked for. */
const uniquenessCriteria = ['phoneNumber', 'email', 'dateOfBirth', 'addressNumber'];

const plain = (text = '') => text.toLowerCase().replace(/[\s-]/g, '');

/** Finds out who somebody is who wants to register or forgot how to log in. */
export const inquiries = family().post('/inquiries', c => {
  const { state, body } = c.var;
  const isOrganization = body?.type === 'ORGANIZATION';
  const known = isOrganization ? ofOrganizations : ofPersons;
  const given = Object.keys(known).filter(key => body?.[key]);
  const fits = (customer: Customer) =>
    isOrganization === (customer.organization !== undefined) &&
    given.every(key => known[key](customer).some(value => plain(value) === plain(body[key])));
  const found = given.length > 0 ? state.customers.filter(fits) : [];

  if (found.length === 0) throw new Refusal(404, "We couldn't find an account with that information.");
  if (found.length > 1) {
    const differs = (key: string) => new Set(found.flatMap(known[key])).size > 1;
    const message = 'We need a little more information.';
    return c.json({ message, uniquenessCriteria: uniquenessCriteria.filter(differs) }, 409);
  }
  const [customer] = found;
  const { ecn, account, nonInstant } = customer;
  return c.json({
    ecn,
    guid: account?.guid,
    username: account?.userName,
    accountStatus: nonInstant ? 'NON_INSTANT' : account?.status,
    esaCompliant: account?.esaVersion !== undefined,
    contactPoints: contactPoints(customer),
  });
});
