import type { GestureResponderEvent } from 'react-native';

const doubleTap = 300; // milliseconds
let last = { at: -doubleTap, onTop: undefined as unknown };

/**
 * Whether a touch is the second of a double tap whose first one changed what is on top. It would open the page twice,
 * or press what came to lie there.
 */
export function isSecondTap({ nativeEvent }: GestureResponderEvent, onTop: unknown): boolean {
  const before = last;
  last = { at: nativeEvent.timestamp, onTop };
  return last.at - before.at < doubleTap && last.onTop !== before.onTop;
}
