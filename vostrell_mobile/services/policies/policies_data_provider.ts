import { ApiProvider, path } from '../client/api_provider';
import { HeadersProvider } from '../client/headers_provider';
import { PoliciesResponse } from './policies_response';

export const PoliciesDataProvider = {
  async fetchPoliciesData(ecn?: string, idToken?: string, cacheValue?: string): Promise<PoliciesResponse> {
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
