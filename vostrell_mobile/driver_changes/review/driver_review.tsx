import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { VLPrimaryButton, VLSecondaryButton } from '../../../vostrell_ui/buttons/buttons';
import { BottomActionBar } from '../../../vostrell_ui/frame/bottom_action_bar';
import { Copy, Heading } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { abandonChange } from '../../policy_changes/leave_change';
import { NewCoverageCost, PolicyChangeDisclaimer } from '../../policy_changes/review/new_coverage_cost';
import { goBackTo } from '../../services/session';
import { DriverBloc, RateDriverChange } from '../driver_bloc';
import type { DriverChange } from '../driver_change';
import { DriverPage } from '../navigation/driver_page';
import { pageNameOf } from '../navigation/page_names';
import { steps } from '../navigation/steps';
import { NoAnswer, giveUp, useAttempts } from './attempts';
import { type Line, discountLines, driverLines } from './summary_lines';

/** Has the change rated, and shows who changes and what that costs. */
export function DriverReview() {
  const bloc = useBloc(DriverBloc);
  const send = useSend(bloc);
  const { change, rated } = useBlocState(bloc);
  const { failure, retry } = useAttempts({
    attempt: showFailure => send(new RateDriverChange(), { spinner: false, showFailure }),
    onFailure: () => reportCoupleThatFailed(bloc.state.change),
    onLastFailure: () => giveUp(bloc.state.change, () => goBackTo('/policyDetails')),
  });

  const cancel = () => abandonChange(change, pageNameOf(change.driverFlowName, 'Confirm and submit'));
  const submit = () => steps.open('/driverSuccess', bloc);

  return (
    <DriverPage
      topic="Confirm and submit"
      pageTitle="Policy changes"
      onRefresh={retry}
      bottomBar={
        <BottomActionBar>
          <VLSecondaryButton text="Cancel" onPressed={cancel} />
          <VLPrimaryButton text="Submit" onPressed={submit} isDisabled={!rated} />
        </BottomActionBar>
      }
    >
      {rated ? (
        <>
          <Heading text="Confirm policy change" />
          <View style={styles.parts}>
            <Section title="Drivers" lines={driverLines(change)} />
            <Section title="Discounts selected" lines={discountLines(change)} />
            <NewCoverageCost premium={rated.premium} effectiveDate={rated.effectiveDate} />
            <PolicyChangeDisclaimer />
          </View>
        </>
      ) : (
        <NoAnswer failureText={failure?.message} />
      )}
    </DriverPage>
  );
}

const Section = ({ title, lines }: { title: string; lines: Line[] }) =>
  lines.length > 0 && (
    <View style={styles.section}>
      <Copy text={title} fontSize={20} fontWeight="600" color={VLColors.blue} role="heading" />
      {lines.map(({ text, isHighlighted }, index) => (
        <Copy key={index} text={text} style={isHighlighted && styles.highlighted} />
      ))}
    </View>
  );

/** The insurer wants to learn which changes of two drivers cannot be rated. */
function reportCoupleThatFailed({ partnerChoice, driver, changedDrivers, policyDrivers }: DriverChange) {
  if (!partnerChoice) return;
  const second = policyDrivers.find(({ driverId }) => driverId === changedDrivers[1]?.driverId);
  Reports.fireAnalyticsEvent('Capture - events leading to failure', {
    parameters: {
      initialRelationtoPNI: driver?.displayRelationToPNI ?? 'Selected Add driver',
      initialMaritalStatus: driver?.displayMaritalStatus ?? 'Selected Add driver',
      secondDriverMaritalStatus: second ? (second.displayMaritalStatus ?? '') : 'Added Another',
      secondDriverRelationtoPNI: second ? (second.displayRelationToPNI ?? '') : 'Added Another',
      choiceSelected: partnerChoice,
    },
  });
}

const styles = StyleSheet.create({
  parts: { gap: 20 },
  section: { gap: 10 },
  highlighted: { fontWeight: '700', color: VLColors.vostrellBlue },
});
