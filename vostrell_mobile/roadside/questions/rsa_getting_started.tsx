import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { type YesNo, VLYesNo } from '../../../vostrell_ui/choices/yes_no';
import { useFieldValue, useVLForm } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { DropdownPicker } from '../../../vostrell_ui/pickers/app_picker';
import { Copy } from '../../../vostrell_ui/text/text';
import { openClaimWizard } from '../../claims/start/start_claim';
import { Expectations } from '../../claims/wizard/expectations';
import { GeolocationBloc } from '../../common/places/geolocation_bloc';
import { GeolocationTextField } from '../../common/places/geolocation_text_field';
import { useSend } from '../../common/use_send';
import { PoliciesBloc } from '../../services/policies/policies_bloc';
import { expensesNote } from '../entry/call_assistance_dialog';
import { locationTypeOf, locationTypes } from '../models/location_types';
import { DisablementLocation } from '../models/request_parts';
import { postalLine, rsaPlace } from '../models/rsa_place';
import { stepAfterLocation } from '../next_step';
import { RsaBloc, SetLocation } from '../rsa_bloc';
import { RoadsidePhoneTile, RsaPage, useRsaRequest } from '../rsa_page';
import { steps } from '../steps';
import { FreeTextInput } from './free_text_input';

interface Values {
  accidentOrVandalism: YesNo;
  location?: string;
  locationType?: string;
  locationInformation?: string;
}

/** Sends accidents to the auto claim, and asks all others where the vehicle stands. */
export function RsaGettingStarted() {
  const rsa = useBloc(RsaBloc);
  const request = useBlocState(rsa);
  const { policyNumber, disablementLocation: saved } = request;
  const policies = useBloc(PoliciesBloc);
  const geolocation = useBloc(GeolocationBloc);
  const send = useSend(rsa);
  const form = useVLForm<Values>({ forgetsHidden: true });
  const accidentOrVandalism = useFieldValue('accidentOrVandalism', form);
  const needsClaim = accidentOrVandalism === 'yes';

  const startAutoClaim = () =>
    openClaimWizard(policies.state.data?.agreements?.find(({ displayNumber }) => displayNumber === policyNumber));

  const goOn = async ({ location, locationType, locationInformation }: Values) => {
    const place = rsaPlace(location, { found: geolocation.state.placemark, saved });
    const disablementLocation = new DisablementLocation({ ...place, locationType });
    const answers = { disablementLocation, locationAdditionalInfo: locationInformation };
    await send(new SetLocation(answers), { spinner: false });
    steps.open(stepAfterLocation(request), rsa);
  };

  return (
    <RsaPage
      pageTitle="Let's get started"
      progress={28}
      form={form}
      continueText={needsClaim ? 'Start an auto claim' : 'Continue'}
      onContinue={needsClaim ? startAutoClaim : goOn}
    >
      <Introduction />
      <Label labelText="Was your vehicle vandalized or involved in an accident?" margin={30}>
        <VLYesNo {...form.field('accidentOrVandalism')} initialValue={saved && 'no'} />
      </Label>
      {needsClaim && <Copy text="This type of incident requires an auto claim instead of roadside assistance." />}
      {accidentOrVandalism === 'no' && <LocationFields form={form} />}
    </RsaPage>
  );
}

const Introduction = () => (
  <View style={styles.introduction}>
    <Copy text="We hope you're OK." fontSize={24} role="heading" />
    <Copy text="Need help with an existing request? Please call" />
    <RoadsidePhoneTile />
    <Copy text="If you are able to take time right now, we can help you through the process for getting roadside assistance.  It should only take a few minutes." />
    <Expectations items={['If the vehicle is leaking fuel, please dial 911.', expensesNote]} />
  </View>
);

function LocationFields({ form }: { form: VLFormState<Values> }) {
  const { policyAddress, disablementLocation: saved, locationAdditionalInfo = '' } = useRsaRequest();
  const help = locationTypeOf(useFieldValue('locationType', form))?.help;
  return (
    <>
      <GeolocationTextField
        {...form.field('location')}
        labelText="Where is the vehicle located?"
        hintText="Enter Street, City, State and ZIP"
        initialValue={postalLine(saved?.address)}
        showCurrentLocation
        homeAddress={postalLine(policyAddress)}
      />
      <Label
        labelText="Location type"
        helperText="If you're not sure or more than one applies, select one that best describes the type of location."
      >
        <DropdownPicker
          {...form.field('locationType')}
          title="Location Type"
          hintText="Please Select"
          options={locationTypes}
          initialValue={saved?.locationType}
        />
      </Label>
      {help && (
        <Label labelText="Location information" helperText={help}>
          <FreeTextInput {...form.field('locationInformation')} minLines={5} initialValue={locationAdditionalInfo} />
        </Label>
      )}
    </>
  );
}

const styles = StyleSheet.create({ introduction: { gap: 8, marginBottom: 24 } });
