/*
 * Serves the claim calls: the lists of incident and damage types, a customer's claims, the opening
 * of a draft and its saving or submitting. Claims live in the ClaimRecords of the state, and both
 * writing calls end in its store. What differs between types of claim comes from the kinds table,
 * whose entries add their fields on top of the common ones.
 */
import { autoClaims } from '../auto_claim/auto_claims';
import { dashed } from '../calls/answered_customer';
import { type Feature, family, Refusal, signedIn } from '../calls/service';
import { dayOf, inDays, iso } from '../data/days';
import type { Customer } from '../state/records';
import { type ClaimKind, ClaimRecords, type Insured } from './claim_records';
import { damages, incidents } from './claim_types';
import { adjusterFor, claimsSamples, householdOf } from './samples';

/** The types of claim that the app can file. */
const kinds: Record<string, ClaimKind> = {
  AUTO: autoClaims,
  PROPERTY: { updated: claim => ({ adjuster: adjusterFor(claim) }) },
};

/**
 * Without a category in the query the answer is an empty list, not the whole one.
 */
const inCategories = <T extends { category: string }>(entries: T[], categories: string[] = []) =>
  entries.filter(({ category }) => categories.includes(category));

const claimCalls = family()
  .get('/claim-types/incidents', c => c.json(inCategories(incidents, c.req.queries('category'))))
  .get('/claim-types/damages', c => c.json(inCategories(damages, c.req.queries('category'))))

  .get('/customers/:ecn/claims', signedIn, c => c.json({ data: c.var.state.of(ClaimRecords).of(c.var.customer.ecn) }))

  .post('/customers/:ecn/claims', signedIn, c => {
    const { customer, state } = c.var;
    const { type, policyNumber, timeOfLoss } = c.var.body ?? {};
    // Object.hasOwn keeps inherited names such as toString from passing as a type. A missing type
    // is refused here too.
    if (!Object.hasOwn(kinds, type)) throw new Refusal(400, 'This type of claim cannot be filed here.');
    const insured = insuredBy(customer, policyNumber);
    const incidentDate = incidentDateOf(timeOfLoss);

    const records = state.of(ClaimRecords);
    // Drawn after the checks above, so a refused notice uses up no number.
    const claimNumber = records.newNumber(type);
    const claim = {
      id: `cc:${claimNumber}`,
      claimNumber,
      type,
      policyNumber,
      status: 'draft',
      incidentDate,
      reportDate: iso(inDays(0)),
      ...aboutInsured(customer),
      ...kinds[type].opened?.(insured),
    };
    return c.json(records.store(customer.ecn, claim));
  })

  .put('/customers/:ecn/claims/:claimNumber', signedIn, c => {
    const { customer, state, body } = c.var;
    const records = state.of(ClaimRecords);
    const stored = records.find(customer.ecn, c.req.param('claimNumber'));
    if (!stored || !Object.hasOwn(kinds, stored.type)) throw new Refusal(404, 'We could not find this claim.');
    if (!['SAVE', 'SUBMIT'].includes(body?.status)) throw new Refusal(400, 'A claim is either saved or submitted.');
    // Only the step back to SAVE is refused. A submitted claim can be submitted again, which
    // replaces it.
    if (stored.status === 'SUBMIT' && body.status === 'SAVE') {
      throw new Refusal(409, 'This claim has been submitted and can no longer be changed.');
    }

    const { id, claimNumber, type, policyNumber, incidentDate } = stored;
    // The body replaces the stored claim as a whole, so a field it leaves out is gone. The five
    // stored fields are spread last and win over whatever the body says about them.
    const claim = { ...body, id, claimNumber, type, policyNumber, incidentDate };
    // What the service adds wins over the body: on SAVE a property claim gets adjuster undefined,
    // which also wipes an adjuster that the app sent.
    const added = kinds[type].updated(claim, insuredBy(customer, policyNumber));
    return c.json(records.store(customer.ecn, { ...claim, ...added }));
  });

export const claims: Feature = { calls: [claimCalls], samples: claimsSamples };

/** A policy goes by its number and by the one that is displayed. */
export function insuredBy(customer: Customer, policyNumber: string): Insured {
  const policy = customer.policies.agreements.find(one => [one.number, one.displayNumber].includes(policyNumber));
  if (!policy) throw new Refusal(400, 'We could not find this policy.');
  return { customer, policy };
}

/** 03/15/2021 21:05:00 is answered as 2021-03-15 21:05:00. */
function incidentDateOf(timeOfLoss: unknown): string {
  // A text that does not match yields an empty array and so no day. The hours run from 00 to 23:
  // 14:05:00 passes, 25:05:00 does not.
  const [, day, time] = /^(\d\d\/\d\d\/\d{4}) ((?:[01]\d|2[0-3]):[0-5]\d:[0-5]\d)$/.exec(String(timeOfLoss)) ?? [];
  if (!day) throw new Refusal(400, 'The time of loss cannot be read.');
  return `${iso(dayOf(day))} ${time}`;
}

function aboutInsured({ ecn, firstName, lastName, email, phone, address }: Customer) {
  const { houseNumber, street, city, state, zipCode } = address;
  const phoneNumber = phone && { number: dashed(phone), type: 'Mobile' };
  // The insured stands first and becomes pc:1; the first member of the household becomes pc:2 and
  // takes the customer's last name.
  const people = [
    { role: 'insured', firstName, lastName, email, phoneNumber },
    ...(householdOf[ecn] ?? []).map(name => ({ role: 'driver', firstName: name, lastName })),
  ];
  return {
    insuredHomeAddress: { id: 'adr:1', streetAddress: `${houseNumber} ${street}`, city, state, zipCode, country: 'US' },
    policyContacts: people.map((person, index) => ({ id: `pc:${index + 1}`, type: 'PERSON', ...person })),
    fraudLanguage: { language: 'Any person who knowingly files a false claim may be guilty of a crime.', state },
  };
}
