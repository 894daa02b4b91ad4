/*
 * Draws a dialog with a coloured header, a body and the Cancel and OK buttons. It keeps no choice
 * itself: the caller passes in what to show and learns of the two buttons through callbacks.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DialogButton, dialogBox } from '../dialogs/adaptive_modal';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';

interface Props {
  title: string;
  /** The choice so far. */
  chosen: ReactNode;
  /**
   * A button does no more than call its callback; closing the dialog is up to the caller.
   */
  onCancel(): void;
  onOk(): void;
  children: ReactNode;
}

/** The frame of the calendar and the clock. */
export function PickerDialog({ title, chosen, onCancel, onOk, children }: Props) {
  const { primary } = useTheme();
  return (
    <View role="dialog" aria-modal aria-label={title} style={[dialogBox, styles.dialog]}>
      <View style={[styles.header, { backgroundColor: primary }]}>
        <Copy text={title} color={VLColors.white} fontSize={13} role="heading" />
        {chosen}
      </View>
      <ScrollView contentContainerStyle={styles.body}>{children}</ScrollView>
      <View style={styles.actions}>
        <DialogButton text="Cancel" onPressed={onCancel} />
        <DialogButton text="OK" onPressed={onOk} />
      </View>
    </View>
  );
}

/**
 * The body is what scrolls when 95% of the height is too little, so the header and the buttons
 * stay in sight.
 */
const styles = StyleSheet.create({
  dialog: { maxWidth: 340, maxHeight: '95%', overflow: 'hidden' },
  header: { paddingVertical: 16, paddingHorizontal: 24, gap: 4 },
  body: { padding: 12 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', padding: 8, gap: 8 },
});
