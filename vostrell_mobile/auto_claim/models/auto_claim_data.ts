/*
 * Models a whole auto claim and shapes the body sent to the service. Field definitions govern
 * reading and writing JSON, with small variations for lists that default to empty and for a flag
 * whose names differ between answer and request. For a request, toRequest first overrides values
 * that depend on each other, then serializes, then deletes keys by the three lists at the end.
 * That order matters, because the deletion looks for the nulls that serializing leaves.
 */
import { type Field, type Json, Model, flag, list, local, number, object, text } from '../../../base/model';
import { ClaimAdjuster } from '../../claims/models/claim';
import { ClaimContact } from '../../claims/models/claim_contact';
import { ClaimLocation } from '../../claims/models/claim_location';
import { ServiceOffering } from '../../claims/models/service_offering';
import { AutoClaimCollision } from './auto_claim_collision';
import { AutoClaimVehicle } from './auto_claim_vehicle';
import { damageLocation } from './damage_location';

/** Empty where an answer leaves it out; absent, and so not sent, until the app has one. */
const entries = <T>(of: Field<T>): ReturnType<typeof list<T>> => ({
  ...list(of),
  // Applies to reading only: a claim built with the constructor keeps such a list undefined, and
  // toRequest tells that apart from an empty one.
  read: (value, json) => list(of).read(value, json) ?? [],
});
const otherParties = entries(object(() => AutoClaimCollision));

/** The service answers "isInjured", but wants to be told "injury". */
const isInjured: typeof flag = { ...flag, key: 'injury', read: (_, json) => flag.read(json.isInjured, json) };

/** All that an auto claim says. An answer of "Not Sure" is absent. */
export class AutoClaimData extends Model({
  id: text,
  claimNumber: text,
  type: text,
  status: text,
  incidentDate: text,
  reportDate: text,
  incidentCause: text,
  rearEnded: flag,
  pushedIntoOtherVehicle: flag,
  description: text,
  policeNotified: flag,
  policeDepartment: text,
  policeReportNumber: text,
  location: object(() => ClaimLocation),
  reporter: object(() => ClaimContact),
  owner: object(() => ClaimContact),
  vehicle: object(() => AutoClaimVehicle),
  parked: flag,
  occupied: flag,
  driver: object(() => ClaimContact),
  passengers: number,
  damaged: flag,
  airbagDeployment: flag,
  drivable: flag,
  /** Where the vehicle usually stands. */
  vehicleRegisteredAddress: object(() => ClaimLocation),
  initialImpactLocation: text,
  damageLocations: list(damageLocation),
  secondaryDamageLocations: list(text),
  vehicleCollision: otherParties,
  fixedObjectCollision: otherParties,
  collisions: otherParties,
  isInjured,
  adjuster: object(() => ClaimAdjuster),
  hasSkippedVehicleCollision: flag,
  hasRemovedVehicleCollision: flag,
  hasSkippedFixedObjectCollision: flag,
  hasRemovedFixedObjectCollision: flag,
  hasAdditionalIncidentInformation: flag,
  serviceOfferings: entries(object(() => ServiceOffering)),
  incidentId: text,
  policyNumber: local<string>(),
}) {
  /** Unlike `copyWith`, an absent answer takes the earlier one back. */
  withAnswers(answers: Partial<AutoClaimData>): AutoClaimData {
    // An answer has to be present as a key to take effect: { damaged: undefined } clears the flag,
    // while leaving damaged out keeps it.
    return new AutoClaimData({ ...this, ...answers });
  }

  /** The body of a save or of the submission. */
  toRequest(status: 'SAVE' | 'SUBMIT'): Json {
    const { vehicleCollision: vehicles, fixedObjectCollision: properties } = this;
    // Uses withAnswers because the undefined values must replace what the claim holds. If either
    // list of parties exists, even empty, they are joined with vehicles first: two vehicles and a
    // fence give three collisions in that order. Only when both are absent does the claim's own
    // collisions list stay.
    const body = this.withAnswers({
      status,
      initialImpactLocation: this.damaged ? (this.initialImpactLocation ?? 'NOT_APPLICABLE') : undefined,
      damageLocations: this.damaged ? this.damageLocations : undefined,
      collisions: vehicles || properties ? [...(vehicles ?? []), ...(properties ?? [])] : this.collisions,
    }).toJson();
    // Tests for null because toJson writes absent values that way. This is also how an impact or
    // damage list cleared above disappears from the body.
    const leftOut = [
      ...neverSent,
      ...sentOnlyWhenGiven.filter(key => body[key] === null),
      ...(this.vehicle ? [] : aboutTheVehicle),
    ];
    for (const key of leftOut) delete body[key];
    // Added after the deletions, so a submission carries drivable in every case, with false for an
    // unanswered question. A save leaves it as it was.
    return status === 'SUBMIT' ? { ...body, drivable: this.drivable ?? false } : body;
  }
}

/**
 * The names are checked against the model, but they are deleted from the JSON body. A field sent
 * under another key, as isInjured is sent as injury, would not be removed by listing it.
 */
type Keys = readonly (keyof AutoClaimData)[];

/**
 * The two lists of parties are left out because their entries already travel in collisions.
 */
const neverSent: Keys = ['adjuster', 'vehicleCollision', 'fixedObjectCollision'];

/**
 * Keys without a value that are not listed here are still sent as null.
 */
const sentOnlyWhenGiven: Keys = [
  'owner',
  'initialImpactLocation',
  'damageLocations',
  'secondaryDamageLocations',
  'collisions',
  'hasSkippedVehicleCollision',
  'hasRemovedVehicleCollision',
  'hasSkippedFixedObjectCollision',
  'hasRemovedFixedObjectCollision',
  'hasAdditionalIncidentInformation',
];

/**
 * Removed when the claim has no vehicle, whatever values they hold. The owner also stands in the
 * list above, so with a vehicle it is dropped only when null.
 */
const aboutTheVehicle: Keys = [
  'vehicle',
  'owner',
  'parked',
  'occupied',
  'driver',
  'passengers',
  'damaged',
  'airbagDeployment',
  'drivable',
  'vehicleRegisteredAddress',
  'initialImpactLocation',
  'damageLocations',
  'secondaryDamageLocations',
];
