/*
 * Creates the profile of a card at the gateway, the step that follows encryption. What the caller
 * needs from it is `profileRefNum`, without which the repository gives up.
 */
import { Model, or, text } from '../../../base/model';
import { Gateways } from '../client/gateways';
import { ServiceResponse, respond } from '../client/service_response';
import { postToGateway } from './card_gateway';

/**
 * The repository fills in only name, zip, number and expiry; the account type then falls back to
 * 'CC'. Year comes before month: '2030' and '04' make '203004'.
 */
export class PaymentCardProfileRequest extends Model({
  cardholderName: text,
  billingAddress1: text,
  billingAddress2: text,
  billingCity: text,
  billingState: text,
  billingZIP: text,
  billingCountryCode: text,
  accountType: or(text, 'CC'),
  accountNumber: text,
  /** YYYYMM */
  expirationDate: text,
}) {}

/**
 * The repository shows `statusMessage` when the response has no `message`.
 */
class PaymentCardProfileResponse extends ServiceResponse({
  profileRefNum: text,
  status: text,
  statusMessage: text,
}) {}

export const PaymentCardProfileProvider = {
  createPaymentCardProfile: (request: PaymentCardProfileRequest) =>
    respond(
      PaymentCardProfileResponse,
      200,
      postToGateway({
        baseUrl: Gateways.paymentCardProfileBasePath,
        path: 'payment-card-profiles',
        body: request.toJson(),
      }),
    ),
};
