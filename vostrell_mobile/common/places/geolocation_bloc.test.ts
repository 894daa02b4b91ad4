import { GeolocationProvider, type Placemark } from '../../../platform/phone/places';
import {
  AcquiredPlacemark,
  AcquiredSuggestions,
  AcquiringPlacemark,
  AcquiringSuggestions,
  ClearSuggestions,
  GeolocationBloc,
  type GeolocationState,
  PlacemarkAcquisitionError,
  RequestPlacemark,
  RequestSuggestions,
  SetPlacemark,
  SuggestionAcquisitionError,
} from './geolocation_bloc';

jest.mock('../../../platform/phone/places', () => ({
  GeolocationProvider: { getSuggestions: jest.fn(), getCurrentLocation: jest.fn() },
}));
const { getSuggestions, getCurrentLocation } = jest.mocked(GeolocationProvider);

const place = (subThoroughfare: string, locality: string): Placemark => ({
  subThoroughfare,
  thoroughfare: 'Main St',
  locality,
  administrativeArea: 'Illinois',
  postalCode: '62701',
  position: { latitude: 39.8, longitude: -89.6 },
});
const springfield = place('1', 'Springfield');
const elgin = place('2', 'Elgin');

let bloc: GeolocationBloc;
let states: GeolocationState[];
beforeEach(() => {
  jest.useFakeTimers();
  getSuggestions.mockReset().mockResolvedValue([springfield, elgin, elgin]);
  getCurrentLocation.mockReset().mockResolvedValue(elgin);
  bloc = new GeolocationBloc();
  states = [];
  bloc.changes.subscribe(state => states.push(state));
});
afterEach(() => jest.useRealTimers());
const pause = (milliseconds = 700) => jest.advanceTimersByTimeAsync(milliseconds);

test('looks up what was typed once the typing pauses, and chooses nothing by itself', async () => {
  bloc.add(new SetPlacemark(springfield));
  await pause();
  bloc.add(new RequestSuggestions('12'));
  await pause(600);
  bloc.add(new RequestSuggestions('123'));
  await pause(699);
  expect(getSuggestions).not.toHaveBeenCalled();
  await pause(1);
  expect(getSuggestions.mock.calls).toEqual([['123']]);
  expect(states).toEqual([
    new AcquiredPlacemark(springfield),
    new AcquiringSuggestions(),
    new AcquiredSuggestions(undefined, [springfield, elgin]),
  ]);
});

test('what comes later overtakes a look-up', async () => {
  bloc.add(new RequestSuggestions('12'));
  bloc.add(new ClearSuggestions());
  await pause();
  expect(getSuggestions).not.toHaveBeenCalled();

  let answer: (places: Placemark[]) => void;
  getSuggestions.mockReturnValue(new Promise(resolve => (answer = resolve)));
  bloc.add(new RequestSuggestions('12'));
  await pause();
  bloc.add(new SetPlacemark(elgin));
  answer!([springfield]);
  await pause();
  expect(bloc.state).toEqual(new AcquiredPlacemark(elgin));
});

test('a failed look-up is told, and the holder goes on', async () => {
  getSuggestions.mockRejectedValueOnce(new Error('offline'));
  bloc.add(new RequestSuggestions('12'));
  await pause();
  expect(bloc.state).toEqual(new SuggestionAcquisitionError());

  bloc.add(new SetPlacemark(springfield));
  await pause();
  getCurrentLocation.mockRejectedValueOnce(new Error('not permitted'));
  bloc.add(new RequestPlacemark());
  await pause();
  expect(states.slice(-2)).toEqual([new AcquiringPlacemark(springfield), new PlacemarkAcquisitionError(springfield)]);
  bloc.add(new RequestPlacemark());
  await pause();
  expect(bloc.state).toEqual(new AcquiredPlacemark(elgin));
});
