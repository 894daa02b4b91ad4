/*
 * Asks the service for one customer's policies and parses the answer into a PoliciesResponse. A
 * rejected call or a failed parse rejects the promise, which PoliciesBloc turns into its failed
 * state.
 */
import { ApiProvider, path } from '../client/api_provider';
import { HeadersProvider } from '../client/headers_provider';
import { PoliciesResponse } from './policies_response';

interface PoliciesRequest {
  ecn?: string;
  idToken?: string;
  cacheValue?: string;
}

export const PoliciesDataProvider = {
  async fetchPoliciesData({ ecn, idToken, cacheValue }: PoliciesRequest): Promise<PoliciesResponse> {
    return PoliciesResponse.fromJson(
      await ApiProvider.get({
        path: path`customers/${ecn}/policies`,
        headers: HeadersProvider.getPoliciesRequestHeaders({ idToken, cacheValue }),
        timeout: 60,
        protected: true,
      }),
    );
  },
};
