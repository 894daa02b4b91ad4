import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';

interface SortableListProps<Item> {
  items: Item[];
  draw(item: Item): ReactElement;
  onSorted(items: Item[]): void;
  /** Stands above the items and scrolls with them. */
  header: ReactNode;
  /** The space around header and items. */
  insets?: ViewStyle;
}

/** A scrolling list whose items are pressed, held and dragged to another place. */
export function SortableList<Item extends { key: string }>({
  items,
  draw,
  onSorted,
  header,
  insets,
}: SortableListProps<Item>) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  return (
    <GestureHandlerRootView style={styles.fill}>
      <Animated.ScrollView ref={scroller} contentContainerStyle={insets}>
        {header}
        <Sortable.Grid
          data={items}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => draw(item)}
          onDragEnd={({ data }) => onSorted(data)}
          rowGap={10}
          overDrag="vertical"
          scrollableRef={scroller}
        />
      </Animated.ScrollView>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
