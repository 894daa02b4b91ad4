/*
 * Changes a customer's email address or phone number, and reads and updates the communication
 * preferences. A new address or number is first carried over to the preferences that point at the
 * old one, then stored on the customer. Preferences are edited in place in the state, so a later
 * read shows what these calls changed.
 */
import { dashed } from '../calls/answered_customer';
import { family, type Feature, Refusal, signedIn } from '../calls/service';
import type { Customer } from '../state/records';
import type { State } from '../state/state';
import { type ContactPoint, type Preference, Preferences } from './preferences';

const contactData = family()
  .put('/accounts/:guid/notifications/email', signedIn, c => {
    const { address } = c.var.body;
    if (!/^\S+@\S+\.\S+$/.test(address)) throw new Refusal(400, 'This is not an email address.');
    const { state, customer } = c.var;
    // Must run before the customer is changed: the preferences to move are found by the old
    // address.
    redirect(state, customer, { type: 'email_address', address: customer.email }, { address });
    customer.email = address;
    return c.body(null, 204);
  })
  .put('/accounts/:guid/notifications/phone', signedIn, c => {
    const { number } = c.var.body;
    if (!/^\d{10}$/.test(number)) throw new Refusal(400, 'A mobile number has ten digits.');
    const { state, customer } = c.var;
    const phone = { number, displayNumber: dashed(number) };
    redirect(state, customer, { type: 'phone_number', number: customer.phone }, phone);
    customer.phone = number;
    return c.body(null, 204);
  });

/** What went to the customer's old address or number goes to the new one. */
function redirect(state: State, customer: Customer, old: ContactPoint, changed: Partial<ContactPoint>) {
  for (const { contactPoint } of state.of(Preferences).of(customer).all) {
    const { type, address, number } = contactPoint;
    // Preferences pointed elsewhere fail the comparison and stay. Samples share one contact point
    // object, so the first match moves all that hold it.
    if (type === old.type && address === old.address && number === old.number) Object.assign(contactPoint, changed);
  }
}

const preferences = family()
  .get('/customers/:ecn/preferences', signedIn, c => c.json(c.var.state.of(Preferences).of(c.var.customer).record))

  /** Merges by identifier, all or nothing. */
  .put('/customers/:ecn/preferences', signedIn, c => {
    const { all } = c.var.state.of(Preferences).of(c.var.customer);
    if (!Array.isArray(c.var.body)) throw new Refusal(400, 'Preferences come as a list.');
    // Looks up every identifier before anything is written, so one unknown id among several leaves
    // all preferences as they were.
    const changes = c.var.body.map((sent: Preference) => {
      const held = all.find(({ id }) => id === sent.id);
      if (!held) throw new Refusal(404, 'There is no such preference.');
      return { held, sent };
    });
    for (const { held, sent } of changes) {
      const contactPoint = sent.contactPoint ?? held.contactPoint;
      held.elected = sent.elected;
      // Builds a new object, so that other preferences sharing the old contact point are not
      // altered. The display number is made from the number; one sent along is overwritten.
      held.contactPoint = { ...contactPoint, displayNumber: contactPoint.number && dashed(contactPoint.number) };
    }
    return c.body(null, 204);
  });

export const accountSettings: Feature = { calls: [contactData, preferences] };
