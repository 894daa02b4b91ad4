import { Reports } from '../common/reports';
import { CtmEventRequest } from '../telemetry/ctm_events_bloc';

/** A change as its pages know it. */
export interface PendingChange {
  policyNumber?: string;
  /** None until the service has opened the change. */
  policyChangeId?: string;
  /** Whether it began at the signed-in home rather than at the policy's details. */
  isFromPolicyScroll?: boolean;
}

export const isCalifornia = ({ policyState }: { policyState?: string }) => policyState === 'CA';

/** Tells the insurer how a change ended; `actionCaptured` names the change, or the page that was left. */
export const reportChange = (
  ctmEventType: CtmEventRequest['ctmEventType'],
  { policyNumber, policyChangeId }: PendingChange,
  actionCaptured: string,
) =>
  Reports.submitCtmEvent(
    new CtmEventRequest({
      agreementNumber: policyNumber,
      ctmEventType,
      actionCaptured,
      confirmationNumber: policyChangeId,
    }),
  );
