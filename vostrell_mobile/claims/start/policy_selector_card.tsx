import { Pressable, StyleSheet, View } from 'react-native';
import { VLRadio, useRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import { Copy, HelperText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useTheme } from '../../../vostrell_ui/theme/theme';
import type { Agreement } from '../../services/policies/agreement';
import type { VehicleTrailerCovered } from '../../services/vehicles/vehicle_trailer_covered';

/** One policy in a radio group, whose value is the chosen card's place. A tap anywhere on it chooses it. */
export function PolicySelectorCard({ agreement, index }: { agreement: Agreement; index: number }) {
  const { primary } = useTheme();
  const group = useRadioGroup<number>();
  const { displayTitle = '', number = '', vehicleList = [] } = agreement;
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => group?.setGroupValue(index)}
      style={[styles.card, group?.value === index && { borderColor: primary }]}
    >
      <VLRadio
        value={index}
        semanticLabel={`${displayTitle} ${number}`}
        icon={displayTitle.toLowerCase().includes('auto') ? 'car' : 'home'}
        color={primary}
      />
      <View style={styles.texts}>
        <Copy text={displayTitle} color={primary} fontSize={20} fontWeight="700" />
        <HelperText text={number} />
        {vehicleList.length > 0 && <Copy text="Vehicles" fontWeight="600" style={styles.vehicles} />}
        {vehicleList.map((vehicle, place) => (
          <VehicleLines key={place} vehicle={vehicle} />
        ))}
      </View>
    </Pressable>
  );
}

function VehicleLines({ vehicle: { year, fullMake, model, vin = '' } }: { vehicle: VehicleTrailerCovered }) {
  const name = [year, fullMake, model].join(' ').trim();
  const vinEnd = vin.length >= 4 ? vin.slice(-4).trim() : '';
  return (
    <View>
      {name !== '' && <Copy text={name} style={styles.line} />}
      {vinEnd !== '' && <Copy text={`VIN ****${vinEnd}`} style={styles.line} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 16,
    padding: 16,
    marginBottom: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: VLColors.neutralCool2,
  },
  texts: { flex: 1, gap: 4 },
  vehicles: { marginTop: 8 },
  line: { fontSize: 14, color: VLColors.neutralCool10 },
});
