import { StyleSheet } from 'react-native';
import { useBloc, useBlocState } from '../../base/bloc_react';
import { Copy, Heading, VLText } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { useSend } from '../common/use_send';
import { DriverBloc, RemoveChosenDriver } from './driver_bloc';
import { DriverPage } from './navigation/driver_page';
import { afterRemoval } from './navigation/next_step';
import { steps } from './navigation/steps';

export function RemoveDriver() {
  const bloc = useBloc(DriverBloc);
  const send = useSend(bloc);
  const { driver } = useBlocState(bloc).change;
  const remove = async () => {
    const removed = await send(new RemoveChosenDriver());
    steps.open(afterRemoval(removed.change), bloc);
  };
  return (
    <DriverPage topic="Driver selected" onContinue={remove}>
      <Heading text="Remove a Driver" />
      <VLText style={styles.sentence}>
        {"You're about to remove "}
        <Copy text={driver?.driverFullName ?? 'a driver'} fontWeight="700" color={VLColors.vostrellBlue} />
        {' from your policy.'}
      </VLText>
      <Copy text="Select Continue to proceed or Cancel to quit." style={styles.sentence} />
    </DriverPage>
  );
}

const styles = StyleSheet.create({ sentence: { fontSize: 18, marginBottom: 20 } });
