import type { HttpBindings } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Shown } from '../data/sample';
import type { Customer } from '../state/records';
import type { State } from '../state/state';

export interface Service {
  Bindings: HttpBindings;
  Variables: {
    state: State;
    /** The call's body, read as JSON where it is some. */
    body: any;
    /** Whose access token came with the call. */
    customer: Customer;
    /** What the service's output says about the call beside its path and status. */
    note?: string;
  };
}

/** One family of calls. */
export const family = () => new Hono<Service>();

/** What a feature's folder adds to the service. */
export interface Feature {
  /** Under the mobile service's base path. */
  calls: Hono<Service>[];
  samples?: Shown[];
}

/** Answers a call with a failure. Pages show `developerMessage` to the customer where there is one. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly developerMessage = message,
    /** What else stands in the body. */
    readonly more: object = {},
  ) {
    super(message);
  }
}

/** The access token of a call; where a passcode is checked, the typed code. */
export const bearer = (c: Context<Service>) => c.req.header('Authorization')?.replace(/^Bearer /, '');

/** For the calls of a signed-in customer, who sees nobody else's data. */
export const signedIn = createMiddleware<Service>(async (c, next) => {
  const customer = c.var.state.byAccessToken(bearer(c));
  if (!customer) {
    throw new Refusal(401, 'Your session has ended. Please log in again.');
  }
  const { ecn = customer.ecn, guid = customer.account?.guid } = c.req.param() as { ecn?: string; guid?: string };
  if (ecn !== customer.ecn || guid !== customer.account?.guid) {
    throw new Refusal(403, 'You have no access to this account.');
  }
  c.set('customer', customer);
  await next();
});
