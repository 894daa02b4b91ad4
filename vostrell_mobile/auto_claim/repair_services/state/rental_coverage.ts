/*
 * Finds the claim's vehicle in the policy by its VIN and turns its 'Rental' coverage into a
 * RentalChoice for the state. A failure comes back as a Failure with a message for the customer,
 * and no new state is made.
 */
import { Failure } from '../../../../base/bloc';
import { settings } from '../../../settings';
import type { AutoClaimState } from '../../auto_claim_state';
import { RentalChoice } from '../models/choices';
import { OfferingsProvider } from './offerings_provider';

const systemTrouble = `We're having system trouble. Sorry for the inconvenience. Try again or call us at ${settings.phone.claimsAndRoadside}.`;

/** Fetches what the policy pays for a rental car. */
export async function loadRentalCoverage(state: AutoClaimState) {
  try {
    return state.changed({ rental: await rentalLimits(state) });
  } catch (error) {
    return new Failure(systemTrouble, error);
  }
}

async function rentalLimits(claim: AutoClaimState): Promise<RentalChoice> {
  const vehicles = (await OfferingsProvider.retrievePolicy(claim))?.lobs?.personalAuto?.vehicles;
  const vehicle = vehicles?.find(({ vin }) => vin === claim.autoClaimData.vehicle?.vin);
  const rental = vehicle?.coverages?.find(({ name }) => name === 'Rental');
  // A listed vehicle with coverages but no 'Rental' is not covered; without a coverages list it
  // stays open, and both limits are undefined.
  return new RentalChoice({
    // An answer that lists no vehicles or no coverages at all rules nothing out.
    isNotCovered: Boolean(vehicle ? vehicle.coverages && !rental : vehicles),
    rentalDailyLimit: rental?.dailyLimit?.amount,
    rentalIncidentLimit: rental?.incidentLimit?.amount,
  });
}
