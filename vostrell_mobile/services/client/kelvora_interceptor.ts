import {
  type AxiosError,
  AxiosHeaders,
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
  isAxiosError,
} from 'axios';
import { printed } from '../../../base/printed';
import { reportError } from '../../../platform/outside_services/crash_reporting';
import { hasOwnUserAgent, packageInfo } from '../../../platform/phone/package_info';
import { EnvConfig } from '../../env_config';
import { sessionId } from '../../globals';
import { deviceDetails } from '../identity/device_info_provider';
import { MobileException, isOutage, lostAnswer, systemBody } from './exceptions';
import { Gateways } from './gateways';
import { printWrapped } from './print_wrapped';
import { tokenStore } from './token_store';
import { newTransactionId } from './transaction_id';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Whether the call carries the customer's bearer token. */
    customer?: boolean;
    /** The sign-in session in which the call began. */
    session?: number;
    /** The access token was due, and the service gives no other. */
    isRefreshRefused?: boolean;
  }
}

const secondsLeftToRefresh = 60;
/** Every call waits for it. */
const refreshTimeout = 30_000;

let endSession = () => {};
/** The root hands over what follows when the service no longer knows the customer. */
export const whenSessionIsOver = (end: () => void) => (endSession = end);

/** Sees every request, answer and failure of the app's service calls. */
export class KelvoraInterceptor {
  /** The refreshes under way, by the session that each belongs to. */
  private readonly refreshes = new Map<number, Promise<boolean>>();

  constructor(private readonly client: AxiosInstance) {}

  install() {
    this.client.interceptors.request.use(this.onRequest);
    this.client.interceptors.response.use(this.onResponse, this.onError);
  }

  private readonly onRequest = async (config: InternalAxiosRequestConfig) => {
    const { version, buildNumber } = packageInfo();
    const headers = new AxiosHeaders(config.headers);
    headers.set({
      'x-vl-session-id': sessionId,
      'x-vl-app-version': `${version}.${buildNumber}`,
      'Cache-Control': 'no-store', // a phone's own cache would outlast sign-out, and answer the GET that issues a change
    });
    if (hasOwnUserAgent) headers.set('user-agent', `VostrellMobile/${version}.${buildNumber}`);
    headers.set('content-type', 'application/json', false);
    if (EnvConfig.beta) headers.set('x-vl-beta', 'true');
    if (EnvConfig.prod) headers.set('X-Vl-NewProd', 'true');
    if (config.customer) {
      if (secondsLeft() <= secondsLeftToRefresh) config.isRefreshRefused = await this.refreshOnce();
      if (config.session !== tokenStore.session) throw new MobileException(401, systemBody('signed out'));
      const token = tokenStore.tokens?.accessToken;
      if (token) headers.set('Authorization', `Bearer ${token}`);
    }
    config.headers = headers;
    return config;
  };

  private readonly onResponse = async (response: AxiosResponse) => {
    if (isWebPage(response)) throw lostAnswer();
    await keepTokens(response);
    return response;
  };

  private readonly onError = async (error: unknown) => {
    if (!isAxiosError(error)) throw error;
    if (error.response) await keepTokens(error.response);
    if (isSessionOver(error)) endSession();
    throw toException(error);
  };

  /** Calls that find the token expired at the same time wait for the same refresh; nobody waits for another customer's. */
  private refreshOnce(): Promise<boolean> {
    const { session } = tokenStore;
    const underWay = this.refreshes.get(session);
    if (underWay) return underWay;
    const refresh = this.refresh().finally(() => this.refreshes.delete(session));
    this.refreshes.set(session, refresh);
    return refresh;
  }

  /**
   * Tells whether it was refused. A failed refresh is no failure of the call that waits for it: that goes out with the
   * token there is.
   */
  private async refresh() {
    const refreshToken = tokenStore.tokens?.refreshToken;
    if (!refreshToken) return true;
    const session = tokenStore.session;
    try {
      const transactionId = newTransactionId();
      const body = {
        type: 'REFRESH',
        tokenDomain: 'EUA',
        refreshToken,
        device: { deviceDetails: (await deviceDetails()).toJson(), transactionId },
      };
      await this.client.post(`${Gateways.kelvoraBasePath}identities`, JSON.stringify(body), {
        session,
        timeout: refreshTimeout,
        headers: {
          'Content-Type': 'application/json',
          'X-Vl-Transaction-Id': transactionId,
          client_id: Gateways.clientId,
        },
      });
      return false;
    } catch (error) {
      printWrapped(`The token was not refreshed: ${printed(error)}`);
      return error instanceof MobileException && !isOutage(error);
    }
  }
}

/** Of the access token; where there is none, nothing runs out. */
function secondsLeft() {
  const { accessToken, eatExpiry = 1 } = tokenStore.tokens ?? {};
  return accessToken ? eatExpiry - Date.now() / 1000 : Infinity;
}

/** Every further call would be refused, too. */
const isSessionOver = ({ response, config }: AxiosError) =>
  response?.status === 401 &&
  config?.isRefreshRefused === true &&
  config.session === tokenStore.session &&
  secondsLeft() <= 0;

/** Tokens are stored before the answer is handed on, so that the next call finds them. Unreadable ones don't spoil it. */
async function keepTokens({ data, config }: AxiosResponse) {
  if (data?.tokens) await tokenStore.keep(data.tokens, config.session).catch(reportError);
}

/** A Wi-Fi that wants a log-in answers every call with its own page, and with status 200. */
const isWebPage = ({ headers, data }: AxiosResponse) =>
  data !== '' &&
  (/html/i.test(String(headers['content-type'])) || (typeof data === 'string' && data.trimStart().startsWith('<')));

function toException(error: AxiosError<any>): MobileException {
  if (error.code === 'ETIMEDOUT') return new MobileException(408, systemBody('timeout'));
  if (!error.response) return lostAnswer();
  const { status, data, config } = error.response;
  const body = config.responseType === 'arraybuffer' ? parsed(data) : data;
  const saysAnything = typeof body === 'object' && !Array.isArray(body) && Object.keys(body ?? {}).length > 0;
  return new MobileException(status, saysAnything ? body : systemBody('unknown exception'));
}

/** The refusal of a document comes as bytes, too. */
function parsed(bytes: ArrayBuffer): unknown {
  try {
    return JSON.parse(new TextDecoder().decode(bytes));
  } catch {
    return undefined;
  }
}
