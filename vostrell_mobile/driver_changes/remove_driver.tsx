import { StyleSheet } from 'react-native';
import { Copy, Heading, VLText } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { RemoveDriverEvent } from './driver_bloc';
import type { DriverChange } from './driver_change';
import { DriverPage } from './navigation/driver_page';
import { afterRemoval } from './navigation/next_step';
import { steps } from './navigation/steps';
import { useSendDriverEvent } from './use_send_driver_event';

export function RemoveDriver({ change }: { change: DriverChange }) {
  const send = useSendDriverEvent();
  const remove = async () => {
    const removed = await send(new RemoveDriverEvent());
    if (removed) steps.open(afterRemoval(removed.change), removed.change);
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
