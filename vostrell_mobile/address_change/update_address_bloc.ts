import { Bloc, Failure } from '../../base/bloc';
import { Model, object } from '../../base/model';
import { stepFailureMessage } from '../policy_changes/failure_message';
import { discardChange } from '../policy_changes/leave_change';
import { PolicyChangeResponse, priced, ratedChangeFields } from '../policy_changes/policy_change_responses';
import { ratingCall } from '../policy_changes/policy_changes_provider';
import { ApiProvider } from '../services/client/api_provider';
import { PolicyAddress } from '../services/policies/policy_address';

export class RateAddressChange {
  constructor(
    readonly newAddress: PolicyAddress,
    readonly request: { policyNumber?: string; effectiveDate?: string },
  ) {}
}

export class UpdateAddressResponse extends Model({
  ...ratedChangeFields,
  /** As the service has written it. */
  policyAddress: object(() => PolicyAddress),
}) {}

/** One call opens the change, gives it the new mailing address and rates it. */
export class UpdateAddressBloc extends Bloc<RateAddressChange, UpdateAddressResponse> {
  get initialState() {
    return new UpdateAddressResponse({});
  }

  async *mapEventToState({ newAddress, request: { policyNumber, effectiveDate } }: RateAddressChange) {
    const body = {
      policyAddress: newAddress.toJson(),
      policyChangeRequest: { policyNumber: policyNumber ?? null, effectiveDate: effectiveDate ?? null },
    };
    let opened: PolicyChangeResponse | undefined;
    try {
      const answer = await ApiProvider.put({ ...ratingCall('policy-changes/mailing-address'), body });
      opened = PolicyChangeResponse.fromJson(answer);
      yield priced(UpdateAddressResponse.fromJson(answer));
    } catch (error) {
      discardChange(opened?.policyChangeId); // the next attempt opens its own
      yield new Failure(stepFailureMessage(error), error);
    }
  }
}
