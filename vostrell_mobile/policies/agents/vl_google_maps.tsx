import { StyleSheet, View } from 'react-native';
import { Map } from '../../../platform/screen/map';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { launchMap } from '../../common/links';
import { usePosition } from '../../common/places/use_position';

/** The office on a map; its address as long as its place is not known. */
export function VLGoogleMaps({ address }: { address: string }) {
  const position = usePosition(address);
  return (
    <View style={styles.map}>
      {position ? (
        <Map
          center={position}
          zoom={14}
          isAerial
          markers={[{ id: 'office', title: address, position }]}
          color={VLColors.blueAccent}
          chosen={{ id: 'office' }}
          onPressed={() => launchMap(`${position.latitude},${position.longitude}`)}
        />
      ) : (
        <PlaceSign address={address} />
      )}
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
