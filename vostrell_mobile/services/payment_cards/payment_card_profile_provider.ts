import { Model, or, text } from '../../../base/model';
import { ApiProvider } from '../client/api_provider';
import { GlobalConstants } from '../client/global_constants';
import { HeadersProvider } from '../client/headers_provider';
import { ServiceResponse, respond } from '../client/service_response';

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
      ApiProvider.post({
        baseUrl: GlobalConstants.paymentCardProfileBasePath,
        path: 'payment-card-profiles',
        headers: HeadersProvider.getPaymentCardProfileRequestHeaders(),
        body: request.toJson(),
        protected: true,
      }),
    ),
};
