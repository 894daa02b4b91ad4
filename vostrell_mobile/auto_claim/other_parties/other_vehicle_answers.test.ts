/*
 * Checks that otherVehicleIn and otherVehicleAnswers undo each other: the answers become an entry,
 * and the entry gives the same answers back. A field added to one of the two functions needs its
 * counterpart in the other, or the answer is lost on editing.
 */
import { AutoClaimCollision } from '../models/auto_claim_collision';
import { type OtherVehicleAnswers, otherVehicleAnswers, otherVehicleIn } from './other_vehicle_answers';

const person: OtherVehicleAnswers = {
  ownerKnown: 'yes',
  ownerType: 'PERSON',
  ownerLastName: 'Moss',
  ownerPhone: '217-555-0199',
  ownerPhoneType: 'Work',
  ownerPhoneExtension: '12',
};
/**
 * Has an extension but no number, and no phone type: ownerIn sets "Work" itself, which the third
 * case expects.
 */
const company: OtherVehicleAnswers = {
  ownerKnown: 'yes',
  ownerType: 'ORGANIZATION',
  organizationName: 'Haul',
  businessPhoneExtension: '7',
};

test.each<[OtherVehicleAnswers, object]>([
  [
    { ownerKnown: 'no', parked: 'yes', occupied: 'no', damaged: 'not sure', airbagDeployment: 'no' },
    { owner: undefined, driver: undefined, occupied: false, passengers: 0, otherVehicleOwnerNameKnown: false },
  ],
  [
    {
      ...person,
      parked: 'not sure',
      driver: 'sameAsAbove',
      passengers: '3',
      damaged: 'yes',
      airbagDeployment: 'not sure',
    },
    { driver: { lastName: 'Moss', phoneNumber: { phoneExtension: '12' } }, occupied: true, passengers: 3 },
  ],
  [
    { ...company, parked: 'no', driver: 'someoneElse', driverLastName: 'Reed', driverPhone: '217-555-0188' },
    { owner: { phoneNumber: { type: 'Work' } }, driver: { type: 'PERSON', phoneNumber: { number: '217-555-0188' } } },
  ],
  [{ driver: 'dontKnow' }, { driver: { firstName: 'Unknown', lastName: 'Unknown' } }],
  [{ driver: 'noOneDriving' }, { driver: { firstName: 'Unoccupied', lastName: 'Unoccupied' } }],
])('%j is saved, and shows again when it is edited', (answers, saved) => {
  // Both checks compare only the fields that are listed, so values filled in on the way, such as
  // "0" for passengers left unanswered, don't fail the second one.
  const entry = otherVehicleIn(answers);
  expect(entry).toMatchObject(saved);
  expect(otherVehicleAnswers(entry)).toMatchObject(answers);
});

// Starts from JSON, as phoneIn isn't what puts an extension into the number here. "2175550199x44"
// is split at the "x" into the two form fields.
test('an extension may stand in the number', () => {
  const entry = AutoClaimCollision.fromJson({ owner: { type: 'PERSON', phoneNumber: { number: '2175550199x44' } } });
  expect(otherVehicleAnswers(entry)).toMatchObject({ ownerPhone: '2175550199', ownerPhoneExtension: '44' });
});
