import type { YesNoOrNotSure } from '../../../vostrell_ui/choices/yes_no';
import { ClaimContact, type ClaimPhoneNumber } from '../../claims/models/claim_contact';
import { formatLinearLocationAddress } from '../../claims/models/claim_location';
import { type PhoneValues, phoneIn, phoneValues } from '../../claims/wizard/contact_blocks';
import type { VehicleDetails } from '../auto_claim_events';
import type { AutoClaimState } from '../auto_claim_state';
import type { AutoClaimFnolResponse } from '../models/auto_claim_fnol_response';
import { AutoClaimVehicle } from '../models/auto_claim_vehicle';
import { type AdditionalInfo, endsTheAdding } from '../wizard/additional_info';
import { type Harm, type Occupancy, type VehicleType, wasOccupied } from '../wizard/questions';
import { parseBoolFromYesNo, yesNoOrNotSure, yesOrNo } from '../wizard/yes_no';

export interface VehicleAnswers
  extends VehicleType, Occupancy, Harm, AdditionalInfo, PhoneValues<'ownerPhone' | `phoneOf-${string}`> {
  /** The identifier of a vehicle on the policy, or one of `unlistedVehicles`. */
  vehicleInvolved?: string;
  rentalCompany?: string;
  rentalContractNumber?: string;
  ownerFirstName?: string;
  ownerLastName?: string;
  mileage?: string;
  /** The identifier of a person on the policy, "else" or "dontKnow". */
  driver?: string;
  driverFirstName?: string;
  driverLastName?: string;
  drivable?: YesNoOrNotSure;
  location?: string;
}

export const unlistedVehicles = [
  { value: 'acquired', label: 'Recently Acquired', ownershipType: 'RECENTLY_ACQUIRED' },
  { value: 'rent', label: 'Rental', ownershipType: 'RENTAL' },
  { value: 'borrow', label: 'Borrowed', ownershipType: 'BORROWED' },
];

/** Each driver has a phone row of their own, so that nobody is sent with another's number. */
export const driverPhoneRow = (driver = '') => `phoneOf-${driver}` as const;

/** The questions that depend on other answers. An answer counts only while its own question shows. */
export function questionsShown(answers: VehicleAnswers) {
  const { vehicleInvolved, driver, damaged, airbagDeployment } = answers;
  const isOccupied = wasOccupied(answers);
  const isNotYes = (answer?: YesNoOrNotSure) => answer === 'no' || answer === 'not sure';
  return {
    vehicleType: unlistedVehicles.some(({ value }) => value === vehicleInvolved),
    rental: vehicleInvolved === 'rent',
    owner: vehicleInvolved === 'borrow',
    occupants: isOccupied,
    driverName: isOccupied && driver === 'else',
    driverPhone: isOccupied && Boolean(driver) && driver !== 'dontKnow',
    drivable: isNotYes(airbagDeployment),
    additionalInfo: isNotYes(damaged),
  };
}

/** Texts start from the saved claim; the choices only when it is edited from the summary. */
export function initialAnswers(state: AutoClaimState): VehicleAnswers {
  const { vehicle, owner, driver, passengers, vehicleRegisteredAddress } = state.autoClaimData;
  const typedIn = vehicle?.ownershipType === 'LISTED' ? undefined : vehicle;
  const stranger = driver?.id ? undefined : driver;
  return {
    year: typedIn?.year,
    make: typedIn?.make,
    model: typedIn?.model,
    rentalCompany: vehicle?.rentalCompany,
    rentalContractNumber: vehicle?.rentalContractNumber,
    ownerFirstName: owner?.firstName,
    ownerLastName: owner?.lastName,
    ...phoneValues<VehicleAnswers>('ownerPhone', owner?.phoneNumber),
    mileage: vehicle?.mileage,
    driverFirstName: stranger?.firstName,
    driverLastName: stranger?.lastName,
    passengers: String(passengers ?? 0),
    location: vehicleRegisteredAddress && formatLinearLocationAddress(vehicleRegisteredAddress),
    ...(state.hasReachedSummary && savedChoices(state)),
  };
}

