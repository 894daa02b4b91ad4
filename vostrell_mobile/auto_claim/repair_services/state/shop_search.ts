/*
 * Runs the shop search as a series of states: searching first, then either the shops or the failed
 * place followed by a Failure. Choosing a type starts from an empty choice and, unless the
 * customer decides later, goes on into the same search around the vehicle.
 */
import { Failure } from '../../../../base/bloc';
import { isRefusal } from '../../../services/client/exceptions';
import { generalMessage } from '../../../settings';
import { AutoClaimState } from '../../auto_claim_state';
import { RepairChoice, type ShopType, shopTypeNames } from '../models/choices';
import { vehicleLocation } from '../offering_rules';
import { OfferingsProvider } from './offerings_provider';
import type { ChooseServiceType, SearchShops } from './services_events';

/** The list listens for it: its first search was asked for by the page before. */
export class ShopsFoundState extends AutoClaimState {}

export const howToSearch = 'Please search by shopname, city or zipcode';
export const noShopsMessage = (type: ShopType) =>
  `No repair shops available for your search criteria in ${shopTypeNames[type]}.\n${howToSearch}`;

export async function* chooseServiceType(state: AutoClaimState, { serviceType: type }: ChooseServiceType) {
  const anew = state.changed({ repair: new RepairChoice({ type }) });
  if (type === 'decideLater') yield anew;
  else yield* searchShops(anew, { type, around: vehicleLocation(state) });
}

export async function* searchShops(state: AutoClaimState, { type, around }: SearchShops) {
  // Carries over just the type and the earlier shops. A picked shop, an appointment and the
  // searching mark therefore fall away with each new listing.
  const listing = (search: Partial<RepairChoice>) =>
    state.changed({ repair: new RepairChoice({ type, repairShops: state.repair?.repairShops, ...search }) });

  yield listing({ isSearching: true });
  try {
    const repairShops = await OfferingsProvider.retrieveRepairShops(state, type, around);
    yield new ShopsFoundState(listing({ repairShops }));
  } catch (error) {
    // The place is yielded before the Failure, so the state already has it when the message
    // arrives.
    yield listing({ failedPlace: around });
    yield new Failure(isRefusal(error) ? noShopsMessage(type) : generalMessage, error);
  }
}
