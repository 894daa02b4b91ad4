import { Bloc, Failure } from '../../../base/bloc';
import { generalChangeMessage } from '../../policy_changes/failure_message';
import type { Agreement } from '../../services/policies/agreement';
import type { AutoPolicyDetails } from '../../services/policy_details/auto_policy_details';
import { PolicyDetailsDataProvider } from '../../services/policy_details/policy_details_data_provider';
import { signedInCustomer } from '../../services/signed_in_customer';

export class LoadPolicyToChange {
  constructor(readonly agreement: Agreement) {}
}

interface ManageVehiclesState {
  readonly details?: AutoPolicyDetails;
}

/** Loads the details that a change starts from, for a customer who has not opened the policy. */
export class ManageVehiclesBloc extends Bloc<LoadPolicyToChange, ManageVehiclesState> {
  get initialState(): ManageVehiclesState {
    return {};
  }

  async *mapEventToState({ agreement }: LoadPolicyToChange) {
    const policy = { ecn: signedInCustomer().ecn, agreementNumber: agreement.displayNumber };
    const details = await PolicyDetailsDataProvider.fetchPolicyDetailsData(policy).catch(() => undefined);
    yield details?.policySummary ? { details } : new Failure(generalChangeMessage);
  }
}
