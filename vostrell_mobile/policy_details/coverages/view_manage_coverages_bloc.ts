import { Bloc, Failure } from '../../../base/bloc';
import { Model, list, object, or } from '../../../base/model';
import { stepFailureMessage } from '../../policy_changes/failure_message';
import type { PendingChange } from '../../policy_changes/pending_change';
import { priced, ratedChangeFields } from '../../policy_changes/policy_change_responses';
import { PolicyChangesProvider, ratingCall } from '../../policy_changes/policy_changes_provider';
import { ApiProvider, path } from '../../services/client/api_provider';
import type { PolicyChangePremium } from '../../services/policies/issue_policy_change_response';
import { Coverage, SelectedValue } from '../../services/policy_details/coverage';
import type { ManageCoverages } from './manage_coverages';

export class UpdateCoverages {
  constructor(
    readonly coverage: Coverage,
    /** The option that was chosen for it. */
    readonly value: string,
    readonly effectiveDate: string | undefined,
  ) {}
}

/** Has the choices so far rated once more, after a later one failed. */
export class RateChoices {
  readonly kind = 'RateChoices';
}

/** By their keys. */
type Coverages = ReadonlyMap<string, Coverage>;

export interface ViewManageCoveragesState extends PendingChange {
  readonly changeEffectiveDate?: string;
  /** What the customer has chosen so far; a choice that could not be rated is not among it. */
  readonly chosenCoverages: Coverages;
  /** All coverages as they were rated last. */
  readonly ratedCoverages: Coverages;
  readonly premium?: PolicyChangePremium;
  /** The last choice failed. Nobody knows what the service holds, so nothing may be submitted before it is rated. */
  readonly isInDoubt?: boolean;
}

/** How business events name this kind of change. */
export const coveragesUpdated = 'Coverages (Updated)';

export const coveragesUnavailable =
  'Our coverage management service is temporarily unavailable. Please try again later to edit your coverages.';

/** The coverages of one policy, from opening them until their change is submitted or given up. */
export class ViewManageCoveragesBloc extends Bloc<UpdateCoverages | RateChoices, ViewManageCoveragesState> {
  constructor(readonly policy: ManageCoverages) {
    super();
  }

  get initialState(): ViewManageCoveragesState {
    const { policyNumber } = this.policy.policySummary ?? {};
    return { policyNumber, chosenCoverages: new Map(), ratedCoverages: new Map() };
  }

  async *mapEventToState(event: UpdateCoverages | RateChoices) {
    let change = this.state;
    const chosenCoverages = new Map(change.chosenCoverages);
    try {
      if (event instanceof UpdateCoverages) {
        chosenCoverages.set(event.coverage.key, choice(event));
        change = await opened(change, event.effectiveDate);
      }
      const { coverages, premium } = priced(await updateCoverages(change, [...chosenCoverages.values()]));
      const ratedCoverages = new Map(coverages.map(rated => [rated.key, rated]));
      yield { ...change, chosenCoverages, ratedCoverages, premium, isInDoubt: false };
    } catch (error) {
      yield { ...change, isInDoubt: true };
      yield new Failure(stepFailureMessage(error, coveragesUnavailable), error);
    }
  }
}

/** The first choice opens the change that all of them belong to. */
async function opened(change: ViewManageCoveragesState, effectiveDate: string | undefined) {
  if (change.policyChangeId !== undefined) return change;
  const request = { policyNumber: change.policyNumber, effectiveDate };
  const { policyChangeId } = await PolicyChangesProvider.createPolicyChange(request);
  return { ...change, policyChangeId, changeEffectiveDate: effectiveDate };
}

/** Says no more of the coverage than which one it is and what was chosen. */
const choice = ({ coverage: { coverableId, coverageId, coverageLevel, selectedValue }, value }: UpdateCoverages) =>
  new Coverage({
    coverableId,
    coverageId,
    coverageLevel,
    coverageCost: [],
    terms: [],
    selectedValue: [new SelectedValue({ code: selectedValue.at(0)?.code, value })],
  });

class CoverageResponse extends Model({ ...ratedChangeFields, coverages: or(list(object(() => Coverage)), []) }) {}

/** The choices replace all that were sent before. */
async function updateCoverages({ policyChangeId }: PendingChange, choices: readonly Coverage[]) {
  const body = { coverages: choices.map(coverage => coverage.toJson()) };
  return CoverageResponse.fromJson(
    await ApiProvider.put({ ...ratingCall(path`policy-changes/${policyChangeId}/coverages`), body }),
  );
}
