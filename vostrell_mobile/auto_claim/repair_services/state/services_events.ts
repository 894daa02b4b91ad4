import type { ClaimLocation } from '../../../claims/models/claim_location';
import type { RepairChoice, ServiceType, ShopType } from '../models/choices';
import type { RepairShopAddress } from '../models/repair_shop';

/** Gives up what was chosen before: it may have been for another vehicle, or for another answer. */
export class ResetServiceChoices {
  readonly kind = 'ResetServiceChoices';
}

/** Starts the choice anew; for a type of shop, with the shops around the vehicle. */
export class ChooseServiceType {
  constructor(readonly serviceType: ServiceType) {}
}

/** Looks for shops around another place. Where that fails, the earlier ones stay. */
export class SearchShops {
  constructor(
    readonly type: ShopType,
    readonly around: ClaimLocation,
  ) {}
}

/** Adds an answer to the choice so far. */
export class KeepRepairAnswer {
  constructor(
    readonly answer: Partial<
      Pick<RepairChoice, 'serviceProvider' | 'permissionToTow' | 'appointmentDate' | 'appointmentTime'>
    >,
  ) {}
}

export class LoadRentalCoverage {
  readonly kind = 'LoadRentalCoverage';
}

export class KeepRentalAnswer {
  constructor(
    readonly isWanted: boolean,
    readonly preferredAddress?: RepairShopAddress,
  ) {}
}

/** The claim is given up, and no tow shall come for it. */
export class TakeBackServices {
  readonly kind = 'TakeBackServices';
}

export type ServicesEvent =
  | ResetServiceChoices
  | ChooseServiceType
  | SearchShops
  | KeepRepairAnswer
  | LoadRentalCoverage
  | KeepRentalAnswer
  | TakeBackServices;
