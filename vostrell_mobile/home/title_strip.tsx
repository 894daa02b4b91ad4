import { useState } from 'react';
import { PanResponder, Pressable, StyleSheet, View, useWindowDimensions } from 'react-native';
import { withRole } from '../../platform/accessibility/with_role';
import { clipped } from '../../platform/screen/clipped';
import { pressable } from '../../vostrell_ui/pressable';
import { Copy } from '../../vostrell_ui/text/text';
import { NamedIcon } from '../common/collections/named_icon';
import { type PageController, usePagePosition } from '../common/pager/page_controller';

interface TitleStripProps {
  controller: PageController;
  /** One for each of the pages that follow one another in a circle. */
  titles: readonly string[];
  /** How many things need attention, by title. */
  counts: Partial<Record<string, number>>;
}

/** The titles of the pages; they move along with the pages, and a tap or a swipe on them turns the page. */
export function TitleStrip({ controller, titles, counts }: TitleStripProps) {
  const position = usePagePosition(controller);
  const width = useWindowDimensions().width * 0.44;
  const [swipes] = useState(() => turnOnSwipe(controller));
  const page = Math.round(position);
  const isOutside = (index: number) => Math.abs(index - page) > 1;
  return (
    <View role="tablist" style={[styles.strip, clipped]} {...swipes.panHandlers}>
      {[page - 2, page - 1, page, page + 1, page + 2].map(index => (
        <Pressable
          key={index}
          {...withRole('tab')}
          aria-selected={index === page}
          aria-hidden={isOutside(index)}
          tabIndex={isOutside(index) ? -1 : 0}
          {...pressable(() => controller.animateToPage(index))}
          style={[styles.title, { width, transform: [{ translateX: (index - position) * width }] }]}
        >
          <Title text={titles[index % titles.length]} counts={counts} />
        </Pressable>
      ))}
    </View>
  );
}

function Title({ text, counts }: { text: string } & Pick<TitleStripProps, 'counts'>) {
  const label = <Copy text={text} fontSize={27} fontWeight="300" maxFontSizeMultiplier={1.2} numberOfLines={1} />;
  const count = counts[text];
  return count ? <NamedIcon label={label} count={count} /> : label;
}

const turnOnSwipe = (controller: PageController) =>
  PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > Math.abs(dy),
    onPanResponderRelease: (_, { dx }) => controller.animateToPage(controller.page - Math.sign(dx)),
  });

const styles = StyleSheet.create({
  strip: {
    width: '100%',
    height: 60,
    alignItems: 'center',
    userSelect: 'none',
  },
  title: { position: 'absolute', bottom: 0, height: 50, alignItems: 'center', justifyContent: 'center' },
});
