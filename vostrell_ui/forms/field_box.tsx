/*
 * Frames the control of a field and shows the outcome of its check, taking everything from the
 * field object and keeping no state itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';
import { VLFieldError, type VLFormField } from './field';

interface Props {
  field: VLFormField<any>;
  enabled?: boolean;
  children: ReactNode;
}

/** An entry, the line under it, and its error. */
export function FieldBox({ field: { view, errorText, errorId }, enabled = true, children }: Props) {
  const { error } = useTheme();
  // An error outranks the disabled look. Empty text is an error too: it colours the line, though
  // `VLFieldError` then draws nothing below.
  const line = errorText !== undefined ? error : enabled ? VLColors.formsGray : VLColors.neutralCool1;
  return (
    <View ref={view}>
      <View style={[styles.box, { borderColor: line }]}>{children}</View>
      <VLFieldError message={errorText} id={errorId} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
});
