/*
 * Draws policies as cards in a radio group. `PolicySelectorCard` reads title, number, icon and
 * vehicles from an agreement and leaves the drawing to `PolicyCard`, which knows nothing of
 * agreements. The enclosing group holds the choice, and the card reads it back to colour its
 * border.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { VLRadio, useRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import type { IconName } from '../../../vostrell_ui/icons';
import { Copy, HelperText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useTheme } from '../../../vostrell_ui/theme/theme';
import type { Agreement } from '../../services/policies/agreement';
import type { VehicleTrailerCovered } from '../../services/vehicles/vehicle_trailer_covered';

interface PolicyCardProps {
  index: number;
  title: string;
  number: string;
  icon: IconName;
  /** They stand under the caption "Vehicles". */
  vehicles?: ReactNode;
}

/** One policy in a radio group, whose value is the chosen card's place. A tap anywhere on it chooses it. */
export function PolicyCard({ index, title, number, icon, vehicles }: PolicyCardProps) {
  const { primary } = useTheme();
  // May be absent: outside a group a tap does nothing and no border is highlighted.
  const group = useRadioGroup<number>();
  // The pressable area is kept out of the focus order and is no accessibility element of its own,
  // which leaves the radio, labelled with title and number, as the one control to reach.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => group?.setGroupValue(index)}
      style={[styles.card, group?.value === index && { borderColor: primary }]}
    >
      <VLRadio value={index} semanticLabel={`${title} ${number}`} icon={icon} color={primary} />
      <View style={styles.texts}>
        <Copy text={title} color={primary} fontSize={20} fontWeight="700" maxFontSizeMultiplier={1.2} />
        <HelperText text={number} />
        {!!vehicles && <Copy text="Vehicles" fontWeight="600" style={styles.vehicles} />}
        {vehicles}
      </View>
    </Pressable>
  );
}

export const VehicleLine = ({ text }: { text: string }) => <Copy text={text} style={styles.line} />;

/** The card of a policy that a claim can be filed on. */
export function PolicySelectorCard({ agreement, index }: { agreement: Agreement; index: number }) {
  // The defaults let an agreement with missing fields still draw a card: an empty title gets the
  // home icon, and a missing list means no vehicles.
  const { displayTitle = '', number = '', vehicleList = [] } = agreement;
  // An empty array is truthy and would bring up the "Vehicles" caption with nothing under it,
  // hence the length check below.
  const vehicles = vehicleList.map((vehicle, place) => <VehicleLines key={place} vehicle={vehicle} />);
  return (
    <PolicyCard
      index={index}
      title={displayTitle}
      number={number}
      icon={displayTitle.toLowerCase().includes('auto') ? 'car' : 'home'}
      vehicles={vehicles.length > 0 && vehicles}
    />
  );
}

function VehicleLines({ vehicle: { year, fullMake, model, vin = '' } }: { vehicle: VehicleTrailerCovered }) {
  // `join` treats missing parts as empty, so a vehicle with none of the three leaves only spaces,
  // which `trim` removes, and the line is dropped.
  const name = [year, fullMake, model].join(' ').trim();
  // `slice(-4)` would return a shorter number whole, so anything under four characters shows no
  // VIN line. One that ends in 4352 reads "VIN ****4352".
  const vinEnd = vin.length >= 4 ? vin.slice(-4).trim() : '';
  return (
    <View>
      {name !== '' && <VehicleLine text={name} />}
      {vinEnd !== '' && <VehicleLine text={`VIN ****${vinEnd}`} />}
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
