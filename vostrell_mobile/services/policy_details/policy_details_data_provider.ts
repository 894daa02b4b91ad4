import { DateFormatter } from '../../../base/date_formatter';
import { Model, list, object, required } from '../../../base/model';
import { ApiProvider, path } from '../client/api_provider';
import { HeadersProvider } from '../client/headers_provider';
import { DocumentGroup } from '../policies/document';
import { AutoPolicyDetails } from './auto_policy_details';

export interface PolicyOfCustomer {
  ecn?: string;
  /** The agreement's display number. */
  agreementNumber?: string;
}

class DocumentsResponse extends Model({ documentGroups: required(list(object(() => DocumentGroup))) }) {}

export const PolicyDetailsDataProvider = {
  async fetchPolicyDetailsData({ ecn, agreementNumber }: PolicyOfCustomer, cacheValue?: string) {
    return AutoPolicyDetails.fromJson(
      await ApiProvider.get({
        path: path`customers/${ecn}/policies/${agreementNumber}`,
        headers: HeadersProvider.getPoliciesRequestHeaders({ cacheValue }),
        protected: true,
      }),
    );
  },

  /** Those of the last 15 months. */
  async fetchPolicyDocumentsData(policyNumber: string | undefined): Promise<readonly DocumentGroup[]> {
    const answer = await ApiProvider.get({
      path: path`documents/details/policy/${policyNumber}`,
      query: { startDate: DateFormatter.format(DateFormatter.getPastMonthsDateFromToday(), 'yMMdd') },
      headers: HeadersProvider.getRequestHeaders(),
      protected: true,
    });
    return DocumentsResponse.fromJson(answer).documentGroups;
  },
};
