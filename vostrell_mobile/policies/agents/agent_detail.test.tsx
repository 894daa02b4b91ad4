import { render, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../../base/overlay';
import { press } from '../../../base/testing/press_and_type';
import { links } from '../../../platform/phone/links';
import { GeolocationProvider } from '../../../platform/phone/places';
import { Agreement } from '../../services/policies/agreement';
import { AgentDetail } from './agent_detail';

jest.spyOn(GeolocationProvider, 'positionOf').mockResolvedValue(undefined);
jest.spyOn(links, 'canOpen').mockImplementation(async link => !link.startsWith('http:'));
jest.spyOn(links, 'toPlace').mockImplementation(async place => `map of ${place}`);
const open = jest.spyOn(links, 'open').mockResolvedValue();

const show = (agent: object) =>
  render(
    <OverlayHost>
      <AgentDetail agent={Agreement.fromJson({ fullName: 'Joe Hart', ...agent })} />
    </OverlayHost>,
  );

test.each([
  [{ phone: '(217) 555-0163' }, /Phone/, 'tel:+12175550163'],
  [{ phone: '1-217-555-0163' }, /Phone/, 'tel:+1-217-555-0163'],
  [{ email: 'joe@hart.example' }, /Email/, 'mailto:joe@hart.example'],
  [{ address: { addressLineOne: '1 Elm St', city: 'Dayton' } }, /Address/, 'map of 1 Elm St, Dayton'],
  [{ website: 'WWW.Hart.example' }, /Visit Website/, 'http://www.hart.example'],
  [{ website: 'https://hart.example' }, /Visit Website/, 'https://hart.example'],
])('%j is opened as it should be', async (agent, name, link) => {
  show(agent);
  expect(screen.getAllByRole('button', { name: /\w/ })).toHaveLength(1);
  await press(name);
  expect(open).toHaveBeenLastCalledWith(link);
});

test('a network is chosen from those of the agent', async () => {
  show({ socialMedia: [{ domainType: 'Neighbors', url: 'https://neighbors.example/joe' }] });
  await press(/Social Media/);
  await press(/Neighbors/, 'menuitem');
  expect(open).toHaveBeenLastCalledWith('https://neighbors.example/joe');
  expect(screen.queryByRole('menuitem')).toBeNull();
});
