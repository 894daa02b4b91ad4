/*
 * Draws the accident steps as a list of checkboxes. It keeps no state: the parent passes in how
 * many steps are done, and a tap hands back the new number for the parent to store.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../../vostrell_ui/icons';
import { pressable } from '../../../vostrell_ui/pressable';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

/**
 * Follows the order of the guided pages, whose index becomes the number of ticked steps. A step
 * moved here must move there too.
 */
const steps = [
  'Get medical help for anyone who is hurt.',
  "Move out of harm's way, but do not leave the scene of the accident.",
  'Notify police of the accident.',
  'If other people are involved, get their information.',
  'Take photos of scene, including damage.',
  'Do not leave the scene until instructed by police.',
];

const done = { name: 'done', color: VLColors.green } as const;
const open = { name: 'notDone', color: VLColors.neutralCool1 } as const;

interface Props {
  /**
   * Counted from the top: 3 ticks the indexes 0, 1 and 2. Tapping the first step then reports 1,
   * which unticks the other two.
   */
  completedSteps: number;
  onCompleted(steps: number): void;
}

/** Ticking a step ticks all before it. */
export const AccidentChecklistListView = ({ completedSteps, onCompleted }: Props) => (
  <View>
    {steps.map((step, index) => (
      <Pressable
        key={step}
        role="checkbox"
        aria-checked={index < completedSteps}
        {...pressable(() => onCompleted(index + 1))}
        style={styles.step}
      >
        <Icon {...(index < completedSteps ? done : open)} size={36} />
        <Copy text={step} fontSize={18} style={styles.text} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 14 },
  text: { flex: 1 },
});
