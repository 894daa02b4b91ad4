import type { ClaimContact } from '../claims/models/claim_contact';
import type { AutoClaimCollision } from './models/auto_claim_collision';
import type { AutoClaimData } from './models/auto_claim_data';
import type { DamageLocation } from './models/damage_location';
import type { ServicesEvent } from './repair_services/state/services_events';

/** Drops the claim in progress and opens a new one. */
export class CreateAutoClaimFnol {
  constructor(readonly notice: { policyNumber?: string; timeOfLoss: string; isInjured: boolean }) {}
}

export type IncidentDetails = Pick<
  AutoClaimData,
  | 'incidentCause'
  | 'rearEnded'
  | 'pushedIntoOtherVehicle'
  | 'description'
  | 'policeNotified'
  | 'policeDepartment'
  | 'policeReportNumber'
  | 'location'
>;
export class SaveIncidentDetails {
  constructor(readonly incident: IncidentDetails | Pick<AutoClaimData, 'isInjured'>) {}
}

export class SaveContactDetails {
  constructor(readonly reporter: ClaimContact) {}
}

export type VehicleDetails = Pick<
  AutoClaimData,
  | 'vehicle'
  | 'owner'
  | 'parked'
  | 'occupied'
  | 'driver'
  | 'passengers'
  | 'damaged'
  | 'airbagDeployment'
  | 'drivable'
  | 'vehicleRegisteredAddress'
  | 'hasAdditionalIncidentInformation'
>;
export class SaveVehicleDetails {
  constructor(readonly details: VehicleDetails) {}
}

export class SaveVehicleDamage {
  constructor(
    readonly damageLocations: readonly DamageLocation[],
    readonly initialImpactLocation: string,
  ) {}
}

/** The claim's lists of other vehicles and of damaged properties. */
export type OtherParties = 'vehicleCollision' | 'fixedObjectCollision';

/** Replaces the entry that has the same identifier, or adds it. */
export class SaveOtherParty {
  constructor(
    readonly parties: OtherParties,
    readonly collision: AutoClaimCollision,
  ) {}
}

export class RemoveOtherParty {
  constructor(
    readonly parties: OtherParties,
    readonly entryId: string | undefined,
  ) {}
}

export class SkipOtherParties {
  constructor(readonly parties: OtherParties) {}
}

export class BackgroundSaveConfirmed {
  constructor(readonly claim: AutoClaimData) {}
}

export class SummaryPageViewed {
  readonly kind = 'SummaryPageViewed';
}

/** Books the chosen services, or takes back those of an earlier try, and submits whatever became of them. */
export class SubmitClaim {
  constructor(readonly scope: 'withServices' | 'claimAlone') {}
}

export class ResetClaim {
  readonly kind = 'ResetClaim';
}

export type AutoClaimEvent =
  | CreateAutoClaimFnol
  | SaveIncidentDetails
  | SaveContactDetails
  | SaveVehicleDetails
  | SaveVehicleDamage
  | SaveOtherParty
  | RemoveOtherParty
  | SkipOtherParties
  | BackgroundSaveConfirmed
  | SummaryPageViewed
  | ServicesEvent
  | SubmitClaim
  | ResetClaim;
