/*
 * Draws the repair shops as numbered tiles, in the order in which they are given, and scrolls to
 * the one marked on the map. The marked ID is turned into an index, which drives both the
 * highlight and the scrolling. Taps go back to the parent with the shop itself, and nothing is
 * sorted or stored here. Placeholder tiles for the time of loading are exported alongside.
 */
import { useEffect, useRef } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../../../vostrell_ui/icons';
import { LoadingBoxLayout } from '../../../../vostrell_ui/notices/loading_box_layout';
import { Copy } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import type { RepairShop } from '../models/repair_shop';

interface ShopTilesProps {
  shops: readonly RepairShop[];
  /** The shop whose marker was tapped; it scrolls into view, below the one before it. */
  markedShopID?: string;
  onTap(shop: RepairShop): void;
}

export function ShopTiles({ shops, markedShopID, onTap }: ShopTilesProps) {
  const list = useRef<FlatList<RepairShop>>(null);
  // Without a mark, or when the marked shop is not in the list, this is -1: no tile is highlighted
  // and nothing scrolls.
  const marked = markedShopID === undefined ? -1 : shops.findIndex(({ shopID }) => shopID === markedShopID);
  useEffect(() => {
    // Shop 5 has index 4, so the list scrolls to index 3 and the marked tile comes second; index 0
    // stays 0. The effect depends on the index, so marking the same shop again does not scroll
    // back to it.
    if (marked >= 0) list.current?.scrollToIndex({ index: Math.max(0, marked - 1) });
  }, [marked]);
  // extraData tells the list that its rows depend on the mark, which is not part of data. The
  // empty onScrollToIndexFailed lets a jump to a row not yet measured pass, where FlatList would
  // otherwise throw.
  return (
    <FlatList
      ref={list}
      data={shops}
      extraData={marked}
      initialNumToRender={shops.length} // only what is drawn can be scrolled to
      onScrollToIndexFailed={() => {}}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item, index }) => (
        <RepairShopTile shop={item} index={index} isMarked={index === marked} onTap={() => onTap(item)} />
      )}
    />
  );
}

/** Not the hyphen of "37-10 Main Street". */
const dashAfterStreet = /\s-|-\s/;

interface RepairShopTileProps {
  shop: RepairShop;
  index: number;
  isMarked: boolean;
  onTap(): void;
}

function RepairShopTile({ shop, index, isMarked, onTap }: RepairShopTileProps) {
  const { shopName = '', primaryAddress, workNumber, proximateDistance } = shop;
  // '37-10 Main Street - Harrisburg' becomes '37-10 Main Street', since only a dash with a space
  // beside it splits. A missing address or number leaves no blank line.
  const lines = [primaryAddress?.displayName?.split(dashAfterStreet)[0], workNumber].filter(Boolean);
  return (
    <Pressable
      role="button"
      onPress={onTap}
      style={[styles.tile, index > 0 && styles.ruled, isMarked && styles.marked]}
    >
      <View style={styles.words}>
        <Copy text={`${index + 1}. ${shopName}`} color={VLColors.teal} fontSize={17} fontWeight="500" />
        <Copy text={lines.join('\n')} style={styles.aside} />
      </View>
      <View style={styles.end}>
        {!!proximateDistance && (
          <Copy text={`(${proximateDistance.replace('miles', 'mi')})`} fontWeight="500" style={styles.aside} />
        )}
        <Icon name="forward" size={38} />
      </View>
    </Pressable>
  );
}

/** Holds the place of the shops while they are fetched. */
export const ShopTilePlaceholders = () => (
  <View role="progressbar" accessible aria-label="Looking for shops" style={styles.placeholders}>
    {Array.from({ length: 6 }, (_, index) => (
      <View key={index} style={styles.placeholder}>
        <LoadingBoxLayout height={15} colorName="teal" />
        <LoadingBoxLayout height={8} width={180} />
        <LoadingBoxLayout height={8} width={85} />
      </View>
    ))}
  </View>
);

/**
 * Six placeholders of 70 need 420 in height plus the padding; where there is less room, the hidden
 * overflow cuts them off.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'row', gap: 10, paddingVertical: 12, paddingLeft: 20, paddingRight: 12 },
  ruled: { borderTopWidth: 1, borderColor: VLColors.neutralCool1 },
  marked: { backgroundColor: '#E0F2F1' },
  words: { flex: 1, gap: 4 },
  end: { alignItems: 'flex-end' },
  aside: { fontSize: 14, color: VLColors.neutralCool10 },
  placeholders: { flex: 1, overflow: 'hidden', paddingTop: 15, paddingHorizontal: 20 },
  placeholder: { height: 70, gap: 5 },
});
