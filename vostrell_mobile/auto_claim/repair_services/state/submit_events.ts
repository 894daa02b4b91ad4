/*
 * Handles the ways to finish a claim: with services, without them, or given up. Services come
 * first and the claim second, and the booking's outcome is yielded as a state in between. A
 * booking that fails is noted as 'refused' or 'unknown' and does not stop the claim.
 */
import type { Json } from '../../../../base/model';
import { isOutcomeUnknown } from '../../../services/client/exceptions';
import { type AutoClaimBloc, ServicesEvent } from '../../auto_claim_bloc';
import { AutoClaimState } from '../../auto_claim_state';
import { type BookedService, bookingAfter } from '../models/booking';
import { getMyVehicleLocation, hasRentalCarOffering } from '../offering_rules';
import { OfferingsProvider } from './offerings_provider';

/** Books the chosen services, and then submits the claim whatever became of them. */
export class ServiceOfferingsAndAutoClaimBothSubmitEvent extends ServicesEvent {
  async *handle(bloc: AutoClaimBloc) {
    yield await book(bloc.state, chosenOfferings(bloc.state));
    yield await bloc.submitAutoClaim();
  }
}

/** Submits the claim without services. */
export class ServiceOfferingAutoClaimOnlySubmitEvent extends ServicesEvent {
  async *handle(bloc: AutoClaimBloc) {
    // Yields the claim unchanged when no booking exists, and then no call for services is made.
    yield await takeBack(bloc.state);
    yield await bloc.submitAutoClaim();
  }
}

/** The claim is given up, and no tow shall come for it. */
export class ServiceOfferingsTakeBackEvent extends ServicesEvent {
  async *handle({ state }: AutoClaimBloc) {
    yield await takeBack(state);
  }
}

/** Whatever an earlier try may have booked. */
const takeBack = async (claim: AutoClaimState) => (claim.booking ? book(claim, []) : claim);

/**
 * The one place that sends offerings; an empty list serves to take all of them back.
 */
async function book(claim: AutoClaimState, offerings: Json[]) {
  const outcome = await OfferingsProvider.submitServiceOfferings(claim, offerings).then(
    () => 'accepted' as const,
    error => (isOutcomeUnknown(error) ? 'unknown' : 'refused'),
  );
  // Only the types are kept for the booking, not the details that were sent.
  const asked = offerings.map(({ type }) => type as BookedService);
  return new AutoClaimState({ ...claim, booking: bookingAfter({ asked, outcome }, claim.booking) });
}

/**
 * The list may be empty. With bastrynAuto, a permitted tow and a rental car it has three entries
 * in that order; with driveIn alone it has one.
 */
function chosenOfferings(state: AutoClaimState): Json[] {
  const { autoClaimData: claim, estimatesRepairsData: repair, rentalCarOfferingData: rental } = state;
  const policyNumber = claim.policyNumber ?? null;
  const offerings: Json[] = [];
  if (repair?.type === 'bastrynAuto') {
    offerings.push({ ...repair.toBastrynAutoRequestJson(), policyNumber });
    // A tow is added only beside a bastrynAuto repair, so a permission alone books nothing.
    if (repair.permissionToTow) {
      const description = claim.vehicleRegisteredAddress ? 'pick up from the given location' : 'pick up from home';
      offerings.push(repair.toSecondaryTowRequestJson(getMyVehicleLocation(state).toTowingAddressJson(), description));
    }
  }
  if (repair?.type === 'driveIn') offerings.push({ ...repair.toDriveInRequestJson(), policyNumber });
  if (hasRentalCarOffering(state) && rental?.requestedRentalService) {
    offerings.push({ ...rental.toRentalCarRequestJson(), policyNumber });
  }
  return offerings;
}
