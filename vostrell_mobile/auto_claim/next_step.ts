/*
 * Picks the route that follows a step of the repair-service pages, from what the claim offers and
 * what the customer answered. The functions only return a path, and the caller opens it.
 */
import type { AutoClaimState } from './auto_claim_state';
import type { ShopType } from './repair_services/models/choices';
import { hasDriveInOffering, hasShopOffering, isInMinnesotaOrRhodeIsland } from './repair_services/offering_rules';

/** For a claim that has services to choose from. */
export function stepAfterSummary(claim: AutoClaimState) {
  // Checked before the state: a claim without a shop offering goes to the rental page even in
  // Minnesota or Rhode Island.
  if (!hasShopOffering(claim)) return '/autoClaimRentalVehicle';
  return isInMinnesotaOrRhodeIsland(claim) ? '/autoClaimServiceUsersChoiceMNRIRoute' : '/autoClaimServiceChoice';
}

export function stepAfterOwnShopQuestion(claim: AutoClaimState, hasOwnShop: boolean) {
  if (!hasOwnShop) return '/autoClaimServiceChoice';
  return hasDriveInOffering(claim) ? '/autoClaimServiceTypeChoiceMNRIRoute' : '/autoClaimServiceTypeInfoMNRIRoute';
}

export const stepAfterShopList = (type: ShopType) =>
  type === 'bastrynAuto' ? '/autoClaimServiceBastrynShopSchedule' : '/autoClaimServiceDriveInShopAppointmentRoute';
