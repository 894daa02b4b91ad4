import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../base/bloc_react';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { CancelRoadsideButton, askToCancelRoadside } from '../common/elements/cancel_roadside';
import { CallTile } from '../common/elements/contact_tile';
import { useStepForm } from '../common/pages/step_form';
import { WizardPage, type WizardPageProps } from '../common/pages/wizard_page';
import { PolicyDetailsBloc } from '../services/policy_details/policy_details_bloc';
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

/**
 * The form of a step, whose entries Back keeps: each request loads the policy's details anew. Once the summary has been
 * reached, a step starts from the request.
 */
export function useRsaForm<Values>(step: string) {
  const request = useRsaRequest();
  const details = useBlocState(useBloc(PolicyDetailsBloc), ({ data }) => data);
  return useStepForm<Values>((!hasReachedSummary(request) && details) || {}, step);
}

export const RoadsidePhoneTile = () => (
  <View style={styles.tile}>
    <CallTile phone={settings.phone.claimsAndRoadside} title="Phone number" color={VLColors.teal} />
  </View>
);

/** The tile brings its own margins. */
const styles = StyleSheet.create({ tile: { marginHorizontal: -20 } });
