/** @jest-environment node */
import type { Instead } from '../../sandbox/switches';
import { RsaAddress } from '../services/policies/policy_address';
import { nulls, sandbox, sent, signIn } from '../services/test_sandbox';
import { DisablementLocation } from './models/request_parts';
import { RoadSideAssistanceRequest, keysLocationLength } from './models/road_side_assistance_request';
import { rsaPlace } from './models/rsa_place';
import { contactInformationEvent } from './questions/contact_answers';
import { type VehicleStepValues, vehicleInfoEvent } from './questions/vehicle_answers';
import { RsaBloc, SetLocation, SubmitRequest } from './rsa_bloc';
import { summarySections } from './summary/summary_sections';

const home = { streetAddress1: '64 Walnut Street', city: 'Springfield', state: 'IL', zip: '62704', country: 'US' };
const lot = '12 Main St, Lot 4, Peoria, il 61602';
const tow = {
  problem: 'Tow',
  problemDescription: 'Overheating',
  towLocation: '8 Mill Road, Peoria, IL 61602',
  destinationType: 'Dealership',
  destinationBusinessName: 'Prairie Motors',
};

const policy = {
  policyNumber: 'AU-1310101',
  policyAddress: new RsaAddress({ ...home, streetAddress2: 'Apt 2' }),
};
let rsa: RsaBloc;

const locate = (locationAdditionalInfo?: string) =>
  rsa.submit(
    new SetLocation({
      disablementLocation: new DisablementLocation(rsaPlace(lot, {})),
      locationAdditionalInfo,
    }),
  );

const describeVehicle = (values: Partial<VehicleStepValues> & { problem: string }) =>
  rsa.submit(
    vehicleInfoEvent(
      { vehicle: 'Other', vin: 'V1', year: '2018', make: 'Kia', model: 'Soul', customerAtLocation: 'no', ...values },
      { vehicles: [], saved: rsa.state },
    ),
  );

beforeEach(async () => {
  await signIn('graceholt');
  rsa = new RsaBloc(policy);
  await locate('Row 4');
  await describeVehicle({ ...tow, keysLocation: 'Front desk' });
  const person = { reporter: 'other', firstName: 'Jo Beth', lastName: 'Lee', email: 'jo@example.com' };
  const phone = { phone: '217-555-0100', phoneType: 'Work', phoneExtension: '12', preferredMode: 'VoiceCall' };
  await rsa.submit(contactInformationEvent({ ...person, ...phone }, { drivers: [], saved: rsa.state }));
});

test('the request is sent as the service reads it, and is forgotten once accepted', async () => {
  await rsa.submit(new SubmitRequest());

  const street = '12 Main St, Lot 4';
  const unknown = { latitude: '0.0', longitude: '0.0' };
  const name = { firstName: 'Jo Beth', lastName: 'Lee', middleInitial: null };
  const body = {
    disablementLocation: {
      address: {
        city: 'Peoria',
        country: 'US',
        state: 'IL',
        streetAddress1: street,
        streetAddress2: street,
        zip: '61602',
      },
      customerAtLocation: 'no',
      geographicalCoordinates: unknown,
      locationType: '',
    },
    notificationPreferences: {
      emailId: 'jo@example.com',
      preferredMode: 'VoiceCall',
      primaryPhoneNumber: '217-555-0100',
      textMessageNumber: '',
    },
    profile: {
      contactInfo: {
        address: { ...home, streetAddress2: 'Apt 2' },
        addressType: 'Home',
        phoneNumber: '217-555-0100',
        phoneType: 'Work',
      },
      insurancePolicyNumber: 'AU-1310101',
      name,
    },
    requestor: { callbackNumber: '217-555-0100', phoneExtension: '12', name },
    serviceDetails: {
      comments: [{ value: ' ' }, { value: 'Row 4' }, { value: 'Location of keys - Front desk' }],
      disablementReason: 'Tow (Not leaking fuel)',
    },
    vehicle: { ...nulls('color fuelType licensePlate mileage'), make: 'Kia', model: 'Soul', year: '2018', vin: 'V1' },
    towDestination: {
      rsaAddress: {
        city: 'Peoria',
        country: 'US',
        state: 'IL',
        streetAddress1: '8 Mill Road',
        streetAddress2: '8 Mill Road',
        zip: '61602',
      },
      destinationBusinessName: 'Prairie Motors',
      destinationType: 'Dealership',
      geographicalCoordinates: unknown,
    },
  };
  expect(sent().call).toBe('POST claim-services/roadside');
  expect(sent().body).toEqual(body);
  expect(Object.keys(sent().body)).toEqual(Object.keys(body));
  expect(rsa.state).toStrictEqual(new RoadSideAssistanceRequest(policy));
});

