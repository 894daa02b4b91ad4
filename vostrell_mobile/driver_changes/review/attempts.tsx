import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Failure } from '../../../base/bloc';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { ContentSpinner } from '../../../vostrell_ui/notices/content_spinner';
import { SystemDown } from '../../../vostrell_ui/notices/system_error';
import { generalChangeMessage } from '../../policy_changes/failure_message';
import { discardChange } from '../../policy_changes/leave_change';
import { reportChange } from '../../policy_changes/pending_change';
import { type DriverChange, describeChange } from '../driver_change';

const retriesAllowed = 4;

interface Attempts<Answer> {
  attempt(showFailure: (failure: Failure) => void): Promise<Answer>;
  onSuccess?(): void;
  onFailure(): void;
  /** Ends the flow when the last retry has failed too. */
  onLastFailure(): unknown;
}

/** Makes an attempt when the page opens, and another at each `retry`. One under way has neither answer nor failure. */
export function useAttempts<Answer>({ attempt, onSuccess, onFailure, onLastFailure }: Attempts<Answer>) {
  const [answer, setAnswer] = useState<Answer>();
  const [failure, setFailure] = useState<Failure>();
  const failures = useRef(0);

  const fail = (failure: Failure) => {
    setFailure(failure);
    onFailure();
    if (++failures.current > retriesAllowed) onLastFailure();
  };
  const succeed = (answer: Answer) => {
    setAnswer(answer);
    onSuccess?.();
  };
  const begin = useEffectEvent(() => attempt(fail).then(succeed));
  useEffect(() => void begin(), []);

  const retry = () => {
    setFailure(undefined);
    void attempt(fail).then(succeed);
  };
  return { answer, failure, retry: failure && retry };
}

/** Tells the customer and the insurer that the change cannot be made, deletes it, and leaves the flow. */
export async function giveUp(change: DriverChange, leave: () => void) {
  if (!(await showAlert({ message: generalChangeMessage, dismissible: false, backCloses: false }))) return;
  reportChange('UNSUCCESSFUL_POLICY_CHANGE', change, describeChange(change));
  discardChange(change.policyChangeId);
  leave();
}

/** Stands in place of the answer that has not come, or not yet. */
export const NoAnswer = ({ failureText }: { failureText: string | undefined }) =>
  failureText ? <SystemDown text={failureText} /> : <ContentSpinner />;
