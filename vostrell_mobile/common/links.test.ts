import { Linking } from 'react-native';
import { analytics } from '../../platform/outside_services/analytics';
import { launchMap, launchURL } from './links';

test('a link that cannot be opened fails and is not reported', async () => {
  const logEvent = jest.spyOn(analytics, 'logEvent');
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValueOnce(false);
  await expect(launchURL('tel:1', { analyticsText: 'Called' })).rejects.toThrow('Could not launch tel:1');
  expect(open).not.toHaveBeenCalled();
  expect(logEvent).not.toHaveBeenCalled();

  canOpen.mockImplementation(async link => !link.startsWith('comgooglemaps'));
  await launchMap('410 Capitol Ave & 4th, Springfield', { analyticsText: 'Agent' });
  expect(open).toHaveBeenCalledWith('maps://?q=410%20Capitol%20Ave%20%26%204th%2C%20Springfield');
  expect(logEvent).toHaveBeenCalledWith('Agent', undefined);
});
