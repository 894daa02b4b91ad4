/*
 * Checks the address look-up of the phone against a mocked expo-location: the location permission
 * on Android, and the time limit. The module under test is loaded once and remembers that it has
 * asked, so this carries over from one test to the next.
 */
import { geocodeAsync, getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { Platform } from 'react-native';
import { GeolocationProvider } from './places';

// There is no reverseGeocodeAsync here, which works only as long as geocodeAsync finds no place.
jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  geocodeAsync: jest.fn(),
}));

test('on Android, who refuses the location permission is asked once, and can still enter an address', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue({ granted: false } as never);
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted: false } as never);
  jest.mocked(geocodeAsync).mockResolvedValue([]);
  // Two searches at once, as in quick typing, must share one question.
  expect(await Promise.all(['1 M', '1 Main'].map(GeolocationProvider.getSuggestions))).toEqual([[], []]);
  expect(await GeolocationProvider.getSuggestions('1 Main St')).toEqual([]);
  expect(geocodeAsync).not.toHaveBeenCalled();

  // The question is not repeated, but the permission is read again at each search, so this later
  // grant counts.
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted: true } as never); // in the phone's settings
  await GeolocationProvider.getSuggestions('1 Main Street');
  expect(geocodeAsync).toHaveBeenCalledWith('1 Main Street');
  expect(requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
});

test('on Android, an office is looked for without asking where the customer is', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // Forgets the request of the test before, which the last check would otherwise count.
  jest.mocked(requestForegroundPermissionsAsync).mockClear();
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted: false } as never);
  expect(await GeolocationProvider.positionOf('1 Main St')).toBeUndefined();
  expect(requestForegroundPermissionsAsync).not.toHaveBeenCalled();
});

test('a search that gets no answer fails in the end, so that the address can be written out', async () => {
  jest.useFakeTimers();
  // On iOS nothing is awaited before the timer is set, so it already runs when the clock moves on.
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.mocked(geocodeAsync).mockReturnValue(new Promise(() => {}));
  const search = GeolocationProvider.getSuggestions('1 Main St');
  jest.advanceTimersByTime(20_000);
  await expect(search).rejects.toThrow('No place');
});
