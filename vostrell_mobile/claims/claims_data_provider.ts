/*
 * Fetches the customer's claims and the reference lists for filing one, and turns the answers into
 * model objects. The claims go out as a protected call with the customer's token, the lists as a
 * plain one.
 */
import { type Class, type Json, list, object, required } from '../../base/model';
import { ApiProvider, type RequestObject, path } from '../services/client/api_provider';
import { HeadersProvider } from '../services/client/headers_provider';
import { ClaimsResponse } from './models/claim';
import { Damage, Incident } from './models/claim_types';

/** What every call that files or follows up a claim has. */
export const claimCall = (path: string, body?: unknown): RequestObject => ({
  path,
  body,
  headers: HeadersProvider.getRequestHeaders(),
  protected: true,
});

/** These lists are the same for everybody, and need no token. */
async function referenceList<T extends { toJson(): Json }>(entry: Class<T>, path: string): Promise<readonly T[]> {
  const answer = await ApiProvider.get({ path, headers: HeadersProvider.getRequestHeaders() });
  // The class passed in decides how the entries are read, which lets one function serve both
  // Incident and Damage.
  return required(list(object(() => entry))).read(answer.data, answer);
}

export const ClaimsDataProvider = {
  async retrieveCustomerClaims(ecn?: string, idToken = ''): Promise<ClaimsResponse> {
    return ClaimsResponse.fromJson(
      await ApiProvider.get({
        path: path`customers/${ecn}/claims`,
        headers: HeadersProvider.getClaimsRequestHeaders(idToken),
        protected: true,
      }),
    );
  },

  // Repeats the parameter for each name: ['AUTO', 'GLASS'] asks for category=AUTO&category=GLASS.
  getIncidentCauses: (categories: readonly string[]) =>
    referenceList(Incident, `claim-types/incidents?${categories.map(name => path`category=${name}`).join('&')}`),

  getDamageLocations: () => referenceList(Damage, 'claim-types/damages?category=PROPERTY'),
};
