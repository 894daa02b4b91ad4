import { StyleSheet } from 'react-native';
import { useBloc } from '../../base/bloc_react';
import { Copy, Heading, VLText } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { useSend } from '../common/use_send';
import { DriverBloc, RemoveDriverEvent } from './driver_bloc';
import type { DriverChange } from './driver_change';
import { DriverPage } from './navigation/driver_page';
import { afterRemoval } from './navigation/next_step';
import { steps } from './navigation/steps';

export function RemoveDriver({ change }: { change: DriverChange }) {
  const send = useSend(useBloc(DriverBloc));
  const remove = async () => {
    const removed = await send(new RemoveDriverEvent());
    steps.open(afterRemoval(removed.change), removed.change);
  };
  return (
    <DriverPage change={change} topic="Driver selected" onContinue={remove}>
      <Heading text="Remove a Driver" />
      <VLText style={styles.sentence}>
        {"You're about to remove "}
        <Copy text={change.driver?.driverFullName ?? 'a driver'} fontWeight="700" color={VLColors.vostrellBlue} />
        {' from your policy.'}
      </VLText>
      <Copy text="Select Continue to proceed or Cancel to quit." style={styles.sentence} />
    </DriverPage>
  );
}

const styles = StyleSheet.create({ sentence: { fontSize: 18, marginBottom: 20 } });
