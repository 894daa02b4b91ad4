import { Bloc, Failure } from '../../../base/bloc';
import { isOutcomeUnknown } from '../../services/client/exceptions';
import type { IssuePolicyChangeResponse } from '../../services/policies/issue_policy_change_response';
import { changeFailureMessage, unconfirmedMessage } from '../failure_message';
import type { PendingChange } from '../pending_change';
import { PolicyChangesProvider } from '../policy_changes_provider';

export class IssuePolicyChange {
  constructor(readonly change: PendingChange) {}
}

interface IssueChangeState {
  readonly issued?: IssuePolicyChangeResponse;
  /** The answer to this or an earlier attempt was lost. No later failure tells what became of that attempt. */
  readonly mayBeIssued: boolean;
}

const submitAgain = unconfirmedMessage(
  'You can submit it again; it won’t be made twice. Or cancel, and check your policy.',
);

/** Issues the change that the customer has seen and confirmed. It is made with the page that does so. */
export class IssueChangeBloc extends Bloc<IssuePolicyChange, IssueChangeState> {
  get initialState(): IssueChangeState {
    return { mayBeIssued: false };
  }

  async *mapEventToState({ change }: IssuePolicyChange) {
    try {
      yield { issued: await PolicyChangesProvider.issuePolicyChange(change), mayBeIssued: false };
    } catch (error) {
      const mayBeIssued = this.state.mayBeIssued || isOutcomeUnknown(error);
      yield { mayBeIssued };
      yield new Failure(mayBeIssued ? submitAgain : changeFailureMessage(error), error);
    }
  }
}
