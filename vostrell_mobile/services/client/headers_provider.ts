/*
 * Puts together plain header objects from a few shared pieces, which each method spreads into a
 * new object. The transaction and client pieces are functions, so the identifier is drawn and the
 * configuration read per call; a set that is reused would repeat its transaction identifier.
 */
import { Gateways } from './gateways';
import { newTransactionId } from './transaction_id';

export type Headers = Record<string, string>;

const json = { 'Content-Type': 'application/json' };
const transaction = () => ({ 'X-Vl-Transaction-Id': newTransactionId() });
const client = () => ({ client_id: Gateways.clientId });
/**
 * Without an identity token the header is left out altogether, not sent empty.
 */
const identifier = (idToken?: string): Headers => (idToken === undefined ? {} : { 'X-Vl-Identifier': idToken });

/** The header sets of the service's families of calls; each set has a transaction identifier of its own. */
export const HeadersProvider = {
  getRequestHeaders: (token?: string): Headers => ({
    ...json,
    ...transaction(),
    ...client(),
    'X-Vl-Cache-Control': 'true',
    ...(token === undefined ? {} : { Authorization: `Bearer ${token}` }),
  }),

  // Names no content type; KelvoraInterceptor fills in JSON where a set has none. Called without
  // an argument, it sends 'false' and no identifier.
  getPoliciesRequestHeaders: ({
    cacheValue = 'false',
    idToken,
  }: { cacheValue?: string; idToken?: string } = {}): Headers => ({
    ...transaction(),
    ...client(),
    'X-Vl-Cache-Control': cacheValue,
    ...identifier(idToken),
  }),

  getClaimsRequestHeaders: (idToken?: string): Headers => ({
    ...json,
    ...transaction(),
    ...client(),
    ...identifier(idToken),
  }),

  getAccountSettingsRequestHeaders: (idToken?: string): Headers => ({
    ...json,
    ...transaction(),
    ...client(),
    'X-Vl-Cache-Control': 'false',
    ...identifier(idToken),
  }),

  // The message gets a second draw, so its identifier is not the transaction's.
  getPaymentCardProfileRequestHeaders: (): Headers => ({
    ...transaction(),
    ...json,
    'X-VL-Message-ID': newTransactionId(),
    ...client(),
  }),

  getMobiusDocumentHeaders: (): Headers => ({ 'Content-Type': 'application/pdf', ...transaction(), ...client() }),

  patchRequestHeaders: (): Headers => ({ ...transaction(), 'X-Original-Forwarded-For': '10.10.10.10', ...client() }),
};