function savedChoices({ autoClaimData: claim, autoClaimFnol }: AutoClaimState): VehicleAnswers {
  const { id, vin, ownershipType } = claim.vehicle ?? {};
  // The service may have given the vehicle another identifier, also one that was typed in.
  const unlisted = unlistedVehicles.find(kind => kind.ownershipType === ownershipType);
  const listed = autoClaimFnol.policyVehicles.find(one => one.id === id || (vin && one.vin === vin));
  return {
    vehicleInvolved: unlisted?.value ?? listed?.id,
    parked: yesNoOrNotSure(claim.parked),
    occupied: claim.parked ? yesOrNo(claim.occupied) : undefined,
    driver: claim.occupied === false ? undefined : choiceOf(claim.driver),
    damaged: yesNoOrNotSure(claim.damaged),
    airbagDeployment: yesNoOrNotSure(claim.airbagDeployment),
    drivable: claim.airbagDeployment ? undefined : yesNoOrNotSure(claim.drivable),
    location: formatLinearLocationAddress(claim.vehicleRegisteredAddress),
  };
}

const choiceOf = (driver?: ClaimContact) => (driver ? (driver.id ?? 'else') : 'dontKnow');

/** What the phone row of the chosen driver starts with. */
export function knownPhoneOf(choice: string | undefined, state: AutoClaimState): ClaimPhoneNumber | undefined {
  const { reporter, driver } = state.autoClaimData;
  if (state.hasReachedSummary) return choice === choiceOf(driver) ? driver?.phoneNumber : undefined;
  return choice === reporter?.id ? reporter?.phoneNumber : undefined;
}

/** What the answers that show say for the claim, but for the location. */
export function detailsIn(
  answers: VehicleAnswers,
  policy: AutoClaimFnolResponse,
): Omit<VehicleDetails, 'vehicleRegisteredAddress'> {
  return {
    vehicle: vehicleIn(answers, policy),
    owner: answers.vehicleInvolved === 'borrow' ? ownerIn(answers) : undefined,
    parked: parseBoolFromYesNo(answers.parked),
    occupied: wasOccupied(answers),
    driver: driverIn(answers, policy),
    passengers: wasOccupied(answers) ? Number(answers.passengers) : undefined,
    damaged: parseBoolFromYesNo(answers.damaged),
    airbagDeployment: parseBoolFromYesNo(answers.airbagDeployment),
    drivable: parseBoolFromYesNo(answers.drivable),
    hasAdditionalIncidentInformation: !endsTheAdding(answers),
  };
}

function vehicleIn(answers: VehicleAnswers, { policyVehicles }: AutoClaimFnolResponse) {
  const { vehicleInvolved, year, make, model, mileage, rentalCompany, rentalContractNumber } = answers;
  const listed = policyVehicles.find(({ id }) => id === vehicleInvolved);
  if (listed) {
    const { id, year, make, model } = listed;
    return new AutoClaimVehicle({ id, year, make, model, mileage, ownershipType: 'LISTED' });
  }
  const { ownershipType } = unlistedVehicles.find(({ value }) => value === vehicleInvolved) ?? {};
  return new AutoClaimVehicle({ year, make, model, mileage, rentalCompany, rentalContractNumber, ownershipType });
}

const ownerIn = (answers: VehicleAnswers) =>
  new ClaimContact({
    type: 'PERSON',
    firstName: answers.ownerFirstName,
    lastName: answers.ownerLastName,
    phoneNumber: phoneIn(answers, 'ownerPhone'),
  });

function driverIn(answers: VehicleAnswers, { policyContacts }: AutoClaimFnolResponse) {
  if (!questionsShown(answers).driverPhone) return undefined;
  const stranger = new ClaimContact({
    type: 'PERSON',
    firstName: answers.driverFirstName,
    lastName: answers.driverLastName,
  });
  const { id, type, role, firstName, lastName, organizationName } =
    policyContacts.find(({ id }) => id === answers.driver) ?? stranger;
  const phoneNumber = phoneIn(answers, driverPhoneRow(answers.driver));
  return new ClaimContact({ id, type, role, firstName, lastName, organizationName, phoneNumber });
}
