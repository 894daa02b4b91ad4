import { ClaimContact, ClaimPhoneNumber } from '../../claims/models/claim_contact';
import { AutoClaimState } from '../auto_claim_state';
import { AutoClaimData } from '../models/auto_claim_data';
import { AutoClaimFnolResponse } from '../models/auto_claim_fnol_response';
import { AutoClaimVehicle } from '../models/auto_claim_vehicle';
import { type VehicleAnswers, detailsIn, initialAnswers, knownPhoneOf, questionsShown } from './vehicle_answers';

const policy = AutoClaimFnolResponse.fromJson({
  claimNumber: 'A1',
  policyVehicles: [{ id: 'v:1', vin: 'VIN1', year: '2021', make: 'Ford', model: 'Escape' }],
  policyContacts: [{ id: 'pc:1', type: 'PERSON', role: 'insured', firstName: 'Ann', email: 'ann@example.com' }],
});
const stateOf = (claim: Partial<AutoClaimData>, hasReachedSummary: boolean) =>
  new AutoClaimState({ autoClaimFnol: policy, autoClaimData: new AutoClaimData(claim), hasReachedSummary });

test.each<[VehicleAnswers, string]>([
  [{}, 'occupants'],
  [{ vehicleInvolved: 'v:1', driver: 'pc:1' }, 'occupants driverPhone'],
  [{ vehicleInvolved: 'acquired', driver: 'dontKnow' }, 'vehicleType occupants'],
  [{ vehicleInvolved: 'rent', driver: 'else' }, 'vehicleType rental occupants driverName driverPhone'],
  [{ vehicleInvolved: 'borrow', parked: 'yes', occupied: 'no', driver: 'else' }, 'vehicleType owner'],
  [{ parked: 'not sure', occupied: 'no' }, 'occupants'],
  [{ damaged: 'yes', airbagDeployment: 'yes' }, 'occupants'],
  [{ damaged: 'not sure', airbagDeployment: 'no' }, 'occupants drivable additionalInfo'],
])('%j shows: %s', (answers, expected) => {
  const shown = Object.entries(questionsShown(answers)).filter(([, shows]) => shows);
  expect(shown.map(([question]) => question).join(' ')).toBe(expected);
});

const listed: VehicleAnswers = {
  vehicleInvolved: 'v:1',
  mileage: '42000',
  parked: 'yes',
  occupied: 'no',
  airbagDeployment: 'yes',
};
const rented: VehicleAnswers = {
  vehicleInvolved: 'rent',
  year: '2020',
  rentalCompany: 'Cars',
  parked: 'not sure',
  driver: 'else',
  driverLastName: 'Moss',
  passengers: '2',
  airbagDeployment: 'no',
  drivable: 'not sure',
};
const borrowed = { vehicleInvolved: 'borrow', ownerLastName: 'Lend', ownerPhone: '217-555-0199', driver: 'pc:1' };

test.each<[VehicleAnswers, object]>([
  [
    { ...listed, additionalInfoOption: 'NOT_RIGHT_NOW' },
    {
      vehicle: { id: 'v:1', make: 'Ford', mileage: '42000', ownershipType: 'LISTED' },
      occupied: false,
      owner: undefined,
      driver: undefined,
      passengers: undefined,
      hasAdditionalIncidentInformation: false,
    },
  ],
  [
    rented,
    {
      vehicle: { id: undefined, rentalCompany: 'Cars', ownershipType: 'RENTAL' },
      parked: undefined,
      occupied: true,
      driver: { type: 'PERSON', lastName: 'Moss' },
      passengers: 2,
      hasAdditionalIncidentInformation: true,
    },
  ],
  [
    borrowed,
    {
      owner: { type: 'PERSON', lastName: 'Lend', phoneNumber: { number: '217-555-0199' } },
      driver: { id: 'pc:1', role: 'insured', email: undefined },
    },
  ],
])('%j is saved, and shows again when it is edited', (answers, saved) => {
  const details = detailsIn(answers, policy);
  expect(details).toMatchObject(saved);
  const { additionalInfoOption: _notAskedAgain, ...kept } = answers;
  expect(initialAnswers(stateOf(details, true))).toMatchObject({ ...kept, location: "I don't know" });
});

test('before the summary only the texts come back', () => {
  const answers = initialAnswers(stateOf(detailsIn(rented, policy), false));
  expect(answers).toMatchObject({ year: '2020', driverLastName: 'Moss', location: undefined });
  expect([answers.vehicleInvolved, answers.parked, answers.driver]).toEqual([undefined, undefined, undefined]);
});

test.each([
  [{ id: 'cc:7', vin: 'VIN1', ownershipType: 'LISTED' }, 'v:1'],
  [{ id: 'cc:7', vin: 'VIN9', ownershipType: 'BORROWED' }, 'borrow'],
])('a vehicle that the service gave its own identifier is still chosen: %j', (vehicle, choice) => {
  expect(initialAnswers(stateOf({ vehicle: new AutoClaimVehicle(vehicle) }, true)).vehicleInvolved).toBe(choice);
});

const person = (id: string | undefined, number: string) =>
  new ClaimContact({ id, phoneNumber: new ClaimPhoneNumber({ number }) });

test.each([
  ['pc:1', undefined, false, 'of the reporter'],
  ['pc:2', undefined, false, undefined],
  ['pc:2', person('pc:2', 'saved'), true, 'saved'],
  ['else', person(undefined, 'saved'), true, 'saved'],
  ['pc:1', person('pc:2', 'saved'), true, undefined],
])('case %#: the driver %s starts with the phone that is known of them', (choice, driver, isEdited, number) => {
  const state = stateOf({ reporter: person('pc:1', 'of the reporter'), driver }, isEdited);
  expect(knownPhoneOf(choice, state)?.number).toBe(number);
});

test('vehicles that read alike are told apart by their VINs, also when the service has renamed the chosen one', () => {
  const escape = { year: '2021', make: 'Ford', model: 'Escape' };
  const fleet = policy.copyWith({
    policyVehicles: [
      ...policy.policyVehicles,
      new AutoClaimVehicle({ ...escape, id: 'v:2', vin: '1FMCU9G67MUA51930' }),
      new AutoClaimVehicle({ id: 'v:3', vin: 'VIN3', year: '2015', make: 'Kia', model: 'Soul' }),
    ],
  });
  const renamed = new AutoClaimVehicle({ ...escape, id: 'cc:7', vin: '1FMCU9G67MUA51930' });
  expect([...fleet.policyVehicles, renamed].map(vehicle => fleet.nameOf(vehicle))).toEqual([
    '2021 Ford Escape, VIN ending in VIN1',
    '2021 Ford Escape, VIN ending in A51930',
    '2015 Kia Soul',
    '2021 Ford Escape, VIN ending in A51930',
  ]);
});
