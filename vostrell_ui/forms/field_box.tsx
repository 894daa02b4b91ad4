import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLColors } from '../theme/colors';
import { VLFieldError, type VLFormField } from './form';

interface Props {
  field: VLFormField<any>;
  enabled?: boolean;
  children: ReactNode;
}

/** An entry, the line under it, and its error. */
export function FieldBox({ field: { view, errorText, errorId }, enabled = true, children }: Props) {
  const line = errorText !== undefined ? VLColors.redAccent : enabled ? VLColors.formsGray : VLColors.neutralCool1;
  return (
    <View ref={view}>
      <View style={[styles.box, { borderColor: line }]}>{children}</View>
      {errorText ? <VLFieldError message={errorText} id={errorId} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
});
