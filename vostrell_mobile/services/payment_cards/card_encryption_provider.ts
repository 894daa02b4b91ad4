/*
 * Has the gateway encrypt a typed card, as the first step of `EncryptionRepository`. The request
 * carries the full card number, and the response brings the encrypted one with its session key and
 * certificate fingerprint.
 */
import { Model, text } from '../../../base/model';
import { Gateways } from '../client/gateways';
import { ServiceResponse, respond } from '../client/service_response';
import { postToGateway } from './card_gateway';

export class CardEncryptionRequest extends Model({
  cardType: text,
  cardNumber: text,
  expiryMonth: text,
  /** Four digits. */
  expiryYear: text,
}) {}

/**
 * A 200 may lack any of these; the repository takes a missing `encryptedCardNumber` as a failure.
 */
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
      postToGateway({
        baseUrl: Gateways.cardEncryptionBasePath,
        path: 'credit-cards/chase-payment-tech/encrypt',
        body: request.toJson(),
      }),
    ),
};
