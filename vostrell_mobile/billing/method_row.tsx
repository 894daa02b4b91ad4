/*
 * Draws a payment method as a row: a round icon, a title, an optional note and whatever the caller
 * puts at its end. rowOf derives the icon and title from a method, and its result can be spread
 * into MethodRow or into MethodButton, which wraps the same row in a button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FadingButton } from '../../vostrell_ui/buttons/fading_button';
import { GlyphCircle } from '../../vostrell_ui/choices/glyph_circle';
import type { IconName } from '../../vostrell_ui/icons';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import type { PaymentMethod } from '../services/billing/payment_method';

interface RowProps {
  icon: IconName;
  title: string;
  note?: string;
  /** The buttons at its end. */
  children?: ReactNode;
}

/** The icon and the title of a payment method's row. */
export const rowOf = (method: PaymentMethod | undefined): RowProps => ({
  icon: method?.type === 'CARD' ? 'card' : 'bank',
  title: method?.displayedInfo ?? '',
});

export const MethodRow = ({ icon, title, note, children }: RowProps) => (
  <View style={styles.row}>
    <GlyphCircle icon={icon} color={VLColors.green} borderColor={VLColors.green} size={44} />
    <View style={styles.texts}>
      <Copy text={title} fontSize={18} maxFontSizeMultiplier={1.2} />
      {note && <Copy text={note} fontSize={14} color={VLColors.accessibleGray} />}
    </View>
    {children}
  </View>
);

/** A row that is pressed as a whole. */
export const MethodButton = ({ onPressed, ...row }: RowProps & { onPressed(): void }) => (
  <FadingButton onPressed={onPressed}>
    <MethodRow {...row} />
  </FadingButton>
);

/**
 * The texts take the width that the icon and the children leave, which pushes the children to the
 * end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: VLColors.green25,
  },
  texts: { flex: 1, marginLeft: 15 },
});
