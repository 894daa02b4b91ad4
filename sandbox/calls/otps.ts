/*
 * Issues an access code for a customer's phone or email, then trades the right code for the key
 * that opening or resetting an account asks for.
 */
import { passcode } from '../state/passcodes';
import { contactPoints } from './answered_customer';
import { bearer, family, Refusal } from './service';

/** Sends temporary access codes, and exchanges a typed one for a verification key. */
export const otps = family()
  .post('/otps', c => {
    const { state, body } = c.var;
    const { otpType, user, contactPoint, device } = body;
    // The customer number takes precedence over the username when both are given.
    const customer = user.ecn ? state.byNumber(user.ecn) : state.byUserName(user.userName);
    if (!customer) throw new Refusal(404, "We couldn't find this customer.");
    const chosen = contactPoints(customer).find(({ type }) => type === contactPoint?.type);
    if (contactPoint?.number && contactPoint.number !== customer.phone) {
      throw new Refusal(401, "That number doesn't match our records.");
    }
    if (!chosen) throw new Refusal(400, 'We have no such contact on record.');

    const { id, requested, expires } = state.passcodes.send(customer);
    // The code is not part of the answer; it goes into the request's note with the contact it is
    // for.
    c.set('note', `access code ${passcode} for ${chosen.number ?? chosen.address}`);
    const { ecn, account } = customer;
    const asked = { ecn, userName: account?.userName };
    return c.json({ otpType, user: asked, device: device ?? {}, requested, expires, id }, 201);
  })
  /** The typed code stands where other calls have their token. */
  .get('/otps/:id', c => {
    // Needs both the id from the first call and the typed code, which bearer reads from the
    // request.
    const key = c.var.state.passcodes.exchange(c.req.param('id'), bearer(c));
    if (!key) throw new Refusal(401, 'The access code is wrong or has expired.');
    return c.json({ key });
  });
