import { type Agreement, AgreementLabel } from '../services/policies/agreement';

/** Whether the app can change the vehicles of this policy. */
export const isChangeable = ({ system, agreementLabel, eligibleForPolicyChange }: Agreement) =>
  system === 'POLICY_CENTER' && agreementLabel === AgreementLabel.auto && eligibleForPolicyChange === true;

/** Trailers can't be changed, and don't count as vehicles where the others can. */
export const withoutTrailers = (agreement: Agreement): Agreement =>
  isChangeable(agreement)
    ? agreement.copyWith({
        vehicleList: agreement.vehicleList?.filter(({ vehicleType }) => vehicleType !== 'Trailer_Ext'),
      })
    : agreement;
