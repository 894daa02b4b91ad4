import { useEffect, useState } from 'react';
import type { Failure } from '../../../base/bloc';
import { useBlocState } from '../../../base/bloc_react';
import { useSend } from '../../common/use_send';
import { isNoLongerOpen, leaveUnconfirmed } from '../leave_change';
import type { PendingChange } from '../pending_change';
import { IssueChangeBloc, IssuePolicyChange } from './issue_change_bloc';

/**
 * How every flow issues its change. After a lost answer it may be issued again, which the service does once at most,
 * but it can no longer be altered or given up: whoever leaves the page is taken to the policy, and warned.
 */
export function useIssueChange(change: PendingChange, { spinner = true } = {}) {
  const [bloc] = useState(() => new IssueChangeBloc());
  useEffect(() => () => bloc.close(), [bloc]);
  const send = useSend(bloc);

  /** At this moment; not for drawing. */
  const mayBeIssued = () => bloc.state.mayBeIssued;

  /** `showFailure` does not hear of a failure that ends the flow. */
  const issue = (showFailure: (failure: Failure) => void) =>
    send(new IssuePolicyChange(change), {
      spinner,
      showFailure: failure =>
        mayBeIssued() && isNoLongerOpen(failure.cause) ? leaveUnconfirmed(change) : showFailure(failure),
    });

  /** Stands in place of every way out of the page; there is none while no answer was lost. */
  const onlyWayOut = useBlocState(bloc).mayBeIssued ? () => leaveUnconfirmed(change) : undefined;

  return { issue, mayBeIssued, onlyWayOut };
}
