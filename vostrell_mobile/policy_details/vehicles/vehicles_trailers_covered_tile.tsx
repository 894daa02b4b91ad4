/*
 * Lists the vehicles or trailers of a policy in two groups: first those without telematics, then
 * the pay-per-mile ones under their own heading. Both groups share one row renderer, and pressing
 * a row opens the details page with the flags worked out here. Where the policy can be changed,
 * buttons for a quote and for adding a vehicle stand above the lists.
 */
import { StyleSheet, View } from 'react-native';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { Icon } from '../../../vostrell_ui/icons';
import { HelperText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Textify } from '../../common/elements/textify';
import { openQuickQuote } from '../../policies/open_quick_quote';
import type { Agreement } from '../../services/policies/agreement';
import type { AutoPolicyDetails } from '../../services/policy_details/auto_policy_details';
import type { Telematics, VehicleTrailerCovered } from '../../services/vehicles/vehicle_trailer_covered';
import { addVehicle } from '../../vehicle_changes/start_change';
import { policyDetailsPages } from '../pages';
import { ButtonRow, Divided, LinkRow } from '../tile_elements';
import { mileageColor } from './trevo_gauge_panel';

interface VehiclesTrailersCoveredTileProps {
  vehicles: readonly VehicleTrailerCovered[];
  /** Else they are trailers. */
  isVehicleList?: boolean;
  canMakePolicyChange?: boolean;
  /**
   * Needed only for the quick quote; the other ways out of this tile take `details`.
   */
  agreement: Agreement;
  details: AutoPolicyDetails;
}

export function VehiclesTrailersCoveredTile(props: VehiclesTrailersCoveredTileProps) {
  const { vehicles, isVehicleList = false, canMakePolicyChange = false, agreement, details } = props;
  // The plain list below uses the same test negated, so a vehicle lands in exactly one group.
  const payPerMile = vehicles.filter(({ telematics }) => telematics);

  function open(vehicle: VehicleTrailerCovered) {
    // Must fit the arguments of the details page. Removal depends on the whole list, not on the
    // group: with one plain and one pay-per-mile vehicle the length is 2 and either may go; a
    // single vehicle may not.
    const shown = {
      details,
      vehicle,
      isVehicle: isVehicleList,
      canMakePolicyChange,
      canRemoveVehicle: vehicles.length > 1,
    };
    policyDetailsPages.open('/vehicleDetails', shown);
  }

  // The index is unique only within its group. That suffices because each group is rendered under
  // a separate parent.
  const row = (vehicle: VehicleTrailerCovered, index: number) => (
    <LinkRow
      key={index}
      title={vehicle.displayName}
      leading={vehicle.telematics && <Icon name="payPerMile" size={32} color={VLColors.blue} />}
      onPressed={() => open(vehicle)}
    >
      {vehicle.telematics && <MilesDriven telematics={vehicle.telematics} />}
    </LinkRow>
  );

  return (
    <>
      {canMakePolicyChange && (
        <ButtonRow>
          <VLOutlineButton
            text="Get a quick quote"
            onPressed={() => openQuickQuote({ isFromPolicyScroll: false, agreement, details })}
          />
          <VLOutlineButton text="Add vehicle" onPressed={() => addVehicle({ details })} />
        </ButtonRow>
      )}
      <Divided>{vehicles.filter(({ telematics }) => !telematics).map(row)}</Divided>
      {payPerMile.length > 0 && Textify.headerStyleData('TrevoGauge')}
      <Divided>{payPerMile.map(row)}</Divided>
    </>
  );
}

/**
 * Only null or undefined miles become '--'; a vehicle that has not moved reads "0 miles driven".
 */
const MilesDriven = ({ telematics }: { telematics: Telematics }) => (
  <View style={styles.miles}>
    <View style={[styles.dot, { backgroundColor: mileageColor(telematics) }]} />
    <HelperText text={`${telematics.milesDriven ?? '--'} miles driven`} />
  </View>
);

const styles = StyleSheet.create({
  miles: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
