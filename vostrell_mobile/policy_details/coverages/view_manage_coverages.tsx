/*
 * Shows a policy's coverages in three lists between two copies of the premium, and leads on to the
 * details of one coverage or to the confirmation. The lists and the premium both draw on the state
 * of one bloc, so a new rating reaches them together. Which vehicle is selected stays in this
 * component and is not part of the pending change.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { VLRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import { AppExpansionTile } from '../../../vostrell_ui/sections/expansion_tile';
import { ReadMoreLessText } from '../../../vostrell_ui/text/read_more_less_text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { Coverage, CoverageDetails } from '../../services/policy_details/coverage';
import { AccordionTitle } from '../policy_details_accordion';
import { CoverageList } from './coverage_list';
import { CoveragesFrame } from './coverages_frame';
import { CurrentCoverage } from './current_coverage';
import { steps } from './steps';
import { useRate } from './use_rate';
import { RateChoices, ViewManageCoveragesBloc } from './view_manage_coverages_bloc';

const disclaimer =
  'Modifying your coverages may change your premium, and your billing account will reflect any such change. Coverage amounts may not add up to your bill due to fees or state and local taxes. This summary of coverage is for your information only. It does not alter your policy, is not admissible in any proceeding, and neither confirms nor denies coverage.';

/** All coverages of a policy, for one vehicle at a time. */
export function ViewManageCoverages() {
  const bloc = useBloc(ViewManageCoveragesBloc);
  const change = useBlocState(bloc);
  const rate = useRate(bloc);
  const { coverages, policySummary } = bloc.policy;
  // The policy's index is just the starting value; later selections stay here and are not written
  // back to the bloc.
  const [vehicleIndex, setVehicleIndex] = useState(bloc.policy.vehicleIndex);
  // An entry has to exist at this index, because destructuring undefined throws.
  const { displayVehicleName: vehicleName = '', vehicleCoverages } = coverages.coverageDetails[vehicleIndex];

  // Handing over the bloc itself lets the opened page work on the same pending change. The vehicle
  // name goes along for policy coverages and features too.
  const open = (coverage: Coverage) => steps.open('/coverageDetails', { bloc, coverage, vehicleName });
  const review = async () => {
    // After a failed choice, the earlier ones are sent and rated again before the confirmation
    // opens. If A was rated and B then failed, chosenCoverages holds just A, and sending it
    // replaces whatever the service kept of B.
    const rated = change.isInDoubt ? await rate(new RateChoices()) : change;
    steps.open('/confirmSubmitCoverages', { change: rated, policySummary });
  };
  // One element placed twice below. Until a rating has succeeded there is no premium, so onReview
  // is undefined; a later failure keeps the last premium and with it the way to the review.
  const premiums = (
    <View style={styles.block}>
      <CurrentCoverage
        monthlyPremium={policySummary?.premiumDetail?.displayPerMonth}
        totalPremium={policySummary?.premiumDetail?.displayPerTerm}
        newMonthlyPremium={change.premium?.newMonthlyPremium?.displayAmount}
        newTotalPremium={change.premium?.newPolicyFullTermPremium?.displayAmount}
        onReview={change.premium && review}
      />
    </View>
  );

  return (
    <CoveragesFrame
      pageTitle="Coverages"
      statusBarBrightness="light"
      change={change}
      pageName="View or Manage Coverages"
    >
      {premiums}
      {coverages.coverageDetails.length > 1 && (
        <VehicleSelector vehicles={coverages.coverageDetails} index={vehicleIndex} onChanged={setVehicleIndex} />
      )}
      <CoverageList title="Vehicle coverages" coverages={vehicleCoverages} change={change} onOpen={open} />
      <CoverageList title="Policy coverages" coverages={coverages.policyCoverages} change={change} onOpen={open} />
      <CoverageList title="Features" coverages={coverages.featureCoverages} change={change} onOpen={open} />
      {premiums}
      <View style={styles.block}>
        <ReadMoreLessText text={disclaimer} lines={3} moreText="Show More" lessText="Show Less" color={VLColors.blue} />
      </View>
    </CoveragesFrame>
  );
}

interface VehicleSelectorProps {
  vehicles: readonly CoverageDetails[];
  index: number;
  onChanged(index: number): void;
}

function VehicleSelector({ vehicles, index, onChanged }: VehicleSelectorProps) {
  // Choosing a vehicle does not touch this flag, so the tile stays open and its title changes to
  // the new name.
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <AppExpansionTile
      title={<AccordionTitle title={vehicles[index].displayVehicleName ?? ''} icon="coverage" />}
      isExpanded={isExpanded}
      onExpansionChanged={setIsExpanded}
    >
      <VLRadioGroup
        semanticLabel="Vehicle"
        gridColumns={2}
        options={vehicles.map(({ displayVehicleName: label }, value) => ({
          value,
          label,
          icon: 'car',
          color: VLColors.blue,
        }))}
        initialValue={index}
        onChanged={(chosen = index) => onChanged(chosen)}
      />
    </AppExpansionTile>
  );
}

const styles = StyleSheet.create({ block: { padding: 16 } });
