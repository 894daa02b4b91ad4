/*
 * Checks how the models read the service's JSON and what they write back. Labels, user types and
 * flags fall back to a default when a value is not recognised, whereas a wrong type in a text
 * field or a missing required list throws. Each test builds its models from literal JSON and
 * shares nothing with the others.
 */
import { Vehicle } from '../vehicles/vehicle';
import { VehiclesCovered } from '../vehicles/vehicles_covered';
import { Address } from './address';
import { Agreement, AgreementLabel } from './agreement';
import { IdCard, IdCardPolicyType } from './id_card';
import { PoliciesResponse } from './policies_response';

// A known label wins over the system, so Boat stays Boat under ZELB. Labels match by exact case:
// "pet" is not known, and its system stands for no label either.
test.each([
  [{ agreementLabel: 'Pet' }, AgreementLabel.pet],
  [{ system: 'KDQ' }, AgreementLabel.pet],
  [{ agreementLabel: 'Boat', system: 'ZELB' }, AgreementLabel.boat],
  [{ agreementLabel: 'pet', system: 'POLICY_CENTER' }, AgreementLabel.unknown],
  [{}, AgreementLabel.unknown],
])('the label of %o is %s', (json, label) => expect(Agreement.fromJson(json).agreementLabel).toBe(label));

test('an entry without a number is an agent, known by name', () => {
  const [agent, policy] = PoliciesResponse.fromJson({
    agreements: [{ number: '1', displayTitle: 'Auto policy', fullName: 'Ann Lee' }],
    agents: [{ fullName: 'Joe Hart', displayTitle: 'Agent of the year' }],
  }).policyDashboardItems;
  // The agent's own title is passed over because the number is missing, and agents come first
  // though the JSON lists them last.
  expect([agent.tileType, agent.reference]).toEqual(['Agent', 'Joe Hart']);
  expect([policy.tileType, policy.reference]).toEqual(['Auto policy', '1']);
});

test('what the service spells otherwise counts as not said', () => {
  const response = PoliciesResponse.fromJson({ isRetirementPlanOnly: 'true', userType: 'Combo' });
  expect(response).toMatchObject({ isRetirementPlanOnly: false, userType: undefined, policyDashboardItems: [] });
  expect(() => PoliciesResponse.fromJson({ agreements: [{ number: 17 }] })).toThrow(TypeError);
});

test('an address is written with the parts that it has', () => {
  const address = Address.fromJson({
    addressLineOne: '12 Elm St',
    city: 'Dayton',
    stateOrProvince: 'OH',
    postalCode: ' 45402-1234 ',
  });
  // The postal code is trimmed and cut to its first five digits.
  expect(String(address)).toBe('12 Elm St\nDayton, OH 45402');
  expect(address.toStringNoLineBreaks()).toBe('12 Elm St, Dayton, OH 45402');
  // Parts taken out leave no empty line or stray separator behind.
  expect(String(address.without('addressLineOne', 'postalCode'))).toBe('Dayton, OH');
});

test('a rated vehicle goes back as policy changes expect it', () => {
  const json = { vin: 'V1', annualMiles: 0, customizationAmount: 250, telematics: { milesDriven: 3 } };
  const vehicle = VehiclesCovered.fromJson({
    ...json,
    assignedDrivers: [{ driverId: '7' }],
    additionalInterests: [],
    registeredOwners: [{ driverId: 7 }],
  });
  const body = vehicle.toJson();
  // Zero annual miles go back as null, while the owner's numeric identifier stays a number.
  expect(body).toMatchObject({ annualMiles: null, eligibleDiscounts: [], registeredOwners: [{ driverId: 7 }] });
  expect(body).not.toHaveProperty('telematics');
  expect(vehicle.toUpdateVehicleJson({ includeCustomization: false })).not.toHaveProperty('customizationAmount');
  expect(vehicle.toUpdateVehicleJson({ includeCustomization: true })).toHaveProperty('customizationAmount', 250);
  // Without the lists of drivers, interests and owners, the same JSON is refused.
  expect(() => VehiclesCovered.fromJson(json)).toThrow(TypeError);
});

test('a vehicle summary takes the description for the make, and any year', () => {
  const vehicle = Vehicle.fromJson({ description: 'Honda', year: 2019 });
  expect(vehicle).toMatchObject({ fullMake: 'Honda', year: '2019', displayName: '' });
});

test('an ID card is read back as it was written, but for what only the device knows', () => {
  const card = IdCard.fromJson({ policyType: 'PET', title: 'Rex', encodedImage: 'AAAA', effectiveDate: '05/01/2026' });
  expect(card.policyType).toBe(IdCardPolicyType.pet);
  // The missing expiration date is written into the key as "null".
  expect(card.storageKey).toBe('Rex05/01/2026null');
  // The saved mark is written as true but always read as false, so the copy equals the card that
  // was never marked.
  expect(IdCard.fromJson(card.copyWith({ savedOffline: true }).toJson())).toEqual(card);
});
