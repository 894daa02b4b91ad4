import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../base/bloc_react';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { CancelRoadsideButton, askToCancelRoadside } from '../common/elements/cancel_roadside';
import { CallTile } from '../common/elements/contact_tile';
import { useStepForm } from '../common/pages/step_form';
import { WizardPage, type WizardPageProps } from '../common/pages/wizard_page';
import { settings } from '../settings';
import { hasReachedSummary } from './next_step';
import { RsaBloc } from './rsa_bloc';

/** A page of the request. "Cancel" and Back ask first, and offer to call instead. */
export function RsaPage<Values>(page: Omit<WizardPageProps<Values>, 'color'>) {
  const { mayBeSent } = useRsaRequest();
  return (
    <WizardPage
      color={VLColors.teal}
      leading={<CancelRoadsideButton mayBeSent={mayBeSent} />}
      onBack={() => askToCancelRoadside({ mayBeSent })}
      {...page}
    />
  );
}

/** What the customer has answered so far. */
export const useRsaRequest = () => useBlocState(useBloc(RsaBloc));

/** The form of a step, whose entries Back keeps. Once the summary has been reached, a step starts from the request. */
export function useRsaForm<Values>(step: string) {
  const rsa = useBloc(RsaBloc);
  return useStepForm<Values>(useBlocState(rsa, hasReachedSummary) ? {} : rsa, step);
}

export const RoadsidePhoneTile = () => (
  <View style={styles.tile}>
    <CallTile phone={settings.phone.claimsAndRoadside} title="Phone number" color={VLColors.teal} />
  </View>
);

/** The tile brings its own margins. */
const styles = StyleSheet.create({ tile: { marginHorizontal: -20 } });
