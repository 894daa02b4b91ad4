import { ApiProvider, path } from '../services/client/api_provider';
import { HeadersProvider } from '../services/client/headers_provider';
import { IssuePolicyChangeResponse } from '../services/policies/issue_policy_change_response';
import { PolicyChangeResponse, RatePolicyChangeResponse } from './policy_change_responses';

interface PolicyChangeRequest {
  policyNumber: string | undefined;
  /** yyyy-MM-dd. */
  effectiveDate: string | undefined;
}

/** A call about a change, at this path. */
export const changeCall = (path: string) => ({ path, headers: HeadersProvider.getRequestHeaders(), protected: true });
/** The same for one that has the policy rated, which takes its time. */
export const ratingCall = (path: string) => ({ ...changeCall(path), timeout: 180 });

/** The life of a change: it is created, altered by the calls of its kind, rated, and then issued or deleted. */
export const PolicyChangesProvider = {
  async createPolicyChange({ policyNumber, effectiveDate }: PolicyChangeRequest) {
    const body = { policyNumber: policyNumber ?? null, effectiveDate: effectiveDate ?? null };
    return PolicyChangeResponse.fromJson(await ApiProvider.post({ ...changeCall('policy-changes/'), body }));
  },

  async ratePolicyChange(policyChangeId: string) {
    const answer = await ApiProvider.patch(ratingCall(path`policy-changes/${policyChangeId}/rate`));
    return RatePolicyChangeResponse.fromJson(answer);
  },

  /** A GET that changes the policy: only the customer's own "Submit" may send it. */
  async issuePolicyChange({ policyChangeId, policyNumber }: { policyChangeId?: string; policyNumber?: string }) {
    const call = ratingCall(path`policy-changes/${policyChangeId}/${policyNumber}/issue`);
    return IssuePolicyChangeResponse.fromJson(await ApiProvider.get({ ...call, expects: 'content' }));
  },

  async deletePolicyChange(policyChangeId: string) {
    await ApiProvider.delete(changeCall(path`policy-changes/${policyChangeId}`));
  },
};
