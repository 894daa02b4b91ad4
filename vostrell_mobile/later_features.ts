import { appHolders } from '../base/bloc_react';
import type { AnyRouteTables } from '../base/routes';
import { accountSettingsHolders, accountSettingsRoutes } from './account_settings/routes';
import { addressChangeRoutes } from './address_change/routes';
import { autoClaimHolders, autoClaimRoutes } from './auto_claim/routes';
import { billingHolders, billingRoutes } from './billing/routes';
import { claimsHolders, claimsRoutes } from './claims/routes';
import { placesHolders } from './common/places/holders';
import { driverChangesRoutes } from './driver_changes/routes';
import { galleryRoutes } from './gallery/routes';
import { homeHolders, homeRoutes } from './home/routes';
import { notificationHolders } from './notifications/holders';
import { policiesHolders, policiesRoutes } from './policies/routes';
import { policyDetailsHolders, policyDetailsRoutes } from './policy_details/routes';
import { quickQuoteRoutes } from './quick_quote/routes';
import { roadsideRoutes } from './roadside/routes';
import { signInHolders, signInRoutes } from './sign_in/routes';
import { vehicleChangesRoutes } from './vehicle_changes/routes';
import { quoteRoutes } from './visitors/quote/routes';
import { webPagesRoutes } from './web_pages/routes';

/**
 * All that the first screen does not need; a new feature joins here. It is one piece on purpose: what two pieces
 * that are loaded later have in common, the bundler loads at start-up.
 */
export const laterRoutes: readonly AnyRouteTables[] = [
  accountSettingsRoutes,
  addressChangeRoutes,
  autoClaimRoutes,
  billingRoutes,
  claimsRoutes,
  driverChangesRoutes,
  galleryRoutes,
  homeRoutes,
  policiesRoutes,
  policyDetailsRoutes,
  quickQuoteRoutes,
  quoteRoutes,
  roadsideRoutes,
  signInRoutes,
  vehicleChangesRoutes,
  webPagesRoutes,
];

// prettier-ignore
appHolders.provide([
  ...accountSettingsHolders,
  ...autoClaimHolders,
  ...billingHolders,
  ...claimsHolders,
  ...homeHolders,
  ...notificationHolders,
  ...placesHolders,
  ...policiesHolders,
  ...policyDetailsHolders,
  ...signInHolders,
]);
