/*
 * Wraps a `ScrollView` and lays an arrow over its corner while it stands at the top and more
 * content follows. Layout, content size and scrolling each feed one state, and the arrow is
 * derived from all three. The wrapper's own handlers come after the spread props, so an `onScroll`
 * or `onLayout` from a caller is replaced.
 */
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { allowKeyboardScroll } from '../../platform/accessibility/keyboard_scroll';
import { Icon } from '../icons';
import { VLColors } from '../theme/colors';

/** The scrolling part of a dialog. An arrow says that more follows, since the fold may fall between two entries. */
export function DialogScroll(scroll: ScrollViewProps) {
  const scroller = useRef<ScrollView>(null);
  // Infinity keeps the arrow away until the first layout. After that, in a frame of 300, content
  // of 312 shows none and content of 313 does.
  const [height, setHeight] = useState(Infinity);
  const [contentHeight, setContentHeight] = useState(0);
  const [isAtTop, setIsAtTop] = useState(true);
  return (
    <View style={styles.frame}>
      <ScrollView
        {...scroll}
        ref={scroller}
        style={[styles.scroll, scroll.style]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_width, contentHeight) => {
          setContentHeight(contentHeight);
          allowKeyboardScroll(scroller.current);
        }}
        onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y < slack)}
        scrollEventThrottle={100}
      />
      {isAtTop && contentHeight > height + slack && (
        <View aria-hidden style={styles.arrow}>
          <Icon name="expand" color={VLColors.accessibleGray} />
        </View>
      )}
    </View>
  );
}

/** So little is only the space under the last entry. */
const slack = 12;

/**
 * `flexGrow: 0` keeps a short list as low as its content, and the frame's `flexShrink` lets a long
 * one scroll.
 */
const styles = StyleSheet.create({
  frame: { flexShrink: 1 },
  scroll: { flexGrow: 0 },
  arrow: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    padding: 2,
    borderRadius: 20,
    backgroundColor: VLColors.white,
    boxShadow: '0 1px 4px #0005',
    pointerEvents: 'none',
  },
});
