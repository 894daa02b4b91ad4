/*
 * Turns the customer's choices into a list of offerings, sends it and returns the claim with the
 * outcome noted in its booking. Taking services back is the same call with an empty list. A failed
 * call does not throw; it ends as 'refused' or 'unknown' in the booking.
 */
import type { Json } from '../../../../base/model';
import { isOutcomeUnknown } from '../../../services/client/exceptions';
import type { AutoClaimState } from '../../auto_claim_state';
import { type BookedService, bookingAfter } from '../models/booking';
import { hasRentalCarOffering, vehicleLocation } from '../offering_rules';
import { OfferingsProvider } from './offerings_provider';

export const bookChosenServices = (claim: AutoClaimState) => book(claim, chosenOfferings(claim));

/** Whatever an earlier try may have booked. */
export const takeBackServices = async (claim: AutoClaimState) => (claim.booking ? book(claim, []) : claim);

async function book(claim: AutoClaimState, offerings: Json[]) {
  const outcome = await OfferingsProvider.submitServiceOfferings(claim, offerings).then(
    () => 'accepted' as const,
    error => (isOutcomeUnknown(error) ? 'unknown' : 'refused'),
  );
  const asked = offerings.map(({ type }) => type as BookedService);
  // The earlier booking goes in too, so the new one is worked out from both tries.
  return claim.changed({ booking: bookingAfter({ asked, outcome }, claim.booking) });
}

function chosenOfferings(state: AutoClaimState): Json[] {
  const { autoClaimData: claim, repair, rental } = state;
  // JSON has no undefined, so a missing number goes out as an explicit null.
  const policyNumber = claim.policyNumber ?? null;
  const offerings: Json[] = [];
  if (repair?.type === 'bastrynAuto') {
    offerings.push({ ...repair.toBastrynAutoRequestJson(), policyNumber });
    if (repair.permissionToTow) {
      const description = claim.vehicleRegisteredAddress ? 'pick up from the given location' : 'pick up from home';
      // The tow follows its repair and, unlike the other offerings, gets no policyNumber.
      offerings.push(repair.toSecondaryTowRequestJson(vehicleLocation(state).toTowingAddressJson(), description));
    }
  }
  if (repair?.type === 'driveIn') offerings.push({ ...repair.toDriveInRequestJson(), policyNumber });
  // A wanted car is left out when the rules no longer offer one.
  if (hasRentalCarOffering(state) && rental?.isWanted) {
    offerings.push({ ...rental.toRentalCarRequestJson(), policyNumber });
  }
  return offerings;
}
