/*
 * Draws the name and the VIN of a vehicle above a fixed notice to its owner. The page that starts
 * a removal and the one that confirms it both use it. The vehicle may be undefined, and the
 * fallbacks use `||`, so an empty name or VIN shows the error text too.
 */
import { StyleSheet, View } from 'react-native';
import { Copy } from '../../../vostrell_ui/text/text';
import { Fact } from '../../policy_changes/review/fact';
import type { VehicleTrailerCovered } from '../../services/vehicles/vehicle_trailer_covered';

/** The vehicle that leaves the policy, and what its owner has to see to. */
export const LeavingVehicle = ({ vehicle }: { vehicle: VehicleTrailerCovered | undefined }) => (
  <View style={styles.parts}>
    <Fact label="Vehicle:" value={vehicle?.displayName || 'Error getting vehicle name'} />
    <Fact label="Vehicle Identification Number (VIN):" value={vehicle?.vin || 'Error getting VIN'} />
    <Copy
      text="If you no longer own this vehicle, please contact your state's department of motor vehicles in order to avoid fines. Some states require you to turn in the vehicle's license plates. If you have any questions, please contact your local Vostrell agent or your state's department of motor vehicles."
      fontSize={14}
    />
  </View>
);

const styles = StyleSheet.create({ parts: { gap: 20 } });
