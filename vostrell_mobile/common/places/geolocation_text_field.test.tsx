import { act, render, screen } from '@testing-library/react-native';
import { BlocProvider } from '../../../base/bloc_react';
import { AppNavigator, type Page, navigator } from '../../../base/navigator';
import { press } from '../../../base/testing/press_and_type';
import { GeolocationProvider, type Placemark } from '../../../platform/phone/places';
import { VLForm } from '../../../vostrell_ui/forms/form';
import { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { GeolocationBloc } from './geolocation_bloc';
import { GeolocationTextField } from './geolocation_text_field';

jest.mock('../../../platform/phone/places', () => ({ GeolocationProvider: { getCurrentLocation: jest.fn() } }));

const incident = '28 Orchard Road, Albany, NY 12207';
const here: Placemark = { name: '1 Main St', locality: 'Springfield', position: { latitude: 39.8, longitude: -89.6 } };

function pageAsking(name: string, initialValue?: string): Page {
  const form = new VLFormState();
  const build = () => (
    <VLForm form={form}>
      <GeolocationTextField name={name} labelText={name} hintText="" initialValue={initialValue} showCurrentLocation />
    </VLForm>
  );
  return { name, screen: name, build };
}

test.each(['before', 'after'])('a page does not take over the place that a later one found %s Back', async when => {
  const geolocation = new GeolocationBloc();
  let locate = (_place: Placemark) => {};
  jest.mocked(GeolocationProvider.getCurrentLocation).mockReturnValue(new Promise(resolve => (locate = resolve)));
  render(
    <BlocProvider holders={[[GeolocationBloc, geolocation]]}>
      <AppNavigator first={pageAsking('Incident', incident)} frame={({ children }) => children} observers={[]} />
    </BlocProvider>,
  );
  await act(async () => void navigator.push(pageAsking('Destination')));
  await press(/^Current Location/);

  if (when === 'before') await act(async () => locate(here));
  await act(() => navigator.back());
  if (when === 'after') await act(async () => locate(here));

  expect(screen.getByLabelText(/^Incident/).props.value).toBe(incident);
  expect(geolocation.state.placemark).toBeUndefined();
});
