/*
 * Lays out a padded, translucent white strip and the icon-over-caption items that go into it. The
 * strip only places its children in a row; each item claims an equal share through `flex: 1` and
 * carries its own press handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FadingButton } from '../buttons/fading_button';
import { GlyphCircle } from '../choices/glyph_circle';
import type { IconName } from '../icons';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';

/** The row of shortcuts at the top of a collection. */
export const BaseScrollActionBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>{children}</View>
);

interface ActionBarItemProps {
  icon: IconName;
  /** May hold a line break. */
  label: string;
  /** Of the ring. */
  color?: string;
  onPressed(): void;
}

/**
 * The caption keeps its line break, while the spoken name gets a space instead: "Pay\nbill" is
 * read as "Pay bill". A string pattern replaces the first match only, hence one break at most.
 */
export function ActionBarItem({ icon, label, color, onPressed }: ActionBarItemProps) {
  const { accent } = useTheme();
  return (
    <FadingButton semanticLabel={label.replace('\n', ' ')} onPressed={onPressed} style={styles.item}>
      <GlyphCircle icon={icon} color={VLColors.white} borderColor={color ?? accent} />
      <Copy text={label} color={VLColors.white} fontSize={13} maxFontSizeMultiplier={1.2} style={styles.label} />
    </FadingButton>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignItems: 'flex-start',
    paddingVertical: 24,
    paddingHorizontal: 8,
    backgroundColor: '#FFFFFF1A',
  },
  item: { flex: 1, alignItems: 'center', gap: 7, paddingHorizontal: 4 },
  label: { textAlign: 'center' },
});
