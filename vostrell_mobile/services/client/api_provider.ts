import { create, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import type { Json } from '../../../base/model';
import { MobileException, lostAnswer, systemBody, unlessRefused } from './exceptions';
import { Gateways } from './gateways';
import type { Headers } from './headers_provider';
import { KelvoraInterceptor } from './kelvora_interceptor';
import { tokenStore } from './token_store';

/** One call of the service. */
export interface RequestObject {
  /** Relative to `baseUrl`; written with `path` wherever a part varies. */
  path: string;
  headers: Headers;
  /** Where the call goes when not to the mobile service. */
  baseUrl?: string;
  body?: unknown;
  query?: Record<string, string | undefined>;
  /** Seconds until the call is given up. */
  timeout?: number;
  /** Whether the call carries the customer's bearer token; those that patch, delete or fetch documents always do. */
  protected?: boolean;
  /** Which 2xx says that the call is done; after any other its outcome is unknown. */
  expects?: keyof typeof answers;
}

const answers = {
  /** Unless the call says otherwise. What was cut off, or is no JSON, comes as a text. */
  jsonOrNothing: (body: unknown) => typeof body !== 'string' || body === '',
  /** For a call after which the app cannot go on without what the answer holds. */
  content: (body: unknown) => isObject(body) && Object.keys(body).length > 0,
  anyCompletion: () => true,
};

/** Builds a path whose variable parts are percent-encoded: path`customers/${ecn}/policies`. */
export const path = (fixed: TemplateStringsArray, ...parts: (string | number | undefined)[]): string =>
  String.raw({ raw: fixed }, ...parts.map(part => encodeURIComponent(part ?? '')));

const client = create({
  timeout: 180_000,
  transitional: { clarifyTimeoutError: true },
  transformRequest: body => body,
  withCredentials: false, // a phone would keep cookies for the next customer
});
new KelvoraInterceptor(client).install();

async function send(method: string, request: RequestObject, more: AxiosRequestConfig = {}): Promise<AxiosResponse> {
  const { baseUrl = Gateways.kelvoraBasePath, path, headers, query, timeout = 30 } = request;
  const { session } = tokenStore;
  const answer = client.request({
    method,
    url: baseUrl + path,
    headers,
    params: query,
    timeout: timeout * 1000,
    data: null, // without it the client drops the content type
    customer: request.protected,
    session,
    ...more,
  });
  // Whoever waits for it would go on after sign-out, in the name of the next customer.
  return answer.finally(() => (session === tokenStore.session ? undefined : new Promise(() => {})));
}

/** An empty body leaves the status alone, and what is not an object stands under "data". */
async function ask(method: string, request: RequestObject, more?: AxiosRequestConfig): Promise<Json> {
  const { data, status } = await send(method, request, more);
  if (!answers[request.expects ?? 'jsonOrNothing'](data)) throw lostAnswer();
  if (data === '' || data === undefined || data === null) return { statusCode: status };
  if (!isObject(data)) return { data };
  return request.expects === 'anyCompletion' ? data : unlessRefused(data);
}

const isObject = (body: unknown): body is Json => typeof body === 'object' && body !== null && !Array.isArray(body);

const withBody = (method: string, more?: AxiosRequestConfig) => (request: RequestObject) =>
  ask(method, request, { data: JSON.stringify(request.body ?? null), ...more });

const protectedCall = { customer: true };

/** The one road to the insurer's service. Every failure is a `MobileException`; a call that sign-out overtakes never ends. */
export const ApiProvider = {
  get: (request: RequestObject) => ask('GET', request),
  post: withBody('POST'),
  put: withBody('PUT'),
  patch: withBody('PATCH', protectedCall),
  delete: (request: RequestObject) => ask('DELETE', request, protectedCall),

  /** A document. Only status 200 counts, and no redirect. */
  async getBytes(request: RequestObject): Promise<ArrayBuffer> {
    const only200 = { validateStatus: (status: number) => status === 200, maxRedirects: 0 };
    const answer = await send('GET', request, { responseType: 'arraybuffer', ...only200, ...protectedCall });
    // Phones and browsers follow a redirect whatever they are told; it shows in the address that answered.
    const answeredBy: string = answer.request.responseURL || request.path;
    if (!answeredBy.endsWith(request.path)) throw new MobileException(302, systemBody('unknown exception'));
    return answer.data;
  },
};