test('the keys keep the third place, and fit into it', async () => {
  await locate();
  await describeVehicle({ ...tow, comments: 'Blue car', keysLocation: 'k'.repeat(keysLocationLength) });
  const keys = 'Location of keys - '.padEnd(1000, 'k');
  expect(rsa.state.toJson()).toMatchObject({
    serviceDetails: { comments: [{ value: 'Blue car' }, { value: ' ' }, { value: keys }] },
  });
});

test('who does not know where to is towed without a destination', async () => {
  const { problem, problemDescription } = tow;
  await describeVehicle({ problem, problemDescription, towLocation: "I don't know" });
  expect(rsa.state.toJson()).not.toHaveProperty('towDestination');
  const rows = summarySections(rsa.state).flatMap(section => section.rows);
  expect(rows).toContainEqual({ label: 'Tow destination', value: "I don't know" });
});

test('a number that nobody reads does not turn an acceptance into a failure', async () => {
  sandbox.answer('claim-services/roadside', { body: { rsaRequestId: 1 } });
  await rsa.submit(new SubmitRequest());
  expect(rsa.state).toStrictEqual(new RoadSideAssistanceRequest(policy));
});

const refused = /^There was a problem submitting/;
const unconfirmed = /may have gone through/;

test.each<[string, Instead, RegExp]>([
  ['a refusal', { status: 500 }, refused],
  ['a refusal inside an answer', { body: { statusCode: 400 } }, refused],
  ['a dropped connection', { drop: true }, unconfirmed],
  ["a gateway's time-out", { status: 504 }, unconfirmed],
  ['an empty answer', { status: 200, body: 'empty' }, unconfirmed],
  ['a web page', { body: 'html' }, unconfirmed],
  ['an answer that is cut off', { body: 'broken' }, unconfirmed],
  ['a list', { body: [] }, unconfirmed],
  ['an answer with a status', { body: { rsaRequestId: 'RSA-1', statusCode: 200 } }, unconfirmed],
])('%s is no acceptance, and costs no answer', async (_, instead, message) => {
  const request = rsa.state;
  sandbox.answer('claim-services/roadside', instead);
  expect(await rsa.submit(new SubmitRequest())).toMatchObject({ message: expect.stringMatching(message) });
  expect(rsa.state.without('mayBeSent')).toEqual(request);
});

test('a step that is done again clears what it no longer asks, and keeps the answers of the others', async () => {
  await describeVehicle({ problem: 'Vehicle Stuck', customerAtLocation: 'yes' });
  await locate();
  const body = rsa.state.toJson();
  expect(body).not.toHaveProperty('towDestination');
  expect(body).toMatchObject({
    disablementLocation: { customerAtLocation: 'yes' },
    serviceDetails: { comments: [{ value: ' ' }], disablementReason: 'Vehicle Stuck' },
  });
});

test('the summary shows the answers', () => {
  const rows = summarySections(rsa.state).flatMap(section => section.rows.filter(({ value }) => value));
  expect(Object.fromEntries(rows.map(({ label, value }) => [label, value]))).toEqual({
    'Vehicle location': '12 Main St, Lot 4\nPeoria IL 61602',
    'Location information': 'Row 4',
    Vehicle: '2018 Kia Soul',
    'Disablement reason': 'Tow',
    'Disablement description': 'Overheating',
    'Tow destination': 'Prairie Motors\n\n8 Mill Road\nPeoria IL 61602',
    'Present with vehicle?': 'No',
    'Keys location': 'Front desk',
    'Reported by': 'Jo Beth Lee',
    Email: 'jo\u200B@example.com',
    'Work phone': '217-555-0100\next 12',
    'Notification preference': 'Voice Call',
  });
});
