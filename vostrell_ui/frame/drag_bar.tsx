import type { ComponentProps } from 'react';
import { VLDragButton } from '../drag_to_confirm';
import { BottomActionBar } from './bottom_action_bar';

/** Lets the knob be dragged again. */
export type ResetDrag = () => void;

interface DragBarProps extends Partial<Omit<ComponentProps<typeof VLDragButton>, 'onConfirm'>> {
  /** The knob returns when this has ended. It never ends after a `send` that failed, which has to reset the knob. */
  onConfirm(resetDrag: ResetDrag): Promise<unknown>;
}

/** The foot of a page that ends in a payment, a claim or another step that counts. */
export const DragBar = ({ onConfirm, ...drag }: DragBarProps) => (
  <BottomActionBar>
    <VLDragButton
      dragText="Drag to confirm"
      buttonText="Submit"
      {...drag}
      onConfirm={reset => onConfirm(reset).finally(reset)}
    />
  </BottomActionBar>
);
