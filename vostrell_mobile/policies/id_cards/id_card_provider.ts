import { Model, flag, list, object, or, text } from '../../../base/model';
import { ApiProvider } from '../../services/client/api_provider';
import { HeadersProvider } from '../../services/client/headers_provider';
import type { User } from '../../services/identity/user';
import { IdCard } from '../../services/policies/id_card';
import type { IssuePolicyChangeResponse } from '../../services/policies/issue_policy_change_response';
import { Vehicle } from '../../services/vehicles/vehicle';
import type { VehiclesCovered } from '../../services/vehicles/vehicles_covered';

class TempIdCardRequest extends Model({
  fullName: text,
  isDigital: or(flag, false),
  agreementNumber: text,
  displayAgreementNumber: text,
  startDate: text,
  endDate: text,
  naicCode: text,
  policyType: or(text, 'Auto'),
  vehicleList: list(object(() => Vehicle)),
}) {}
class TempIdCardResponse extends Model({ idCards: or(list(object(() => IdCard)), []) }) {}

export const IdCardProvider = {
  /** The card for a vehicle that was just added, until the printed one comes. */
  async getTemporaryIdCard(
    user: User | undefined,
    { policyNumber, policyStartDate, policyEndDate, issuingCompany }: IssuePolicyChangeResponse,
    { fullMake, make, model, vin, year }: Partial<VehiclesCovered> = {},
  ): Promise<readonly IdCard[]> {
    const request = new TempIdCardRequest({
      fullName: [user?.firstName, user?.lastName].filter(Boolean).join(' '),
      agreementNumber: policyNumber,
      displayAgreementNumber: policyNumber,
      startDate: policyStartDate,
      endDate: policyEndDate,
      naicCode: issuingCompany,
      vehicleList: [new Vehicle({ fullMake, make, model, vin, year })],
    });
    const answer = await ApiProvider.post({
      path: 'documents/idCards',
      headers: HeadersProvider.getRequestHeaders(),
      body: request.toJson(),
      timeout: 60,
      protected: true,
    });
    return TempIdCardResponse.fromJson(answer).idCards.map(card => card.copyWith({ policyNumber, isTemporary: true }));
  },
};
