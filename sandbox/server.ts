import { once } from 'node:events';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';
import { createAdaptorServer } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { cardEncryption, cardProfiles } from './billing/payment_cards';
import { accounts } from './calls/accounts';
import { device } from './calls/device';
import { documents } from './calls/documents';
import { identities } from './calls/identities';
import { inquiries } from './calls/inquiries';
import { otps } from './calls/otps';
import { policies } from './calls/policies';
import { Refusal, type Service } from './calls/service';
import { features } from './features';
import { placeSearch } from './repair_services/place_search';
import { State } from './state/state';
import { type Instead, otherAnswer, Switches } from './switches';

interface ReceivedCall {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** Read as JSON where it is some; undefined when there was none. */
  body: any;
  /** 0 until it is answered, and when the connection was dropped. */
  status: number;
  /** Milliseconds since the epoch. */
  at: number;
}

export interface Sandbox {
  url: string;
  /** Every call in its order, the app's posts to `/api/device/log` included. */
  readonly calls: ReceivedCall[];
  /** What the service has on record, for a test to read. */
  readonly state: State;
  /** The next call whose path contains `path` is answered otherwise; with `times: Infinity` all are. */
  answer(path: string, instead: Instead): void;
  /** Data, switches, token lives and calls as at the start. */
  reset(): void;
  /** Seconds that an access token lives when it comes from a sign-in. */
  tokenLife: number;
  /** The same for one that comes from a refresh. */
  refreshedTokenLife: number;
  close(): Promise<void>;
}

const mobileService = '/api/customer-relationship-management/kelvora/v1';

/** The insurer's mobile service on your own machine. Port 0 picks a free one. */
export async function startSandbox({
  port = 8090,
  log = () => {},
}: { port?: number; log?: (line: string) => void } = {}): Promise<Sandbox> {
  let state = new State();
  const calls: ReceivedCall[] = [];
  const switches = new Switches();

  const app = new Hono<Service>();
  app.use(cors({ maxAge: 600 }));

  app.get('/control/calls', c => c.json(calls));
  app.post('/control/answer', async c => {
    const { path, times, ...instead } = await c.req.json();
    switches.answer(path, { ...instead, times: times === 'all' ? Infinity : times });
    return c.body(null, 204);
  });

  app.use(async (c, next) => {
    const { method, path } = c.req;
    const body = read(await c.req.text());
    const call = { method, path, query: c.req.query(), headers: c.req.header(), body, status: 0, at: Date.now() };
    calls.push(call);
    c.set('state', state);
    c.set('body', body);

    const name = `${method} ${path.replace(/.*\/v1\//, '')}`;
    const instead = switches.take(method, path);
    const isReplaced = instead?.drop || instead?.status || instead?.body;
    if (!isReplaced || instead.takesEffect) await next();
    if (instead?.drop) {
      log(`${name} dropped`);
      c.env.incoming.socket.end('broken off'); // after nothing at all, browsers send the call again
      return c.body(null);
    }
    if (isReplaced) c.res = otherAnswer(instead);
    if (instead?.delay) await pause(instead.delay, undefined, { ref: false });

    call.status = c.res.status;
    log([name, call.status, c.var.note ?? ''].join(' ').trimEnd());
  });

  app.route('/api/device', device);
  app.route('/place-search/maps/api/place', placeSearch);
  const shared = [identities, otps, inquiries, accounts, policies, documents];
  for (const calls of [...features.flatMap(({ calls }) => calls), ...shared]) app.route(mobileService, calls);
  app.route('/pci/finance-management/encrypt-decrypt-payment-card/v1', cardEncryption);
  app.route('/pci/billing-collections/chase-profile-creation/v1', cardProfiles);

  app.notFound(c => refusal(404, 'This is not available yet.', `The service has no ${c.req.method} ${c.req.path}`));
  app.onError(error => {
    if (error instanceof Refusal) return refusal(error.status, error.message, error.developerMessage, error.more);
    log(String(error.stack));
    return refusal(500, 'Something went wrong.', String(error));
  });

  const serverOptions = {
    /** The identity token of a customer with many policies is long. */
    maxHeaderSize: 256 * 1024,
    /** Never: a test shares this thread, and after a slow first drawing the time-out would cut its next call off. */
    keepAliveTimeout: 0,
  };
  const server = createAdaptorServer({ fetch: app.fetch, serverOptions }) as Server;
  server.listen(port);
  await once(server, 'listening');

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    calls,
    get state() {
      return state;
    },
    answer: (path, instead) => switches.answer(path, instead),
    reset() {
      state = new State();
      switches.clear();
      calls.length = 0;
    },
    get tokenLife() {
      return state.tokens.life;
    },
    set tokenLife(seconds) {
      state.tokens.life = seconds;
    },
    get refreshedTokenLife() {
      return state.tokens.refreshedLife;
    },
    set refreshedTokenLife(seconds) {
      state.tokens.refreshedLife = seconds;
    },
    async close() {
      server.closeAllConnections();
      server.close();
      await once(server, 'close');
    },
  };
}

const refusal = (status: number, message: string, developerMessage: string, more?: object) =>
  Response.json({ message, developerMessage, ...more }, { status });

function read(text: string): unknown {
  try {
    return text === '' ? undefined : JSON.parse(text);
  } catch {
    return text;
  }
}
