/*
 * Describes the answers that the property claim wizard gathers and converts them into the
 * `PropertyClaim` that goes to the service. Answers are grouped by page and kept much as the forms
 * give them: yes or no words, typed texts, and chosen incidents and damages as whole objects.
 * `claimWithAnswers` flattens the groups onto one claim, so a save from one page also carries what
 * the other pages have gathered.
 */
import { readAmount } from '../../../base/amounts';
import type { YesNo } from '../../../vostrell_ui/choices/yes_no';
import type { ClaimContact } from '../models/claim_contact';
import type { ClaimLocation } from '../models/claim_location';
import type { Damage, Incident } from '../models/claim_types';
import { PropertyClaim } from './property_claim';

/** Like every answer here, a `YesNo` is absent when its question was not asked. */
export interface IncidentDetails {
  /**
   * Kept whole for the pages; only its `key` goes into the claim.
   */
  incidentCause?: Incident;
  describeWhatHappened?: string;
  incidentCauseFromWater?: Incident;
  otherWaterDamage?: string;
  isTheWaterTurnedOff?: YesNo;
  /**
   * Ends up in `roofLeakCausedByDamage`, not in `roofStructuralDamage`, which has its own question
   * among the areas of damage.
   */
  isTheRoofDamaged?: YesNo;
  isPoliceOrFireDepartmentsNotified?: YesNo;
  policeDepartment?: string;
  policeReportNumber?: string;
  claimLocation?: ClaimLocation;
}

export interface AreasOfDamage {
  /**
   * Not copied by `claimWithAnswers`, so the claim does not carry it. The same holds for
   * `isEstimateReceived`.
   */
  homeDamaged?: YesNo;
  /**
   * Only the keys are sent, and an entry without a key is dropped. An absent list becomes an empty
   * one in the claim.
   */
  damageLocations?: readonly Damage[];
  roofStructuralDamage?: YesNo;
  secondaryStructuralDamage?: YesNo;
  personalPropertyLoss?: YesNo;
  vehicleDamage?: YesNo;
  identityTheftOccurred?: YesNo;
  foodSpoiled?: YesNo;
  foodSpoiledDescription?: string;
  isOtherDamage?: YesNo;
  otherDamageDescription?: string;
}

export interface AdditionalDetails {
  isTreeCauseDamage?: YesNo;
  isTreeFallOnBuilding?: YesNo;
  isContractorOrRepairArranged?: YesNo;
  contractorNameOrPhoneNumber?: string;
  isEstimateReceived?: YesNo;
  /** As typed, with its "$". */
  estimatedAmount?: string;
  isRepairCompleted?: YesNo;
}

/** What the customer has said, page by page. A page replaces its answers as a whole. */
export interface PropertyClaimAnswers {
  /**
   * Like `areas` and `additional`, this starts as an empty object, so its fields can be read
   * without a check. `reporter` is absent until one is first saved.
   */
  incident: IncidentDetails;
  reporter?: ClaimContact;
  areas: AreasOfDamage;
  additional: AdditionalDetails;
}

/** After such an incident nobody asks about damage and repairs. */
export const incidentWithoutPhysicalDamage = ({ incidentCause }: IncidentDetails) =>
  ['THEFT', 'IDENTITY_THEFT', 'LOST_ITEM'].includes(incidentCause?.key ?? '');

/**
 * Removes dollar signs, commas, spaces and hyphens before parsing: "$1,500.00" becomes "1500.00"
 * and is read as 1500. A minus sign is lost in the same way. Without a typed amount, `readAmount`
 * gets undefined.
 */
export const repairEstimate = ({ estimatedAmount }: AdditionalDetails) =>
  readAmount(estimatedAmount?.replace(/[$,\s-]/g, ''));

/**
 * Keeps three cases apart: "yes" is true, "no" is false, and a question that was not asked is
 * undefined rather than false.
 */
const asFlag = (answer?: YesNo) => (answer ? answer === 'yes' : undefined);
/**
 * A field that was emptied counts as absent. The undefined result still overwrites the value
 * spread in from `...claim`, so an old text does not survive in the claim.
 */
const asText = (answer?: string) => answer || undefined;

/** The claim that the service holds, with the customer's answers in place of whatever it had. */
export const claimWithAnswers = (
  claim: PropertyClaim | undefined,
  { incident, reporter, areas, additional }: PropertyClaimAnswers,
) =>
  new PropertyClaim({
    ...claim,
    incidentCause: incident.incidentCause?.key,
    description: incident.describeWhatHappened,
    waterIncidentCause: incident.incidentCauseFromWater?.key,
    otherWaterDamageDescription: asText(incident.otherWaterDamage),
    waterTurnedOff: asFlag(incident.isTheWaterTurnedOff),
    roofLeakCausedByDamage: asFlag(incident.isTheRoofDamaged),
    policeNotified: asFlag(incident.isPoliceOrFireDepartmentsNotified),
    policeDepartment: asText(incident.policeDepartment),
    policeReportNumber: asText(incident.policeReportNumber),
    location: incident.claimLocation,

    reporter,

    damageLocations: areas.damageLocations?.flatMap(({ key }) => key ?? []) ?? [],
    roofStructuralDamage: asFlag(areas.roofStructuralDamage),
    secondaryStructuralDamage: asFlag(areas.secondaryStructuralDamage),
    personalPropertyLoss: asFlag(areas.personalPropertyLoss),
    vehicleDamage: asFlag(areas.vehicleDamage),
    identityTheft: asFlag(areas.identityTheftOccurred),
    foodSpoiled: asFlag(areas.foodSpoiled),
    foodSpoiledDescription: asText(areas.foodSpoiledDescription),
    otherDamage: asFlag(areas.isOtherDamage),
    otherDamageDescription: asText(areas.otherDamageDescription),

    treeCausedDamage: asFlag(additional.isTreeCauseDamage),
    treeObstruction: asFlag(additional.isTreeFallOnBuilding),
    repairScheduled: asFlag(additional.isContractorOrRepairArranged),
    contractor: asText(additional.contractorNameOrPhoneNumber),
    repairEstimate: repairEstimate(additional),
    repairComplete: asFlag(additional.isRepairCompleted),
  });
