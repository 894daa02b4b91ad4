/*
 * Draws repair shops as markers on a map. Shops with coordinates decide the center; only if there
 * are none is the address looked up and used instead. Until either gives a position, nothing is
 * rendered.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { GeolocationProvider } from '../../platform/phone/places';
import { type MapMarker, MarkerMap, type Position } from '../../platform/screen/marker_map';
import { VLColors } from '../../vostrell_ui/theme/colors';
import type { RepairShop } from './models/repair_shop';

interface VLRepairShopMarkersProps {
  repairShops: readonly RepairShop[];
  /** Where the map opens when no shop can be placed. */
  address?: string;
  height: number;
  zoom: number;
  chosenShopID?: string;
  onMarkerTap?(shopID: string): void;
}

/** Shops on a map; nothing as long as no place is known. */
export function VLRepairShopMarkers(props: VLRepairShopMarkersProps) {
  const { repairShops, address, height, zoom, chosenShopID, onMarkerTap } = props;
  // Shops without coordinates vanish here, so the counts below concern placed shops only.
  const markers = repairShops.flatMap(markerOf);
  // The hook must run on each render, so the lookup is switched off by passing undefined, not by
  // skipping the call.
  const atAddress = usePosition(markers.length === 0 ? address : undefined);
  // With six or more markers the map centers on the fifth, otherwise on the first. Without markers
  // the index finds nothing and the address takes over.
  const center = markers[markers.length > 5 ? 4 : 0]?.position ?? atAddress;
  if (!center) return null;
  return (
    <View style={{ height }}>
      <MarkerMap
        key={`${center.latitude},${center.longitude}`} // a map keeps the place at which it opened
        center={center}
        zoom={zoom}
        markers={markers}
        color={VLColors.teal}
        chosen={chosenShopID === undefined ? undefined : { id: chosenShopID, color: VLColors.redAccent }}
        onMarkerPressed={onMarkerTap}
      />
    </View>
  );
}

/**
 * Returns a list of none or one for `flatMap`. Comparing with undefined keeps a coordinate of 0
 * valid.
 */
function markerOf({ shopID, shopName = '', primaryAddress }: RepairShop, index: number): MapMarker[] {
  const { latitude, longitude } = primaryAddress ?? {};
  if (latitude === undefined || longitude === undefined) return [];
  // A shop without an id is named by its place in `repairShops`, unplaced shops included: the
  // third one gets "#2".
  return [{ id: shopID ?? `#${index}`, title: shopName, position: { latitude, longitude } }];
}

function usePosition(address: string | undefined): Position | undefined {
  const [position, setPosition] = useState<Position>();
  useEffect(() => {
    if (!address) return;
    // Belongs to this run of the effect. The cleanup clears it, so a late answer for an earlier
    // address cannot replace a newer position, nor set state after unmounting.
    let isWanted = true;
    // Uses the first suggestion; an empty list leaves the position undefined.
    GeolocationProvider.getSuggestions(address).then(
      ([place]) => isWanted && setPosition(place?.position),
      () => {}, // the page does without its map
    );
    return () => void (isWanted = false);
  }, [address]);
  return position;
}
