import { useBloc } from '../../../base/bloc_react';
import { type ClaimLocation, claimLocationFromText, homeAddressText } from '../../claims/models/claim_location';
import { GeolocationBloc } from '../../common/places/geolocation_bloc';
import { GeolocationTextField } from '../../common/places/geolocation_text_field';
import { useAutoClaim } from './auto_claim_page';

export const LocationQuestion = (question: { name: string; labelText: string; showDontKnow?: boolean }) => (
  <GeolocationTextField
    {...question}
    hintText="Street, City, State and ZIP"
    homeAddress={homeAddressText(useAutoClaim().autoClaimFnol.insuredHomeAddress)}
    showCurrentLocation
  />
);

/** Gives the function that reads the answer. One that is still the saved address keeps what is known about it. */
export function useLocationReader(saved: ClaimLocation | undefined) {
  const geolocation = useBloc(GeolocationBloc);
  const home = useAutoClaim().autoClaimFnol.insuredHomeAddress;
  return (text: string | undefined) => claimLocationFromText(text, { home, saved, place: geolocation.state.placemark });
}
