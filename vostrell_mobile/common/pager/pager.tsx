import { type ReactElement, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, useWindowDimensions } from 'react-native';
import { InPager } from '../../../base/place_in_stack';
import { allowKeyboardScroll } from '../../../platform/accessibility/keyboard_scroll';
import { Beneath } from '../../../platform/screen/layers';
import { type PageController, usePage } from './page_controller';

/** Nobody swipes this often before signing out. */
const endlessPages = 600;
/** Where an endless pager begins: its first page, with as many pages before it as after it. */
export const endlessStart = endlessPages / 2;

interface Props {
  controller: PageController;
  pages: readonly ReactElement[];
  /** The pages follow one another in a circle. */
  endless?: boolean;
  canSwipe?: boolean;
}

/**
 * Pages side by side, each as wide as the pager. The one in view and its neighbours are drawn, and only the one in
 * view can be reached.
 */
export function Pager({ controller, pages, endless = false, canSwipe = true }: Props) {
  const scroller = useRef<ScrollView>(null);
  const page = usePage(controller);
  const [width, setWidth] = useState(useWindowDimensions().width);
  const [start] = useState(() => ({ x: controller.page * width, y: 0 }));
  const count = endless ? endlessPages : pages.length;
  const first = Math.max(page - 1, 0);
  const last = Math.min(page + 1, count - 1);

  const scroll = useEffectEvent((to: number, animated: boolean) => {
    scroller.current?.scrollTo({ x: to * width, animated });
    if (!animated) controller.moved(to);
  });
  /** A jump draws its page first and scrolls then; a browser would snap back from the gap that stands there now. */
  const [jumps, setJumps] = useState(0);
  const turn = useEffectEvent((to: number, animated: boolean) => {
    if (animated) return scroll(to, true);
    controller.moved(to);
    setJumps(jumps + 1);
  });
  useLayoutEffect(() => controller.attach((to, animated) => turn(to, animated)), [controller]);
  useLayoutEffect(() => scroll(controller.page, false), [controller, width, jumps]);
  useEffect(() => allowKeyboardScroll(scroller.current), [page]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      contentOffset={start}
      scrollEnabled={canSwipe}
      bounces={endless}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)} // a covered page has none in a browser
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        // While the pager changes its width, its pages still have the earlier one.
        if (Math.round(layoutMeasurement.width) === Math.round(width)) controller.moved(contentOffset.x / width);
      }}
      contentContainerStyle={styles.full}
    >
      <View key="before" style={{ width: first * width }} />
      {Array.from({ length: last - first + 1 }, (_, offset) => first + offset).map(index => (
        <View key={index % pages.length} aria-hidden={index !== page} style={[styles.full, { width }]}>
          <Beneath covered={index !== page}>
            <InPager value={index === page}>{pages[index % pages.length]}</InPager>
          </Beneath>
        </View>
      ))}
      <View key="after" style={{ width: (count - 1 - last) * width }} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ full: { height: '100%' } });
