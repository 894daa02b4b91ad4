import { StyleSheet } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { VLYesNo } from '../../../vostrell_ui/choices/yes_no';
import { useFieldValue } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { Copy } from '../../../vostrell_ui/text/text';
import { GeolocationBloc } from '../../common/places/geolocation_bloc';
import { useSend } from '../../common/use_send';
import { PolicyDetailsBloc } from '../../services/policy_details/policy_details_bloc';
import { keysLocationLength } from '../models/road_side_assistance_request';
import { stepAfterVehicle } from '../next_step';
import { RsaBloc } from '../rsa_bloc';
import { RsaPage, useRsaForm } from '../rsa_page';
import { steps } from '../steps';
import { FreeTextInput } from './free_text_input';
import { ProblemFields } from './problem_fields';
import { type VehicleStepValues, vehicleInfoEvent } from './vehicle_answers';
import { VehicleFields } from './vehicle_fields';

const commentHelp = 'Please provide any additional information.';
const commentHelpWhenStuck =
  'Please provide any additional information, indicate your vehicle’s approximate distance from the road and towing destination, if tow needed.';

/** Which vehicle needs help, with what, and who will be there. */
export function RsaVehicleInfo() {
  const rsa = useBloc(RsaBloc);
  const saved = useBlocState(rsa);
  const vehicles = useBlocState(useBloc(PolicyDetailsBloc), ({ data }) => data?.vehiclesCovered ?? []);
  const geolocation = useBloc(GeolocationBloc);
  const send = useSend(rsa);
  const form = useRsaForm<VehicleStepValues>('vehicle');
  const isStuck = useFieldValue('problem', form) === 'Vehicle Stuck';
  const leavesKeys = useFieldValue('customerAtLocation', form) === 'no';

  const goOn = async (values: VehicleStepValues) => {
    await send(vehicleInfoEvent(values, { vehicles, saved, found: geolocation.state.placemark }), { spinner: false });
    steps.open(stepAfterVehicle(saved), rsa);
  };

  return (
    <RsaPage
      pageTitle="Vehicle information"
      progress={50}
      form={form}
      secondaryButton={{ text: 'Back', onPressed: () => navigator.backTo(steps.pageOf('/rsaGettingStarted', rsa)) }}
      onContinue={goOn}
    >
      <VehicleFields form={form} vehicles={vehicles} />
      <ProblemFields form={form} />
      <Label labelText="Will you be with the vehicle when service arrives?">
        <VLYesNo {...form.field('customerAtLocation')} initialValue={saved.disablementLocation?.customerAtLocation} />
      </Label>
      {leavesKeys && (
        <>
          <Copy text="Please indicate where the keys will be located." style={styles.keys} />
          <Label labelText="Location of keys">
            <FreeTextInput
              {...form.field('keysLocation')}
              isRequired
              maxLength={keysLocationLength}
              initialValue={saved.keysLocation}
            />
          </Label>
        </>
      )}
      <Label labelText="Additional comments?" helperText={isStuck ? commentHelpWhenStuck : commentHelp}>
        <FreeTextInput {...form.field('comments')} initialValue={saved.serviceDetails?.comments[0]?.value} />
      </Label>
    </RsaPage>
  );
}

const styles = StyleSheet.create({ keys: { marginBottom: 12 } });
