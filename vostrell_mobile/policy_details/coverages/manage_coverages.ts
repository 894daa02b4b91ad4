import type { PolicySummary } from '../../services/policy_details/auto_policy_details';
import type { CoveragesResponse } from '../../services/policy_details/coverage';

/** What the coverages of a policy are opened with. */
export interface ManageCoverages {
  coverages: CoveragesResponse;
  /** Else they are only shown. */
  canManageCoverages: boolean;
  /** The vehicle that shows first. */
  vehicleIndex: number;
  policySummary: PolicySummary | undefined;
}
