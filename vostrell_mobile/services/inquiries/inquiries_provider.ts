/*
 * Looks up a customer from what is known of them. A 409 keeps its whole body, whereas other
 * refusals keep only the `uniquenessCriteria`, status and messages.
 */
import { ApiProvider } from '../client/api_provider';
import { HeadersProvider } from '../client/headers_provider';
import { respond } from '../client/service_response';
import { type Inquiry, InquiryResponse } from './inquiry';

export const InquiriesProvider = {
  /** Status 409 says that several customers match, 404 that none does. */
  retrieveInquiry: (inquiry: Inquiry): Promise<InquiryResponse> =>
    respond(
      InquiryResponse,
      200,
      ApiProvider.post({ path: 'inquiries', headers: HeadersProvider.getRequestHeaders(), body: inquiry.toJson() }),
    ),
};
