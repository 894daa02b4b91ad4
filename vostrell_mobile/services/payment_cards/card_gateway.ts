import type { Json } from '../../../base/model';
import { ApiProvider, type RequestObject } from '../client/api_provider';
import { HeadersProvider } from '../client/headers_provider';
import { tokenStore } from '../client/token_store';

/** One step of preparing a card. It fails after a sign-out: the next step would carry the next customer's token. */
export async function postToGateway(request: Pick<RequestObject, 'baseUrl' | 'path' | 'body'>): Promise<Json> {
  const { session } = tokenStore;
  const headers = HeadersProvider.getPaymentCardProfileRequestHeaders();
  const answer = await ApiProvider.post({ ...request, headers, protected: true });
  if (tokenStore.session !== session) throw new Error('The customer has signed out');
  // The gateway may send its JSON inside a text.
  return typeof answer.data === 'string' ? JSON.parse(answer.data) : answer;
}
