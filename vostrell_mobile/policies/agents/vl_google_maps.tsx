import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GeolocationProvider, type Placemark } from '../../../platform/phone/places';
import { Map } from '../../../platform/screen/map';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Util } from '../../common/util';

/** The office on a map; its address as long as its place is not known. */
export function VLGoogleMaps({ address }: { address: string }) {
  const [position, setPosition] = useState<Placemark['position']>();
  useEffect(() => {
    let isOpen = true;
    GeolocationProvider.positionOf(address).then(
      office => isOpen && setPosition(office),
      error => console.log(`The office was not found: ${error}`),
    );
    return () => void (isOpen = false);
  }, [address]);
  if (!position)
    return (
      <View style={styles.map}>
        <PlaceSign address={address} />
      </View>
    );
  const { latitude, longitude } = position;
  return (
    <View style={styles.map}>
      <Map
        position={position}
        title={address}
        substitute={<PlaceSign address={address} />}
        onPressed={() => Util.launchMap(`${latitude},${longitude}`)}
      />
    </View>
  );
}

const PlaceSign = ({ address }: { address: string }) => (
  <View style={styles.sign}>
    <Icon name="place" size={44} color={VLColors.blueAccent} />
    <Copy text={address} fontSize={14} style={styles.address} />
  </View>
);

const styles = StyleSheet.create({
  map: { height: 250 },
  sign: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, backgroundColor: VLColors.neutralCool1 },
  address: { textAlign: 'center' },
});
