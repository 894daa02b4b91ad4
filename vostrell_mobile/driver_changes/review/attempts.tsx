import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useBloc } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { ContentSpinner } from '../../../vostrell_ui/notices/content_spinner';
import { SystemDown } from '../../../vostrell_ui/notices/system_error';
import { useSend } from '../../common/use_send';
import { generalChangeMessage } from '../../policy_changes/failure_message';
import { discardChange } from '../../policy_changes/leave_change';
import { reportChange } from '../../policy_changes/pending_change';
import { DriverBloc, DriverErrorState, type DriverEvent, type DriverState } from '../driver_bloc';
import { getCtmDisplayNames } from '../driver_change';

const retriesAllowed = 4;

interface Attempts {
  event: DriverEvent;
  /** Runs once for each answer. */
  onOutcome(outcome: DriverState): void;
  /** Leaves the flow after the change was given up. */
  onGivenUp(): void;
}

/**
 * Sends the event when the page opens, and again at each `retry`. When the last retry has failed too, the customer is
 * told and the change is given up. There is no outcome while an attempt is under way.
 */
export function useAttempts({ event, onOutcome, onGivenUp }: Attempts) {
  const send = useSend(useBloc(DriverBloc));
  const [outcome, setOutcome] = useState<DriverState>();
  const failures = useRef(0);

  const take = async (state: DriverState) => {
    setOutcome(state);
    onOutcome(state);
    if (!(state instanceof DriverErrorState) || ++failures.current <= retriesAllowed) return;
    if (!(await showAlert({ message: generalChangeMessage, dismissible: false, backCloses: false }))) return;
    reportChange('UNSUCCESSFUL_POLICY_CHANGE', state.change, getCtmDisplayNames(state.change));
    discardChange(state.change.policyChangeId);
    onGivenUp();
  };
  const attempt = () => send(event, { spinner: false }).then(take);
  const begin = useEffectEvent(attempt);
  useEffect(() => void begin(), []);

  const retry = () => {
    setOutcome(undefined);
    void attempt();
  };
  return { outcome, retry: outcome instanceof DriverErrorState ? retry : undefined };
}

const pullToRetry =
  'Our system must be down temporarily. Please swipe down to try again now or Press cancel to try again later.';

/** Stands in place of the answer that has not come, or not yet. */
export const NoAnswer = ({ hasFailed, text = pullToRetry }: { hasFailed: boolean; text?: string }) =>
  hasFailed ? <SystemDown text={text} /> : <ContentSpinner />;
