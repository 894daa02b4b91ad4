/*
 * Turns a customer record into the shapes that several calls answer with. signedInOn builds on
 * userOf, which builds on contactPoints, and adds new tokens and the customer's policies. It
 * doesn't check who is asking, so callers have to do that first.
 */
import type { Customer } from '../state/records';
import type { State } from '../state/state';

/** How a phone number stands in an answer. */
export const dashed = (digits: string) => digits.replace(/(\d{3})(\d{3})(\d{4})/, '$1-$2-$3');

/**
 * The phone comes first and the email second, each with a fixed id, and a missing one is left out.
 * The number is dashed: 3095550151 becomes 309-555-0151.
 */
export function contactPoints({ phone, email }: Customer) {
  const number = phone && dashed(phone);
  return [
    ...(number ? [{ id: '1', type: 'phone_number', number, displayNumber: number, primary: true }] : []),
    ...(email ? [{ id: '2', type: 'email_address', address: email, primary: true }] : []),
  ];
}

/**
 * Works without an account too: guid, userName and accountStatus are then undefined, which JSON
 * drops, and esaCompliant is false.
 */
export function userOf(customer: Customer) {
  const { ecn, firstName, lastName, email, gender, dateOfBirth, maritalStatus, account } = customer;
  return {
    ecn,
    guid: account?.guid,
    userName: account?.userName,
    accountStatus: account?.status,
    esaCompliant: account?.esaVersion !== undefined,
    firstName,
    lastName,
    email,
    gender,
    dateOfBirth,
    maritalStatus,
    contactPoints: contactPoints(customer),
  };
}

/** What a customer gets who is signed in from now on, on a device that a passcode has confirmed. */
export const signedInOn = ({ tokens }: State, customer: Customer, device: object, deviceToken: string) => ({
  user: userOf(customer),
  device: { ...device, deviceToken },
  tokens: tokens.issue(customer),
  authority: {
    realm: 'CUSTOMER',
    trustLevel: '2',
    authMethod: 'PASSWORD',
    identityMethod: 'CREDENTIAL',
    agreementAuthorities: customer.policies.agreements.map(policy => ({
      type: policy.type,
      system: policy.system,
      number: policy.number,
      displayNumber: policy.displayNumber,
      orgIdentifier: policy.orgIdentifier,
      startDate: policy.startDate,
      endDate: policy.endDate,
      lineOfBusiness: policy.lineOfBusiness,
      permissions: ['VIEW', 'MANAGE'],
    })),
  },
});
