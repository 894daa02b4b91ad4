import { Easing, Pressable, StyleSheet, View } from 'react-native';
import { lerp } from './blend';
import { type PageController, usePagePosition } from './page_controller';

interface Props {
  pageController: PageController;
  dotCount: number;
  activeColor: string;
  inactiveColor: string;
  onDotTap?(page: number): void;
}

const easeOut = Easing.bezier(0, 0, 0.58, 1);

/** One dot for each page; the highlight slides along as the customer swipes. */
export function DotsIndicator({ pageController, dotCount, activeColor, inactiveColor, onDotTap }: Props) {
  const position = usePagePosition(pageController);
  const colorOf = (page: number) =>
    lerp(inactiveColor, activeColor, easeOut(Math.max(0, 1 - Math.abs(position - page))));
  return (
    <View style={styles.row}>
      {Array.from({ length: dotCount }, (_, page) => (
        <Pressable
          key={page}
          role="button"
          aria-label={`go to page ${page + 1}`}
          aria-current={page === Math.round(position) ? 'page' : undefined}
          disabled={!onDotTap}
          hitSlop={{ top: 15, bottom: 15 }}
          onPress={() => onDotTap?.(page)}
          style={styles.slot}
        >
          <View style={[styles.dot, { backgroundColor: colorOf(page) }]} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  slot: { width: 15, height: 15, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
