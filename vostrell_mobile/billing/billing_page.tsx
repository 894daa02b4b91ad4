import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLDragButton } from '../../vostrell_ui/drag_to_confirm';
import { BottomActionBar } from '../../vostrell_ui/frame/bottom_action_bar';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { WizardPage, type WizardPageProps } from '../common/pages/wizard_page';

/** The frame of the pages on which the customer pays or changes something. */
export const BillingPage = <Values,>(page: Omit<WizardPageProps<Values>, 'color'>) => (
  <WizardPage {...page} color={VLColors.green} />
);

/** Lets the knob be dragged again. */
export type ResetDrag = () => void;

interface DragBarProps extends Partial<Omit<ComponentProps<typeof VLDragButton>, 'onConfirm'>> {
  /** The knob returns when this has ended. A `send` that fails never ends, so the knob is reset behind its alert. */
  onConfirm(resetDrag: ResetDrag): Promise<unknown>;
}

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

export const Paragraphs = ({ heading, texts }: { heading: string; texts: readonly string[] }) => (
  <View style={styles.paragraphs}>
    <Copy text={heading} fontSize={22} fontWeight="600" color={VLColors.green} role="heading" />
    {texts.map(text => (
      <Copy key={text} text={text} />
    ))}
  </View>
);

const styles = StyleSheet.create({ paragraphs: { gap: 15, marginBottom: 40 } });
