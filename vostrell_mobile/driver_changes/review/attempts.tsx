import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { ContentSpinner } from '../../../vostrell_ui/notices/content_spinner';
import { SystemDown } from '../../../vostrell_ui/notices/system_error';
import { generalChangeMessage } from '../../policy_changes/failure_message';
import { discardChange } from '../../policy_changes/leave_change';
import { reportChange } from '../../policy_changes/pending_change';
import { type DriverChange, describeChange } from '../driver_change';

const retriesAllowed = 4;

interface Attempts<Outcome> {
  attempt(): Promise<Outcome>;
  hasFailed(outcome: Outcome): boolean;
  /** Runs once for each answer. */
  onOutcome(outcome: Outcome): void;
  /** Ends the flow when the last retry has failed too. */
  onLastFailure(outcome: Outcome): unknown;
}

/** Makes an attempt when the page opens, and another at each `retry`. There is no outcome while one is under way. */
export function useAttempts<Outcome>({ attempt, hasFailed, onOutcome, onLastFailure }: Attempts<Outcome>) {
  const [outcome, setOutcome] = useState<Outcome>();
  const failures = useRef(0);

  const take = (answer: Outcome) => {
    setOutcome(answer);
    onOutcome(answer);
    if (hasFailed(answer) && ++failures.current > retriesAllowed) onLastFailure(answer);
  };
  const begin = useEffectEvent(() => attempt().then(take));
  useEffect(() => void begin(), []);

  const retry = () => {
    setOutcome(undefined);
    void attempt().then(take);
  };
  return { outcome, retry: outcome && hasFailed(outcome) ? retry : undefined };
}

/** Tells the customer and the insurer that the change cannot be made, deletes it, and leaves the flow. */
export async function giveUp(change: DriverChange, leave: () => void) {
  if (!(await showAlert({ message: generalChangeMessage, dismissible: false, backCloses: false }))) return;
  reportChange('UNSUCCESSFUL_POLICY_CHANGE', change, describeChange(change));
  discardChange(change.policyChangeId);
  leave();
}

const pullToRetry =
  'Our system must be down temporarily. Please swipe down to try again now or Press cancel to try again later.';

/** Stands in place of the answer that has not come, or not yet. */
export const NoAnswer = ({ hasFailed, text = pullToRetry }: { hasFailed: boolean; text?: string }) =>
  hasFailed ? <SystemDown text={text} /> : <ContentSpinner />;
