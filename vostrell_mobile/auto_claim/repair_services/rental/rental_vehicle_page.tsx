/*
 * Asks whether a rental car is wanted and where, then submits the claim together with what was
 * chosen on the pages before. The answer stays in the form until the customer drags to submit. It
 * is then validated, reported and kept in the claim's bloc, and only after that do the services
 * submit. A vehicle without rental coverage gets a notice in place of the question, inside the
 * same frame and with the same way to submit.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../../base/bloc_react';
import { VLOutlineButton } from '../../../../vostrell_ui/buttons/buttons';
import { type YesNo, VLYesNo } from '../../../../vostrell_ui/choices/yes_no';
import { useFieldValue, useVLForm } from '../../../../vostrell_ui/forms/form';
import { Label } from '../../../../vostrell_ui/forms/label';
import { ReadMoreLessText } from '../../../../vostrell_ui/text/read_more_less_text';
import { Copy } from '../../../../vostrell_ui/text/text';
import {
  claimLocationFromText,
  formatLinearLocationAddress,
  homeAddressText,
} from '../../../claims/models/claim_location';
import { DragToSubmit } from '../../../claims/wizard/drag_to_submit';
import { GeolocationBloc } from '../../../common/places/geolocation_bloc';
import { GeolocationTextField } from '../../../common/places/geolocation_text_field';
import { useSend } from '../../../common/use_send';
import { settings } from '../../../settings';
import { AutoClaimBloc } from '../../auto_claim_bloc';
import { steps } from '../../steps';
import { cancelSavedClaim, forgetClaim, useAutoClaim } from '../../wizard/auto_claim_page';
import { reportsOf } from '../../wizard/reports';
import type { RepairChoice } from '../models/choices';
import { RepairShopAddress } from '../models/repair_shop';
import { rentalTerms } from '../offering_rules';
import { ServicePage } from '../service_page';
import { KeepRentalAnswer } from '../state/services_events';
import { useServices } from '../use_services';
import { RentalLimits } from './rental_limits';

const partner = settings.rentalPartner.name;
const report = reportsOf(steps.screenOf('/autoClaimRentalVehicle'));

/** The last page of a claim that offers a rental car. */
export function RentalVehiclePage() {
  const form = useVLForm<{ rentalNeeded: YesNo; pickUpPlace?: string }>();
  // An unanswered question counts as "no". The place field therefore appears only after a "yes",
  // and the page without coverage, which has no question, submits as if no car were wanted.
  const isWanted = useFieldValue('rentalNeeded', form) === 'yes';
  const claim = useAutoClaim();
  const geolocation = useBloc(GeolocationBloc);
  const send = useSend(useBloc(AutoClaimBloc));
  const services = useServices();

  const home = homeAddressText(claim.autoClaimFnol.insuredHomeAddress);
  const incident = claim.autoClaimData.location && formatLinearLocationAddress(claim.autoClaimData.location);

  // Turns the text of the place field into the address form that the repair services use, where
  // streetAddress becomes addressLine1 and zipCode becomes postalCode. The current placemark goes
  // along as a help for reading the text. If no place comes of it, the result is undefined and not
  // an address with empty fields.
  const pickUpAddress = () => {
    const place = claimLocationFromText(form.getFieldValue('pickUpPlace'), { place: geolocation.state.placemark });
    const { streetAddress: addressLine1, zipCode: postalCode, city, state, country, county } = place ?? {};
    return place && new RepairShopAddress({ addressLine1, city, state, postalCode, country, county });
  };
  const onSubmit = async () => {
    // An invalid form stops here, before anything is reported, kept or submitted.
    if (!(await form.validate())) return;
    const repair = claim.repair;
    report(isWanted ? rentalReport(repair) : 'AutoClaimOnlySubmitted');
    // The submit calls below are given only the report function, not the answer, so the answer has
    // to be in the bloc before they start.
    await send(new KeepRentalAnswer(isWanted, pickUpAddress()));
    // Only "decide later" without a rental car leaves nothing to book, so that claim goes alone.
    // "Decide later" with a car wanted still takes the other path, because the car has to be
    // booked.
    if (!isWanted && repair?.type === 'decideLater') await services.submitClaimAlone(report);
    else await services.submitWithServices(report);
  };
  const frame = {
    pageTitle: 'Rental vehicle',
    // ServicePage spreads these props after its own onCancel, so this handler replaces the one for
    // unsaved claims.
    onCancel: () => cancelSavedClaim('allButServices', forgetClaim),
    form,
    bottomBar: <DragToSubmit onSubmit={onSubmit} />,
  };
  if (claim.rental?.isNotCovered) {
    return (
      <ServicePage {...frame}>
        <Copy text="We didn't find rental coverage for this vehicle on your policy, so a rental car can't be booked here. You can submit your claim now, and ask your claims associate about your options." />
      </ServicePage>
    );
  }
  // The incident's address fills the place field at first. It is also offered as a choice of its
  // own, unless it reads the same as the home address, which would then be listed twice.
  return (
    <ServicePage {...frame}>
      <View style={styles.offer}>
        <RentalLimits rental={claim.rental} />
        <Copy text={rentalTerms(claim)} />
        <View style={styles.centered}>
          <VLOutlineButton text="Rental details" onPressed={() => steps.open('/autoClaimRentalDetails')} />
        </View>
      </View>
      <Label labelText={`Do you need a rental car from ${partner}?`} margin={30}>
        <VLYesNo {...form.field('rentalNeeded')} />
      </Label>
      {isWanted && (
        <GeolocationTextField
          {...form.field('pickUpPlace')}
          labelText={`Select your preferred location and we’ll find a nearby ${partner} branch.`}
          hintText="Street, City, State and ZIP"
          initialValue={incident}
          showCurrentLocation
          homeAddress={home}
          customLocation={incident && incident !== home ? { title: 'Incident Location', address: incident } : undefined}
        />
      )}
      <ReadMoreLessText text="Generally, the rental is used as a temporary replacement vehicle for a reasonable period of time while repairs are being completed on your vehicle or your total loss claim is resolved due to a covered Comprehensive or Collision loss. Rental coverage is subject to the terms and conditions of your policy and the maximum daily expense limit stated in your Declarations. Your claims associate can explain how policy limits are applied." />
    </ServicePage>
  );
}

/**
 * Names the combination that is submitted, for a claim that wants a rental car. "Decide later" and
 * no repair choice at all both fall to the name with the rental car alone. An undefined
 * permissionToTow counts as no tow, so a network shop without that answer gives
 * 'BASTRYNShopAndRentalCarAndAutoClaimSubmit'.
 */
function rentalReport(repair: RepairChoice | undefined): string {
  if (repair?.type === 'driveIn') return 'DriveInAndRentalCarAndAutoClaimSubmit';
  if (repair?.type !== 'bastrynAuto') return 'RentalCarAndAutoClaimSubmit';
  return repair.permissionToTow
    ? 'BASTRYNShopTowAndRentalCarAndAutoClaimSubmit'
    : 'BASTRYNShopAndRentalCarAndAutoClaimSubmit';
}

const styles = StyleSheet.create({ offer: { gap: 20, marginBottom: 30 }, centered: { alignSelf: 'center' } });
