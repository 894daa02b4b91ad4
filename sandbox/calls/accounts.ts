/*
 * Answers the calls that look up, open and change an online account. The check functions throw a
 * Refusal, so a handler runs them first and changes the customer record in place only after all
 * have passed. Opening an account and changing its credentials both end in signedInAccount, which
 * signs the customer in on the device at once.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type { Customer } from '../state/records';
import { dashed, signedInOn } from './answered_customer';
import { bearer, family, Refusal, type Service, signedIn } from './service';

/**
 * Stands in answers for any PIN, so a client learns that there is one but not which.
 */
const maskedPin = '******';

/** Opens and changes online accounts. A passcode or the current password has to allow it. */
export const accounts = family()
  .get('/accounts', c => {
    if (!c.var.state.byUserName(c.req.query('username'))) throw new Refusal(404, 'No account has this username.');
    return c.body(null, 204);
  })

  .post('/accounts', c => {
    // The key is checked before the existing account, so the 409 is only told to somebody who has
    // confirmed the identity.
    const { state, body } = c.var;
    const { username: userName, password, email, phoneNumber, pin, verificationKey } = body;
    const customer = state.byNumber(body.ecn);
    if (!customer) throw new Refusal(404, "We couldn't find this customer.");
    checkKey(c, customer);
    if (customer.account) throw new Refusal(409, 'You already have an account.');
    checkName(c, customer, userName);

    // Nothing is written before this point, and the key is used up only here, so a refused
    // username leaves it for another try. An empty or missing email or phone number keeps the one
    // on record.
    customer.account = { guid: randomUUID(), userName, password, status: 'ACTIVATED', pin };
    customer.email = email || customer.email;
    customer.phone = phoneNumber || customer.phone;
    state.passcodes.useUp(verificationKey);
    return c.json(signedInAccount(c, customer), 201);
  })

  .put('/accounts/:guid/credentials', c => {
    const { state, body } = c.var;
    const customer = state.byGuid(c.req.param('guid'));
    if (!customer?.account) throw new Refusal(404, 'There is no such account.');
    // Only a RESET goes by the passcode key; any other type, or none, needs the session and the
    // current password.
    if (body.type === 'RESET') checkKey(c, customer);
    else checkPassword(c, customer);
    if (typeof body.newUsername === 'string') checkName(c, customer, body.newUsername);

    customer.account.userName = body.newUsername ?? customer.account.userName;
    customer.account.password = body.newPassword ?? customer.account.password;
    // Also ends the status PROXY, with which a log in by password always asks for an access code.
    customer.account.status = 'ACTIVATED';
    state.passcodes.useUp(body.verificationKey);
    return c.json(signedInAccount(c, customer));
  })

  .get('/accounts/:guid', signedIn, c => {
    const { ecn, email, phone, account } = c.var.customer;
    const { guid, userName: username, pin } = account!;
    return c.json({ username, ecn, guid, email, phoneNumber: phone && dashed(phone), pin: pin ? maskedPin : null });
  })

  /** Accepts the electronic service agreement, also for a customer who isn't signed in yet. */
  .patch('/accounts/:guid', async (c, next) => {
    // Two handlers share this path and run in this order. A string PIN, even an empty one, moves
    // on to the next, which requires signing in; placed after that one, this handler would be out
    // of reach for a customer who isn't signed in.
    if (typeof c.var.body.pin === 'string') return next();
    const account = c.var.state.byGuid(c.req.param('guid'))?.account;
    const { esaVersion } = c.var.body;
    if (!account) throw new Refusal(404, 'There is no such account.');
    if (!esaVersion) throw new Refusal(400, 'Only the agreement and the PIN can be changed this way.');
    account.esaVersion = esaVersion;
    return c.json({ guid: account.guid, esaVersion });
  })

  /** Sets the PIN; an empty one removes it. */
  .patch('/accounts/:guid', signedIn, c => {
    const { pin } = c.var.body;
    // Matches six digits or nothing at all. The empty string is stored as undefined, and the
    // answer is then an empty object.
    if (!/^(\d{6})?$/.test(pin)) throw new Refusal(400, 'A PIN has six digits.');
    c.var.customer.account!.pin = pin || undefined;
    return c.json(pin ? { pin: maskedPin } : {});
  })

  .put('/accounts/:ecn/notifications/push/devices/:device', signedIn, c => c.body(null, 202))
  .delete('/accounts/:ecn/notifications/push/devices/:device', signedIn, c => c.body(null, 204));

function checkKey(c: Context<Service>, customer: Customer) {
  if (!c.var.state.passcodes.isKeyOf(customer, c.var.body.verificationKey)) {
    throw new Refusal(401, 'Please confirm your identity with a new access code.');
  }
}

/**
 * The access token has to belong to this very customer, and so does the username given with the
 * password. A wrong username and a wrong password get the same 403, while a failed session gets a
 * 401.
 */
function checkPassword(c: Context<Service>, customer: Customer) {
  if (c.var.state.byAccessToken(bearer(c)) !== customer) {
    throw new Refusal(401, 'Your session has ended. Please log in again.');
  }
  const { username, password } = c.var.body.credentials;
  if (c.var.state.byUserName(username) !== customer || customer.account?.password !== password) {
    const message = "Your current password doesn't match our records.";
    throw new Refusal(403, message, message, { messageCode: 'INVALID_CREDENTIALS' });
  }
}

/**
 * A missing name becomes '' and fails the pattern with a 400. Customers may keep their own name,
 * since only another holder counts as a conflict.
 */
function checkName(c: Context<Service>, customer: Customer, name = '') {
  if (!/^\S{6,30}$/.test(name)) throw new Refusal(400, 'A username has 6 to 30 characters and no spaces.');
  const holder = c.var.state.byUserName(name);
  if (holder && holder !== customer) throw new Refusal(409, 'This username is taken.');
}

/**
 * Call it after the changes, because it reads the username from the record. It confirms the
 * device, and the device token that results goes into the answer.
 */
function signedInAccount(c: Context<Service>, customer: Customer) {
  const { state, body } = c.var;
  const { ecn, email, phone, account } = customer;
  return {
    ...signedInOn(state, customer, body.device ?? {}, state.devices.confirm(customer, body.device?.deviceToken)),
    ecn,
    guid: account?.guid,
    username: account?.userName,
    esaVersion: account?.esaVersion,
    email,
    phoneNumber: phone,
  };
}
