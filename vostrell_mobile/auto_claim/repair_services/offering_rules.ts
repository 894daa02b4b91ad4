import { ClaimLocation } from '../../claims/models/claim_location';
import { settings } from '../../settings';
import type { AutoClaimState } from '../auto_claim_state';
import type { ShopType } from './models/choices';

const offeringOf = (state: AutoClaimState, type: string) =>
  state.autoClaimData.serviceOfferings?.find(offering => offering.type === type);
const offers = (type: string) => (state: AutoClaimState) => offeringOf(state, type) !== undefined;

const hasBastrynAutoOffering = offers('bastrynAuto');
export const hasDriveInOffering = offers('driveIn');
export const hasTowOffering = offers('secondaryTow');
export const hasRentalCarOffering = offers('rentalCar');

export const hasShopOffering = (state: AutoClaimState) => hasBastrynAutoOffering(state) || hasDriveInOffering(state);

/** Whether any page follows the claim's summary; a tow alone leads nowhere. */
export const hasServicesToChoose = (state: AutoClaimState) => hasShopOffering(state) || hasRentalCarOffering(state);

export const rentalTerms = (state: AutoClaimState): string =>
  offeringOf(state, 'rentalCar')?.termsOfService?.language ??
  `We have a relationship with a third-party vendor, ${settings.rentalPartner.fullName}, but you're free to choose any rental car company.`;

/** Where the vehicle is registered, or else where the insured lives. */
export function vehicleLocation({ autoClaimData, autoClaimFnol }: AutoClaimState): ClaimLocation {
  const { streetAddress, city, state, zipCode, country = 'US' } = autoClaimFnol.insuredHomeAddress ?? {};
  return autoClaimData.vehicleRegisteredAddress ?? new ClaimLocation({ streetAddress, city, state, zipCode, country });
}

/** There the customer is first asked whether they have a shop of their own. */
export const isInMinnesotaOrRhodeIsland = (state: AutoClaimState) =>
  ['MN', 'RI'].includes(vehicleLocation(state).state ?? '');

/** What the customer may choose from. No drive-in is listed in New York. */
export function offeredShopTypes(state: AutoClaimState): ShopType[] {
  const types: ShopType[] = vehicleLocation(state).state === 'NY' ? ['bastrynAuto'] : ['bastrynAuto', 'driveIn'];
  return types.filter(type => offers(type)(state));
}
