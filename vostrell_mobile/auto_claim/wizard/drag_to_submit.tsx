import { VLDragButton } from '../../../vostrell_ui/drag_to_confirm';
import { BottomActionBar } from '../../../vostrell_ui/frame/bottom_action_bar';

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
