/*
 * Shows a wheel in a sheet and resolves to the value it stands at when Done is pressed. The
 * caller's build draws the wheel from the current value; the sheet keeps that value and draws
 * again when it changes.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ask } from '../../base/overlay';
import { readFrom } from '../../platform/accessibility/screen_reader';
import { TextButton } from '../buttons/text_button';
import { VLColors } from '../theme/colors';

interface Wheel<T> {
  start: T;
  /** Whether it can be closed without taking a value. */
  dismissible?: boolean;
  /**
   * Called at each render; it has to show the value it gets and report a turn through onChange, or
   * Done gives back a stale value.
   */
  build(value: T, onChange: (value: T) => void): ReactNode;
}

/** An iPhone's wheel at the foot of the screen; "Done" takes the value that it shows. */
export const askWithWheel = <T,>(wheel: Wheel<T>): Promise<T | undefined> =>
  ask<T>(answer => <WheelSheet {...wheel} onDone={answer} />, { at: 'bottom', dismissible: wheel.dismissible });

function WheelSheet<T>({ start, dismissible, build, onDone }: Wheel<T> & { onDone(value?: T): void }) {
  const { bottom } = useSafeAreaInsets();
  // Begins at start, so Done without a turn gives start back.
  const [value, setValue] = useState(start);
  return (
    <View style={[styles.sheet, { paddingBottom: bottom }]}>
      <View style={styles.bar}>
        {dismissible && <TextButton text="Cancel" onPressed={() => onDone()} />}
        <View style={styles.space} />
        <TextButton text="Done" onPressed={() => onDone(value)} />
      </View>
      <View ref={readFrom} collapsable={false}>
        {build(value, setValue)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: VLColors.white },
  bar: { flexDirection: 'row', paddingHorizontal: 10 },
  space: { flex: 1 },
});
