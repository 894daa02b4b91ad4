import { DragBar, type ResetDrag } from '../../../vostrell_ui/frame/drag_bar';

/** Files a claim, at the foot of whichever page is the last. After a failure the knob is back within two seconds. */
export const DragToSubmit = ({ onSubmit }: { onSubmit(resetDrag: ResetDrag): Promise<unknown> }) => (
  <DragBar
    dragText="Drag to submit claim"
    buttonText="Submit claim"
    icon="check"
    onConfirm={resetDrag => {
      setTimeout(resetDrag, 2000);
      return onSubmit(resetDrag);
    }}
  />
);
