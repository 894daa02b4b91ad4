import { View } from 'react-native';
import { Map, type MapMarker } from '../../../platform/screen/map';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { usePosition } from '../../common/places/use_position';
import type { RepairShop } from './models/repair_shop';

interface ShopMapProps {
  repairShops: readonly RepairShop[];
  /** Where the map opens when no shop can be placed. */
  address?: string;
  height: number;
  zoom: number;
  chosenShopID?: string;
  onMarkerTap?(shopID: string): void;
}

/** Shops on a map; nothing as long as no place is known. */
export function ShopMap(props: ShopMapProps) {
  const { repairShops, address, height, zoom, chosenShopID, onMarkerTap } = props;
  const markers = repairShops.flatMap(markerOf);
  const atAddress = usePosition(markers.length === 0 ? address : undefined);
  const center = markers[markers.length > 5 ? 4 : 0]?.position ?? atAddress;
  if (!center) return null;
  return (
    <View style={{ height }}>
      <Map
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

function markerOf({ shopID, shopName = '', primaryAddress }: RepairShop, index: number): MapMarker[] {
  const { latitude, longitude } = primaryAddress ?? {};
  if (latitude === undefined || longitude === undefined) return [];
  return [{ id: shopID ?? `#${index}`, title: shopName, position: { latitude, longitude } }];
}
