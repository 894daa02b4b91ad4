import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Map } from '../../../platform/map';
import { GeolocationProvider, type Placemark } from '../../../platform/places';
import { Util } from '../../common/util';

/** The office on a map; nothing as long as its place is not known. */
export function VLGoogleMaps({ address }: { address: string }) {
  const [position, setPosition] = useState<Placemark['position']>();
  useEffect(() => {
    let isOpen = true;
    GeolocationProvider.getSuggestions(address).then(
      ([office]) => isOpen && setPosition(office?.position),
      error => console.log(`The office was not found: ${error}`),
    );
    return () => void (isOpen = false);
  }, [address]);
  if (!position) return null;
  const { latitude, longitude } = position;
  return (
    <View style={styles.map}>
      <Map {...position} title={address} onPressed={() => Util.launchMap(`${latitude},${longitude}`)} />
    </View>
  );
}

const styles = StyleSheet.create({ map: { height: 250 } });
