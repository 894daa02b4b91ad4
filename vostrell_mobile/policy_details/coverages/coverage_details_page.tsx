/*
 * Shows one coverage with its explanation and its cost, and offers a picker where the customer may
 * change it. A choice is sent for rating at once through the bloc that the caller hands in. When
 * the rated coverage arrives in the state of that bloc, a second cost box appears below the
 * current one. The coverage from the props stays as it was, so both costs can be compared.
 * Continue therefore has nothing to save and only closes the page.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { VLForm, useVLForm } from '../../../vostrell_ui/forms/form';
import { BottomActionButton } from '../../../vostrell_ui/frame/bottom_action_bar';
import { Icon } from '../../../vostrell_ui/icons';
import { AppPicker } from '../../../vostrell_ui/pickers/app_picker';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { EffectiveDateUtility } from '../../services/policies/effective_date';
import type { Coverage } from '../../services/policy_details/coverage';
import { PolicyDetailsBloc } from '../../services/policy_details/policy_details_bloc';
import { settings } from '../../settings';
import { getCoverageDescription } from './coverage_descriptions';
import { CoveragesFrame } from './coverages_frame';
import { CurrentCoverage } from './current_coverage';
import { steps } from './steps';
import { useRate } from './use_rate';
import { UpdateCoverages, type ViewManageCoveragesBloc } from './view_manage_coverages_bloc';

export interface CoverageProps {
  bloc: ViewManageCoveragesBloc;
  /** As the policy has it, never as it was rated. */
  coverage: Coverage;
  vehicleName: string;
}

/**
 * Has two uses that depend on the same wording: it is the heading for a coverage that is not of
 * the level "Vehicle", and it is compared with the vehicle name from the props to decide on the
 * note about changed limits.
 */
const allVehicles = 'All eligible vehicles';

/** Explains one coverage, and rates what the customer chooses for it. */
export function CoverageDetailsPage({ bloc, coverage, vehicleName }: CoverageProps) {
  const change = useBlocState(bloc);
  const { canManageCoverages, policySummary } = bloc.policy;
  // The defaults keep the page usable when the service leaves these fields out: the name is
  // lowercased further down, and the cost is shown as dashes.
  const { name = '', monthlyCoverageAmount: cost = '--', terms } = coverage;
  // Undefined until a rating has listed this coverage, and until then the second cost box is left
  // out.
  const rated = change.ratedCoverages.get(coverage.key);
  return (
    <CoveragesFrame
      pageTitle="Change coverage"
      statusBarBrightness="dark"
      change={change}
      pageName={steps.screenOf('/coverageDetails', { bloc, coverage, vehicleName })}
      bottomBar={<BottomActionButton text="Continue" onPressed={() => navigator.pop()} />}
    >
      <View style={styles.page}>
        <View style={styles.head}>
          <Copy text={coverage.coverageLevel === 'Vehicle' ? vehicleName : allVehicles} fontSize={14} />
          <Copy text={name} color={VLColors.blue} fontSize={24} role="heading" />
          <Copy text={coverage.coverageDetail ?? ''} />
        </View>
        {name.toLowerCase() === 'underinsured motorist bodily injury liability' && (
          <CoverageDisclaimer text="Underinsured Motorist Bodily Injury Liability is included with Uninsured Motorist Bodily Injury Liability coverage." />
        )}
        <Copy
          text={getCoverageDescription({ code: coverage.coverageId, state: policySummary?.policyAddress?.state })}
        />
        {canManageCoverages && coverage.editable && terms.some(({ editable }) => editable) && (
          <CoverageChoice bloc={bloc} coverage={coverage} />
        )}
        {coverage.available && vehicleName === allVehicles && terms.at(0)?.type?.toLowerCase() === 'limits' && (
          <CoverageDisclaimer text="Changes to this coverage limit will apply to all vehicles on this policy." />
        )}
        {!coverage.available && (
          <CoverageDisclaimer
            text={`To add this coverage, please contact your agent or customer service at ${settings.phone.customerService}. Representatives are available Monday through Friday from 8AM to 9PM EST.`}
          />
        )}
        <CurrentCoverage
          coverageCost={cost}
          monthlyPremium={policySummary?.premiumDetail?.displayPerMonth ?? 'Not Available'}
          totalPremium={policySummary?.premiumDetail?.displayPerTerm ?? 'Not Available'}
        />
        {rated && (
          <CurrentCoverage
            coverageCost={rated.monthlyCoverageAmount}
            previousCoverageCost={cost}
            monthlyPremium={change.premium?.newMonthlyPremium?.displayAmount}
            totalPremium={change.premium?.newPolicyFullTermPremium?.displayAmount}
            effectiveDate={change.changeEffectiveDate}
          />
        )}
      </View>
    </CoveragesFrame>
  );
}

function CoverageChoice({ bloc, coverage }: Omit<CoverageProps, 'vehicleName'>) {
  const details = useBloc(PolicyDetailsBloc);
  const { ratedCoverages, chosenCoverages } = useBlocState(bloc);
  const rate = useRate(bloc);
  const form = useVLForm<{ value?: string }>();
  // Options of all editable terms form one list, and terms that can't be edited add nothing to it.
  // The page shows this picker only if at least one term is editable.
  const options = coverage.terms
    .filter(({ editable }) => editable)
    .flatMap(({ options }) => options.map(({ value, description }) => ({ value, label: description })));
  // The order matters when a rating succeeds but doesn't list this coverage. Say the policy has
  // $500 and the customer chose $250: the choice is then found among the chosen coverages, and
  // $500 can be picked again. Taken from the policy alone, $500 would still count as selected, and
  // picking it would be ignored.
  const latest = ratedCoverages.get(coverage.key) ?? chosenCoverages.get(coverage.key) ?? coverage;
  const wanted = latest.selectedValue.at(0)?.value;
  // Stays undefined when the current value is not among the options, and the picker then starts
  // without a selection.
  const selected = options.find(({ value }) => value === wanted)?.value;

  function choose(value: string | undefined) {
    // Picking what already holds would only cost another rating.
    if (value === undefined || value === selected) return;
    const effectiveDate = EffectiveDateUtility.getEffectiveDate(details.state.data);
    // The picker already shows the new value while the rating runs. If it fails, the field is set
    // back to the value that was selected when the customer chose.
    void rate(new UpdateCoverages(coverage, value, effectiveDate), () => form.setFieldValue('value', selected));
  }

  return (
    <VLForm form={form}>
      <AppPicker
        {...form.field('value')}
        semanticLabel={coverage.name}
        options={options}
        initialValue={selected}
        onSelected={choose}
      />
    </VLForm>
  );
}

const CoverageDisclaimer = ({ text }: { text: string }) => (
  <View role="note" style={styles.note}>
    <Icon name="info" color={VLColors.blue} />
    <Copy text={text} color={VLColors.blue} fontSize={14} style={styles.noteText} />
  </View>
);

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  head: { gap: 4 },
  note: { flexDirection: 'row', gap: 10, padding: 12, borderRadius: 10, backgroundColor: VLColors.blue25 },
  noteText: { flex: 1 },
});
