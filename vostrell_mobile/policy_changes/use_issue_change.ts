import { useEffect, useState } from 'react';
import { useBlocState } from '../../base/bloc_react';
import { useSend } from '../common/use_send';
import { IssueChangeBloc, type IssueChangeState, IssuePolicyChange } from './issue_change_bloc';
import { isNoLongerOpen, leaveUnconfirmed } from './leave_change';
import type { PendingChange } from './pending_change';

/**
 * How every flow issues its change. After a lost answer it may be issued again, which the service does once at most,
 * but it can no longer be altered or given up: whoever leaves the page is taken to the policy, and warned.
 */
export function useIssueChange(change: PendingChange, { spinner = true } = {}) {
  const [bloc] = useState(() => new IssueChangeBloc());
  useEffect(() => () => bloc.close(), [bloc]);
  const { mayBeIssued } = useBlocState(bloc);
  const send = useSend(bloc);

  /** Does not come back when the attempt has ended the flow. */
  const issue = () =>
    new Promise<IssueChangeState>(async resolve => {
      const outcome = await send(new IssuePolicyChange(change), { spinner });
      if (outcome.mayBeIssued && isNoLongerOpen(outcome.error)) leaveUnconfirmed(change);
      else resolve(outcome);
    });

  /** Stands in place of every way out of the page; there is none while no answer was lost. */
  const onlyWayOut = mayBeIssued ? () => leaveUnconfirmed(change) : undefined;

  return { issue, mayBeIssued, onlyWayOut };
}
