import { Bloc } from '../../base/bloc';
import { MobileException, isOutcomeUnknown } from '../services/client/exceptions';
import type { IssuePolicyChangeResponse } from '../services/policies/issue_policy_change_response';
import type { PendingChange } from './pending_change';
import { PolicyChangesProvider } from './policy_changes_provider';

export class IssuePolicyChange {
  constructor(readonly change: PendingChange) {}
}

export interface IssueChangeState {
  readonly issued?: IssuePolicyChangeResponse;
  /** What the call failed with; each kind of change has its own words for it. */
  readonly error?: unknown;
  /** The answer to this or an earlier attempt was lost. No later failure tells what became of that attempt. */
  readonly mayBeIssued: boolean;
}

/** Issues the change that the customer has seen and confirmed. It is made with the page that does so. */
export class IssueChangeBloc extends Bloc<IssuePolicyChange, IssueChangeState> {
  get initialState(): IssueChangeState {
    return { mayBeIssued: false };
  }

  async *mapEventToState({ change }: IssuePolicyChange) {
    try {
      yield { issued: await PolicyChangesProvider.issuePolicyChange(change), mayBeIssued: false };
    } catch (error) {
      const isUnreadable = !(error instanceof MobileException);
      yield { error, mayBeIssued: this.state.mayBeIssued || isOutcomeUnknown(error) || isUnreadable };
    }
  }
}
