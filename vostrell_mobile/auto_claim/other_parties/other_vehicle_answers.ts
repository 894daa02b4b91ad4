/*
 * Translates between the form of the other vehicle's page and the collision that the claim stores.
 * otherVehicleAnswers fills the form from a stored entry, and otherVehicleIn builds an entry from
 * the form. The two have to stay in step, as an entry is edited by going through both. Owner and
 * phone details are left to the helpers in owner_answers.ts and contact_blocks.
 */
import type { YesNo } from '../../../vostrell_ui/choices/yes_no';
import { ClaimContact, ClaimPhoneNumber } from '../../claims/models/claim_contact';
import { type PhoneValues, phoneIn, phoneValues } from '../../claims/wizard/contact_blocks';
import { AutoClaimCollision } from '../models/auto_claim_collision';
import { AutoClaimVehicle } from '../models/auto_claim_vehicle';
import type { AdditionalInfo } from '../wizard/additional_info';
import { type Harm, type Occupancy, type VehicleType, wasOccupied } from '../wizard/questions';
import { parseBoolFromYesNo, yesNoOrNotSure, yesOrNo } from '../wizard/yes_no';
import { type OwnerAnswers, extensionApart, ownerAnswers, ownerIn } from './owner_answers';

export interface OtherVehicleAnswers
  extends VehicleType, OwnerAnswers, Occupancy, Harm, AdditionalInfo, PhoneValues<'driverPhone'> {
  ownerKnown?: YesNo;
  driver?: string;
  driverFirstName?: string;
  driverLastName?: string;
  insuranceCompany?: string;
  insuranceInformation?: string;
}

export function otherVehicleAnswers(stored: AutoClaimCollision): OtherVehicleAnswers {
  const stranger = stored.otherVehicleDriverKnown === 'someoneElse' ? stored.driver : undefined;
  // The occupied answer is restored only for a parked vehicle; for "no" or "not sure" the stored
  // value was derived and is no answer of the customer. A missing passenger count shows as "0".
  return {
    year: stored.vehicle?.year,
    make: stored.vehicle?.make,
    model: stored.vehicle?.model,
    ownerKnown: yesOrNo(stored.otherVehicleOwnerNameKnown),
    ...ownerAnswers(stored.owner),
    parked: yesNoOrNotSure(stored.parked),
    occupied: stored.parked ? yesOrNo(stored.occupied) : undefined,
    driver: stored.otherVehicleDriverKnown,
    driverFirstName: stranger?.firstName,
    driverLastName: stranger?.lastName,
    ...phoneValues<OtherVehicleAnswers>('driverPhone', extensionApart(stranger?.phoneNumber)),
    passengers: String(stored.passengers ?? 0),
    damaged: yesNoOrNotSure(stored.damaged),
    airbagDeployment: yesNoOrNotSure(stored.airbagDeployment),
    insuranceCompany: stored.vehicleInsuranceCompany,
    insuranceInformation: stored.vehicleInsuranceInformation,
  };
}

/** What the answers that show say about the other vehicle. */
export function otherVehicleIn(answers: OtherVehicleAnswers): AutoClaimCollision {
  const { year, make, model } = answers;
  // The owner is kept only if the name is known. The chosen driver is stored twice: as a contact
  // and, in otherVehicleDriverKnown, as the choice itself, from which the form is later restored.
  // Passengers turn from "3" into 3, and no answer into 0.
  return new AutoClaimCollision({
    type: 'VEHICLE',
    vehicle: new AutoClaimVehicle({ year, make, model }),
    owner: answers.ownerKnown === 'yes' ? ownerIn(answers) : undefined,
    driver: answers.driver ? driverBy[answers.driver](answers) : undefined,
    damaged: parseBoolFromYesNo(answers.damaged),
    airbagDeployment: parseBoolFromYesNo(answers.airbagDeployment),
    parked: parseBoolFromYesNo(answers.parked),
    occupied: wasOccupied(answers),
    passengers: Number(answers.passengers ?? 0),
    vehicleInsuranceCompany: answers.insuranceCompany,
    vehicleInsuranceInformation: answers.insuranceInformation,
    otherVehicleOwnerNameKnown: parseBoolFromYesNo(answers.ownerKnown),
    otherVehicleDriverKnown: answers.driver,
  });
}

/**
 * A contact for a driver without a name: the same word stands as first and last name, and the
 * phone is an empty object rather than missing.
 */
const standIn = (name: string) =>
  new ClaimContact({ type: 'PERSON', firstName: name, lastName: name, phoneNumber: new ClaimPhoneNumber({}) });

/**
 * Keyed by the values of the driver question. For "sameAsAbove" the owner's contact is built
 * afresh from the same answers, so a correction to the owner's name or phone reaches the driver on
 * the next save.
 */
const driverBy: Record<string, (answers: OtherVehicleAnswers) => ClaimContact> = {
  sameAsAbove: ownerIn,
  someoneElse: answers =>
    new ClaimContact({
      type: 'PERSON',
      firstName: answers.driverFirstName,
      lastName: answers.driverLastName,
      phoneNumber: phoneIn(answers, 'driverPhone'),
    }),
  dontKnow: () => standIn('Unknown'),
  noOneDriving: () => standIn('Unoccupied'),
};
