import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../../base/overlay';
import { installedMapsApps } from '../../../platform/phone/maps_apps';
import { showInMaps } from './show_in_maps';

jest.mock('../../../platform/phone/maps_apps', () => ({ installedMapsApps: jest.fn() }));

const shop = { title: 'Dent & Co', latitude: 39.8, longitude: -89.6, address: '7 Mill Road' };

function install(...names: string[]) {
  const apps = names.map(name => ({ name, open: jest.fn(async () => {}) }));
  jest.mocked(installedMapsApps).mockResolvedValue(apps);
  return apps;
}

test('the only maps app opens at once; none is an error', async () => {
  const [only] = install('Atlas');
  await showInMaps(shop);
  expect(only.open).toHaveBeenCalled();
  install();
  await expect(showInMaps(shop)).rejects.toThrow('Could not launch');
});

test('of several the customer chooses', async () => {
  const apps = install('Atlas', 'Compass');
  render(<OverlayHost>{null}</OverlayHost>);
  await act(() => showInMaps(shop));
  fireEvent.press(screen.getByRole('menuitem', { name: 'Compass' }));
  expect(apps.map(({ open }) => open.mock.calls.length)).toEqual([0, 1]);
  expect(screen.queryByText('Atlas')).toBeNull();
});
