import { Bloc } from '../../base/bloc';
import type { IssuePolicyChangeResponse } from '../services/policies/issue_policy_change_response';
import type { PendingChange } from './pending_change';
import { PolicyChangesProvider } from './policy_changes_provider';

export class IssuePolicyChange {
  constructor(readonly change: PendingChange) {}
}

interface IssueChangeState {
  readonly issued?: IssuePolicyChangeResponse;
  /** What the call failed with; each kind of change has its own words for it. */
  readonly error?: unknown;
}

/** Issues the change that the customer has seen and confirmed. */
export class IssueChangeBloc extends Bloc<IssuePolicyChange, IssueChangeState> {
  get initialState(): IssueChangeState {
    return {};
  }

  async *mapEventToState({ change }: IssuePolicyChange) {
    try {
      yield { issued: await PolicyChangesProvider.fetchIssuePolicyChangeData(change) };
    } catch (error) {
      yield { error };
    }
  }
}
