import { type ReactNode, createContext, useContext, useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { allowKeyboardScroll } from '../../platform/accessibility/keyboard_scroll';
import { RefreshButton, type Refreshable, useRefreshControl } from './refresh';

type ScrollIntoView = (view: View | null) => void;
const ScrollContext = createContext<ScrollIntoView>(() => {});
/** Brings an element of the page into view, with the caption above it; one that shows already stays where it is. */
export const useScrollIntoView = () => useContext(ScrollContext);

interface DefaultPageScrollProps extends Refreshable {
  children: ReactNode;
  /** The space around the content, and how it is laid out. */
  insets?: ViewStyle;
}

/** The scrolling body of a page. A short one still fills the height, so that flexible space can push to the bottom. */
export function DefaultPageScroll({ children, insets, ...refresh }: DefaultPageScrollProps) {
  const refreshControl = useRefreshControl(refresh);
  const frame = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const scrollIntoView: ScrollIntoView = async view => {
    const scroller = frame.current?.getNativeScrollRef() as unknown as View | null;
    if (!view || !scroller || !content.current) return;
    const [shown, whole, target] = await Promise.all([scroller, content.current, view].map(placeOf));
    const room = shown.height - target.height;
    const place = target.top - shown.top;
    if (place >= captionHeight && place <= room) return;
    const above = Math.max(captionHeight, 0.2 * room);
    frame.current?.scrollTo({ y: Math.max(0, target.top - whole.top - above), animated: true });
  };
  return (
    <ScrollContext value={scrollIntoView}>
      <ScrollView
        ref={frame}
        style={styles.fill}
        contentContainerStyle={styles.grow}
        keyboardShouldPersistTaps="handled"
        refreshControl={refreshControl}
        onContentSizeChange={() => allowKeyboardScroll(frame.current)}
      >
        <View ref={content} style={[styles.grow, insets]}>
          <RefreshButton {...refresh} />
          {children}
        </View>
      </ScrollView>
    </ScrollContext>
  );
}

const captionHeight = 50;

const placeOf = (view: View) =>
  new Promise<{ top: number; height: number }>(resolve =>
    view.measureInWindow((_x, top, _width, height) => resolve({ top, height })),
  );

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
});
