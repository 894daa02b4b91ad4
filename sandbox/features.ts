import { accountSettings } from './account_settings/feature';
import { addressChange } from './address_change/feature';
import { autoClaim } from './auto_claim/calls';
import { billing } from './billing/feature';
import type { Feature } from './calls/service';
import { claims } from './claims/calls';
import { driverChanges } from './driver_changes/feature';
import { policyChanges } from './policy_changes/feature';
import { policyDetails } from './policy_details/feature';
import { repairServices } from './repair_services/calls';
import { roadside } from './roadside/feature';
import { vehicleChanges } from './vehicle_changes/feature';

/** Each has a folder with its calls, its state, its samples and its test. */
export const features: Feature[] = [
  accountSettings,
  addressChange,
  autoClaim,
  billing,
  claims,
  driverChanges,
  policyChanges,
  policyDetails,
  repairServices,
  roadside,
  vehicleChanges,
];
