import { Model, type Json, text } from '../../../base/model';
import { ApiProvider } from '../client/api_provider';
import { GlobalConstants } from '../client/global_constants';
import { HeadersProvider } from '../client/headers_provider';
import { ServiceResponse, respond } from '../client/service_response';

export class CardEncryptionRequest extends Model({
  cardType: text,
  cardNumber: text,
  expiryMonth: text,
  /** Four digits. */
  expiryYear: text,
}) {}

class CardEncryptionResponse extends ServiceResponse({
  encryptedCardNumber: text,
  sessionKey: text,
  recipientCertificateFingerPrint: text,
  last4Digits: text,
  cardType: text,
}) {}

export const CardEncryptionProvider = {
  encryptBankCard: (request: CardEncryptionRequest) =>
    respond(
      CardEncryptionResponse,
      200,
      ApiProvider.post({
        baseUrl: GlobalConstants.cardEncryptionBasePath,
        path: 'credit-cards/chase-payment-tech/encrypt',
        headers: HeadersProvider.getPaymentCardProfileRequestHeaders(),
        body: request.toJson(),
        protected: true,
      }).then(unwrapped),
    ),
};

/** The gateway may send its JSON inside a text. */
const unwrapped = (answer: Json): Json => (typeof answer.data === 'string' ? JSON.parse(answer.data) : answer);
