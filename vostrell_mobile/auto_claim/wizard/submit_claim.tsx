import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { VLDragButton } from '../../../vostrell_ui/drag_to_confirm';
import { BottomActionBar } from '../../../vostrell_ui/frame/bottom_action_bar';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { settings } from '../../settings';
import type { AutoClaimState } from '../auto_claim_state';

/** The foot of whichever page is the last. The knob comes back within two seconds, for another try. */
export const DragToSubmit = ({ onSubmit }: { onSubmit(resetDrag: () => void): unknown }) => (
  <BottomActionBar>
    <VLDragButton
      dragText="Drag to submit claim"
      buttonText="Submit claim"
      icon="check"
      onConfirm={reset => {
        setTimeout(reset, 2000);
        onSubmit(reset);
      }}
    />
  </BottomActionBar>
);

export const mayBeSubmittedWarning = ({ autoClaimData }: AutoClaimState) =>
  mayHaveGoneThrough(
    `your claim ${autoClaimData.claimNumber}`,
    `Before you start a new claim, check for our confirmation email or call us at ${settings.phone.claimsAndRoadside}.`,
  );

export const showSubmissionFailed = (claim: AutoClaimState) =>
  void showAlert({
    message: claim.mayBeSubmitted
      ? `${mayBeSubmittedWarning(claim)} You can also submit this one again.`
      : 'Submission failed. You may not be connected to the Internet. Please check your connection and try again.',
  });
