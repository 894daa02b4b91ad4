import { Model, flag, list, number, or, text } from '../../../base/model';
import { claimFields } from '../models/claim';

/** The first notice of loss, which opens a property claim. */
export class PropertyClaimLossNotice extends Model({
  policyNumber: text,
  /** MM/DD/YYYY HH:mm:ss */
  timeOfLoss: text,
  type: or(text, 'PROPERTY'),
}) {}

/** A loss to a home or other property. Causes and damaged parts stand here by their keys. */
export class PropertyClaim extends Model({
  ...claimFields,
  incidentCause: text,
  waterIncidentCause: text,
  otherWaterDamageDescription: text,
  waterTurnedOff: flag,
  damageLocations: list(text),
  roofStructuralDamage: flag,
  secondaryStructuralDamage: flag,
  personalPropertyLoss: flag,
  vehicleDamage: flag,
  identityTheft: flag,
  foodSpoiled: flag,
  foodSpoiledDescription: text,
  otherDamage: flag,
  otherDamageDescription: text,
  treeCausedDamage: flag,
  treeObstruction: flag,
  repairScheduled: flag,
  contractor: text,
  repairEstimate: number,
  repairComplete: flag,
  roofLeakCausedByDamage: flag,
}) {}
