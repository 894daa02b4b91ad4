/*
 * Draws a strip 50 points high with a dot for each page and room for something at its right end.
 * The caller gives it the same controller as its `Pager`, which keeps dots and pages in step.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { DotsIndicator } from '../common/pager/dots_indicator';
import type { PageController } from '../common/pager/page_controller';

interface DotsBarProps {
  controller: PageController;
  pageCount: number;
  /**
   * Left out while the dots must not lead anywhere, as in the walkthrough before the visitor has
   * agreed.
   */
  onDotTap?(page: number): void;
  /** Stands at the right end. */
  children?: ReactNode;
}

/** The strip above pages that a visitor swipes through. */
export const DotsBar = ({ controller, pageCount, onDotTap, children }: DotsBarProps) => (
  <View style={styles.bar}>
    <DotsIndicator
      pageController={controller}
      dotCount={pageCount}
      activeColor={VLColors.white}
      inactiveColor="#FFFFFF3D"
      onDotTap={onDotTap}
    />
    <View style={styles.end}>{children}</View>
  </View>
);

/**
 * `end` is positioned absolutely, so a button that comes or goes there does not move the dots.
 */
const styles = StyleSheet.create({
  bar: { height: 50, justifyContent: 'center' },
  end: { position: 'absolute', right: 8 },
});
