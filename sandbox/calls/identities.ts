/*
 * Logs customers in and renews their tokens, choosing the handler by the type in the body. A
 * password alone is enough on a known device; otherwise CREDENTIAL answers 422 with a challenge,
 * which OTP then completes with the access code.
 */
import type { Context } from 'hono';
import { signedInOn, userOf } from './answered_customer';
import { family, Refusal, type Service } from './service';

const refuse = (developerMessage: string) => new Refusal(401, "We couldn't log you in.", developerMessage);

/** Signing in, confirming it with a passcode, and staying signed in. */
const requests: Record<string, (c: Context<Service>) => Response> = {
  // An unknown username, a customer without an account and a wrong password all get the same
  // refusal.
  CREDENTIAL(c) {
    const { state, body } = c.var;
    const { user, device } = body;
    const customer = state.byUserName(user?.userName);
    if (!customer?.account || customer.account.password !== user.password) {
      throw refuse("The username or password doesn't match our records.");
    }
    // The status PROXY needs an access code even on a known device.
    if (customer.account.status !== 'PROXY' && state.devices.knows(customer, device?.deviceToken)) {
      return c.json(signedInOn(state, customer, device, device.deviceToken), 201);
    }
    const message = 'An access code has to confirm this log in.';
    return c.json({ message, user: userOf(customer), device, tokens: state.tokens.challenge(customer) }, 422);
  },

  // The challenge token leads back to the customer, and the code is tried only if it does. The
  // device is confirmed after that, so a wrong code never makes it known.
  OTP(c) {
    const { state, body } = c.var;
    const { prt, code, device } = body;
    const customer = state.byNumber(state.tokens.challenged(prt));
    if (!customer || !state.passcodes.accept(customer.ecn, code)) {
      throw refuse('The access code is wrong or has expired.');
    }
    return c.json(signedInOn(state, customer, device, state.devices.confirm(customer, device?.deviceToken)), 201);
  },

  REFRESH(c) {
    const tokens = c.var.state.tokens.renew(c.var.body.refreshToken);
    if (!tokens) throw refuse('The refresh token is unknown, used or expired.');
    return c.json({ tokens }, 201);
  },
};

export const identities = family()
  .post('/identities', c => {
    // A missing body or an unknown type finds no handler and ends in the 400.
    const request = requests[c.var.body?.type];
    if (!request) throw new Refusal(400, 'An identity request is of type CREDENTIAL, OTP or REFRESH.');
    return request(c);
  })
  .get('/signals', c => c.body(null, 204));
