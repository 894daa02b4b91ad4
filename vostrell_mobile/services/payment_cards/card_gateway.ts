import type { Json } from '../../../base/model';
import { ApiProvider, type RequestObject } from '../client/api_provider';
import { HeadersProvider } from '../client/headers_provider';

/** One step of preparing a card. */
export async function postToGateway(request: Pick<RequestObject, 'baseUrl' | 'path' | 'body'>): Promise<Json> {
  const headers = HeadersProvider.getPaymentCardProfileRequestHeaders();
  const answer = await ApiProvider.post({ ...request, headers, protected: true, expects: 'anyCompletion' });
  // The gateway may send its JSON inside a text.
  return typeof answer.data === 'string' ? JSON.parse(answer.data) : answer;
}
