import { DateFormatter } from '../../../../base/date_formatter';
import { type Json, Model, local } from '../../../../base/model';
import type { ClaimLocation } from '../../../claims/models/claim_location';
import type { RepairShop, RepairShopAddress } from './repair_shop';

export type ShopType = 'bastrynAuto' | 'driveIn';
/** "decideLater" is the app's own, and never sent. */
export type ServiceType = ShopType | 'decideLater';

export const shopTypeNames: Record<ShopType, string> = {
  bastrynAuto: 'Vostrell Bastryn Auto Repair Network®',
  driveIn: 'Vostrell Drive-In',
};

/** How the customer wants the damage estimated and repaired. */
export class RepairChoice extends Model({
  type: local<ServiceType>(),
  repairShops: local<readonly RepairShop[]>(),
  isSearching: local<boolean>(),
  /** Where the last search for shops was to look, if it failed. */
  failedPlace: local<ClaimLocation>(),
  serviceProvider: local<RepairShop>(),
  /** As the drive-in lists it. */
  appointmentDate: local<string>(),
  /** As the customer read it: "1:30 p.m.". */
  appointmentTime: local<string>(),
  permissionToTow: local<boolean>(),
}) {
  toBastrynAutoRequestJson(): Json {
    return { type: 'bastrynAuto', serviceProvider: this.serviceProvider?.toJson() ?? null };
  }

  toDriveInRequestJson(): Json {
    return {
      type: 'driveIn',
      serviceProvider: this.serviceProvider?.toJson() ?? null,
      appointmentDate: DateFormatter.toyMdDate(this.appointmentDate) ?? null,
      appointmentTime: this.appointmentTime?.replaceAll('a.m.', 'AM').replaceAll('p.m.', 'PM') ?? null,
    };
  }

  toSecondaryTowRequestJson(pickupAddress: Json, pickupAddressDescription: string): Json {
    return {
      type: 'secondaryTow',
      pickupAddress,
      pickupAddressDescription,
      destinationAddress: this.serviceProvider?.primaryAddress?.toJson() ?? null,
      destinationAddressDescription: 'BASTRYN Shop',
      destinationContactPoint: this.serviceProvider?.workNumber ?? null,
      permissionToTow: this.permissionToTow ?? false,
    };
  }
}

/** What the policy pays for a rental car, and whether the customer wants one. */
export class RentalChoice extends Model({
  /** The policy has no such coverage for the claim's vehicle, so no car can be booked here. */
  isNotCovered: local<boolean>(),
  /** Amounts without their sign. */
  rentalDailyLimit: local<string>(),
  rentalIncidentLimit: local<string>(),
  isWanted: local<boolean>(),
  preferredAddress: local<RepairShopAddress>(),
}) {
  toRentalCarRequestJson(): Json {
    return { type: 'rentalCar', preferredAddress: this.preferredAddress?.toJson() ?? null };
  }
}
