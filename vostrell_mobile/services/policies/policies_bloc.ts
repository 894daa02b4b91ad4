import { Bloc, Failure, type Loadable } from '../../../base/bloc';
import { generalMessage } from '../../settings';
import type { Agreement } from './agreement';
import { PoliciesDataProvider } from './policies_data_provider';
import type { PoliciesResponse } from './policies_response';
import {
  ManagePolicyReorderStorage,
  type PolicyReorderUserPreference,
  reorderListAsPerUsersPreference,
} from './saved_policy_order';

export class PoliciesLoadData {
  readonly kind = 'PoliciesLoadData';
  constructor(
    readonly ecn?: string,
    /** "true" asks the service for what it has now, as after a change. */
    readonly cacheValue?: string,
    readonly idToken?: string,
  ) {}
}
export class SavePolicyOrder {
  constructor(readonly userPreferredReorderData: PolicyReorderUserPreference) {}
}
export class ResetPolicyOrder {
  readonly kind = 'ResetPolicyOrder';
  constructor(readonly ecn?: string) {}
}
type PoliciesEvent = PoliciesLoadData | SavePolicyOrder | ResetPolicyOrder;

export interface PoliciesState extends Loadable<PoliciesResponse> {
  /** Agents and agreements in the order in which they are shown. */
  readonly displayList?: readonly Agreement[];
  /** Whether the customer chose that order. */
  readonly hasCustomOrder?: boolean;
}

/** Everything that the customer has with the insurer, in the order in which it is shown. */
export class PoliciesBloc extends Bloc<PoliciesEvent, PoliciesState> {
  get initialState(): PoliciesState {
    return {};
  }

  async *mapEventToState(event: PoliciesEvent): AsyncGenerator<PoliciesState | Failure> {
    if (event instanceof PoliciesLoadData) yield* this.load(event);
    else if (event instanceof SavePolicyOrder) {
      const { userPreferredReorderData: preference } = event;
      yield* this.reorder(preference.userEcn, () => ManagePolicyReorderStorage.savePreferredList(preference));
    } else if (event instanceof ResetPolicyOrder)
      yield* this.reorder(event.ecn, () => ManagePolicyReorderStorage.remove(event.ecn));
  }

  private async *load({ ecn, idToken, cacheValue }: PoliciesLoadData) {
    yield {};
    try {
      const data = await PoliciesDataProvider.fetchPoliciesData({ ecn, idToken, cacheValue });
      yield await ordered(data, ecn);
    } catch {
      yield { hasFailed: true };
    }
  }

  private async *reorder(ecn: string | undefined, store: () => Promise<void>) {
    try {
      await store();
      yield { ...this.state, ...(await ordered(this.state.data, ecn)) };
    } catch (error) {
      this.onError(error);
      yield new Failure(generalMessage);
    }
  }
}

/** In the customer's order, or in the service's when there is none or it cannot be read. */
async function ordered(data: PoliciesResponse | undefined, ecn: string | undefined) {
  const policies = data?.policyDashboardItems ?? [];
  const positions = await ManagePolicyReorderStorage.getUserPreferredList(ecn).catch(() => []);
  const hasCustomOrder = positions.length > 0;
  return { data, displayList: reorderListAsPerUsersPreference(policies, positions), hasCustomOrder };
}
