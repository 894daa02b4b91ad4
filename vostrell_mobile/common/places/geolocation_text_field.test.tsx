import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BlocProvider } from '../../../base/bloc_react';
import { AppNavigator, type Page, navigator } from '../../../base/navigator';
import { press, type } from '../../../base/testing/press_and_type';
import { GeolocationProvider, type Placemark } from '../../../platform/phone/places';
import { VLForm } from '../../../vostrell_ui/forms/form';
import { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { GeolocationBloc } from './geolocation_bloc';
import { GeolocationTextField } from './geolocation_text_field';

jest.mock('../../../platform/phone/places', () => ({
  GeolocationProvider: { getCurrentLocation: jest.fn(), getSuggestions: jest.fn() },
}));

const incident = '28 Orchard Road, Albany, NY 12207';
const home = '9 Home St, Springfield, IL 62704';
const here: Placemark = {
  name: '1 Main St',
  locality: 'Springfield',
  administrativeArea: 'IL',
  position: { latitude: 39.8, longitude: -89.6 },
};

function pageAsking(name: string, initialValue?: string, form = new VLFormState()): Page {
  const build = () => (
    <VLForm form={form}>
      <GeolocationTextField
        name={name}
        labelText={name}
        hintText=""
        initialValue={initialValue}
        showCurrentLocation
        homeAddress={home}
      />
    </VLForm>
  );
  return { name, screen: name, build };
}

function show(page: Page) {
  const geolocation = new GeolocationBloc();
  render(
    <BlocProvider holders={[[GeolocationBloc, geolocation]]}>
      <AppNavigator first={page} frame={({ children }) => children} observers={[]} />
    </BlocProvider>,
  );
  return geolocation;
}

const suggestion = (name: string) => screen.findByRole('button', { name }, { timeout: 3000 });

test.each([
  [{}, '1 Main St, Springfield, IL 62701', true],
  [{}, '1 main st,Springfield, il 62704 ', true],
  [{}, '1 Main St, Lot 4, Springfield, IL 62701', true],
  [{}, '11 Main St, Springfield, IL 62701', false],
  [{}, '1 Main St, Springfield, MO 65801', false],
  [{}, '1 Main St, West Springfield, IL 62701', false],
  [{ locality: '' }, '1 Main St, New Berlin, IL 62670', true],
  [{ locality: '' }, '2 Main St, New Berlin, IL 62670', false],
  [{ name: 'Springfield' }, 'County Road 5, Springfield, IL 62701', true],
  [{ name: 'Springfield' }, 'County Road 5, Pawnee, IL 62558', false],
  [{ name: 'Springfield' }, home, false],
  [{ name: '', locality: '', administrativeArea: '' }, '1 Main St, Springfield, IL 62701', false],
])('the place of the device, but with %j, is made into %s: its position stays: %s', async (parts, address, stays) => {
  jest.mocked(GeolocationProvider.getCurrentLocation).mockResolvedValue({ ...here, ...parts });
  const geolocation = show(pageAsking('Incident'));
  await press(/^Current Location/);
  const field = screen.getByLabelText(/^Incident/);
  for (const text of [address.slice(0, -3), address]) await act(async () => fireEvent.changeText(field, text));
  expect(geolocation.state.placemark?.position).toEqual(stays ? here.position : undefined);
  expect(field).toHaveDisplayValue(address); // a correction would take the blank from whoever types a second word
  geolocation.close();
});

test('a suggestion is a place of its own, also in the town where the device is', async () => {
  const farm = { ...here, name: '12 Farm Rd', postalCode: '62701', position: { latitude: 39.7, longitude: -89.5 } };
  jest.mocked(GeolocationProvider.getCurrentLocation).mockResolvedValue({ ...here, name: 'Springfield' });
  jest.mocked(GeolocationProvider.getSuggestions).mockResolvedValue([farm]);
  const geolocation = show(pageAsking('Incident'));
  await press(/^Current Location/);
  await type(/^Incident/, '12 Farm Rd');
  await suggestion('12 Farm Rd, Springfield, IL 62701');
  await press('12 Farm Rd, Springfield, IL 62701');
  expect(geolocation.state.placemark?.position).toEqual(farm.position);
});

test('a form waits for the place that is looked for, until another answer is given or the look fails', async () => {
  const looks: { find(place: Placemark): void; fail(): void }[] = [];
  jest
    .mocked(GeolocationProvider.getCurrentLocation)
    .mockImplementation(() => new Promise((find, fail) => looks.push({ find, fail })));
  const form = new VLFormState();
  show(pageAsking('Incident', incident, form));
  const isReady = () => act(() => form.validate());

  await press(/^Current Location/);
  expect(await isReady()).toBe(false);
  await act(async () => form.fieldDidChange());
  expect(form.getFieldError('Incident')).toBeUndefined(); // who waits has made no mistake
  await act(async () => looks[0].find({ ...here, name: '9 Home St', postalCode: '62704' }));
  expect(form.getFieldValue('Incident')).toBe(home);
  expect(await isReady()).toBe(true);

  await press(/^Current Location/);
  await press(/^Home/);
  expect(await isReady()).toBe(true);
  await act(async () => looks[1].find({ ...here, postalCode: '62701' }));
  expect(form.getFieldValue('Incident')).toBe(home);

  await press(/^Current Location/);
  await act(async () => looks[2].fail());
  expect(await isReady()).toBe(true);
});

test.each(['before', 'after'])('a page does not take over the place that a later one found %s Back', async when => {
  let locate = (_place: Placemark) => {};
  jest.mocked(GeolocationProvider.getCurrentLocation).mockReturnValue(new Promise(resolve => (locate = resolve)));
  const geolocation = show(pageAsking('Incident', incident));
  await act(async () => void navigator.push(pageAsking('Destination')));
  await press(/^Current Location/);

  if (when === 'before') await act(async () => locate(here));
  await act(() => navigator.back());
  if (when === 'after') await act(async () => locate(here));

  expect(screen.getByLabelText(/^Incident/).props.value).toBe(incident);
  expect(geolocation.state.placemark).toBeUndefined();
});

test('a page that opens again with its entries still knows their place', async () => {
  jest.mocked(GeolocationProvider.getCurrentLocation).mockResolvedValue(here);
  const destination = pageAsking('Destination', undefined, new VLFormState());
  const geolocation = show(pageAsking('Incident'));
  await act(async () => void navigator.push(destination));
  await press(/^Current Location/);
  await act(() => navigator.back());
  expect(geolocation.state.placemark).toBeUndefined();
  await act(async () => void navigator.push(destination));
  expect(geolocation.state.placemark).toEqual(here);
});

test('a text for which no suggestion was chosen is refused again when its page opens again', async () => {
  jest.mocked(GeolocationProvider.getSuggestions).mockResolvedValue([{ ...here, postalCode: '62701' }]);
  const address = '1 Main St, Springfield, IL 62701';
  const entries = {};
  show(pageAsking('Incident'));
  await act(async () => void navigator.push(pageAsking('Destination', undefined, new VLFormState({ entries }))));
  await type(/^Destination/, address);
  await act(() => navigator.back());

  const form = new VLFormState({ entries });
  await act(async () => void navigator.push(pageAsking('Destination', undefined, form)));
  expect(await act(() => form.validate())).toBe(false);
  await suggestion(address);
  await press(address);
  expect(await act(() => form.validate())).toBe(true);
});
