/*
 * Shows a short summary of the coverages for each vehicle of a policy, with a button that opens
 * the full list at that vehicle. The button's text depends on whether the customer may change the
 * coverages, but both texts lead to the same page.
 */
import { StyleSheet, View } from 'react-native';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { Copy, HelperText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { CoverageDetails } from '../../services/policy_details/coverage';
import { ButtonRow, Divided } from '../tile_elements';
import type { ManageCoverages } from './manage_coverages';
import { steps } from './steps';

/** The main deductibles and limits of each vehicle. */
export function CoveragesTile(policy: Omit<ManageCoverages, 'vehicleIndex'>) {
  // The index is the position in the same array of coverage details that is passed along, so the
  // vehicles must not be filtered or sorted for display here without translating it back.
  const open = (vehicleIndex: number) => steps.open('/viewOrManageCoverages', { ...policy, vehicleIndex });
  return (
    <Divided>
      {policy.coverages.coverageDetails.map((vehicle, index) => (
        <View key={index} role="group" aria-label={vehicle.displayVehicleName}>
          <Copy text={vehicle.displayVehicleName ?? ''} fontSize={18} color={VLColors.blue} style={styles.name} />
          <MainCoverages vehicle={vehicle} />
          <ButtonRow isCentered>
            <VLOutlineButton
              text={policy.canManageCoverages ? 'Manage all coverages' : 'View all coverages'}
              onPressed={() => open(index)}
            />
          </ButtonRow>
        </View>
      ))}
    </Divided>
  );
}

function MainCoverages({ vehicle }: { vehicle: CoverageDetails }) {
  const {
    comprehensiveDeductible,
    collisionDeductible,
    bodilyInjuryLiabilityPerPerson: perPerson,
    bodilyInjuryLiabilityPerOccurrence: perOccurrence,
    propertyDamageLiabilityPerOccurrence: propertyDamage,
  } = vehicle;
  // The two bodily injury limits are joined into one text on two lines, which would print the word
  // "undefined" if one of them were missing; they are checked before the text is built.
  return (
    <View style={styles.columns}>
      <View style={styles.column}>
        <MainCoverage name="Comprehensive" value={comprehensiveDeductible} />
        <MainCoverage name={'Property damage\nliability'} isShared value={propertyDamage} />
      </View>
      {[perPerson, perOccurrence, propertyDamage].every(limit => limit !== undefined) && (
        <View style={styles.column}>
          <MainCoverage name="Collision" value={collisionDeductible} />
          <MainCoverage name="Bodily injury liability" isShared value={`${perPerson}\n${perOccurrence}`} />
        </View>
      )}
    </View>
  );
}

/**
 * A missing value makes this return false, which React renders as nothing, so callers can pass
 * optional fields without checking them. The element is accessible as a whole, so that a screen
 * reader reads name and value together.
 */
const MainCoverage = ({ name, isShared, value }: { name: string; isShared?: boolean; value?: string }) =>
  value !== undefined && (
    <View accessible style={styles.coverage}>
      <Copy text={name} fontSize={18} color={VLColors.neutralCool11} />
      {isShared && <Copy text="All eligible vehicles" fontSize={14} />}
      <HelperText text={value} />
    </View>
  );

const styles = StyleSheet.create({
  name: { padding: 16 },
  columns: { flexDirection: 'row', flexWrap: 'wrap', gap: 20, paddingHorizontal: 16, paddingBottom: 10 },
  column: { flexGrow: 1, flexBasis: 150, gap: 24 },
  coverage: { gap: 4 },
});
