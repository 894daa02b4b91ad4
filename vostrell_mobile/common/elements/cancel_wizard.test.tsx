import { act, render, screen } from '@testing-library/react-native';
import { type ReactNode } from 'react';
import { AppNavigator, type Page, navigator, routeWith } from '../../../base/navigator';
import { OverlayHost } from '../../../base/overlay';
import { press, type } from '../../../base/testing/press_and_type';
import { sessionRecording } from '../../../platform/outside_services/session_recording';
import { links } from '../../../platform/phone/links';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { VLForm, useVLForm } from '../../../vostrell_ui/forms/form';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { Copy } from '../../../vostrell_ui/text/text';
import { useHiddenFromRecording } from '../hidden_from_recording';
import { CancelRoadsideButton } from './cancel_roadside';
import { cancelWizard } from './cancel_wizard';

const onConfirm = jest.fn();
function Password() {
  useHiddenFromRecording();
  return (
    <VLForm form={useVLForm()}>
      <TextButton text="Cancel" onPressed={() => cancelWizard({ returnRouteName: '/accountSettings', onConfirm })} />
      <VLTextInput name="password" semanticLabel="Password" />
    </VLForm>
  );
}

const pageOf = (name: string, content: ReactNode): Page => ({ name, screen: name, build: () => <>{content}</> });
const home = pageOf('/baseScrollCollection', <Copy text="Home" />);
const open = (page: Page) => act(async () => void navigator.push(page));

beforeEach(async () => {
  jest.clearAllMocks();
  routeWith(() => home);
  render(
    <OverlayHost>
      <AppNavigator first={home} frame={({ children }) => children} observers={[]} />
    </OverlayHost>,
  );
  await open(pageOf('/accountSettings', <Copy text="Details" />));
});

test('"No" keeps the page, its entries and its secrecy; "Yes" goes back to the page that opened the flow', async () => {
  const occlude = jest.spyOn(sessionRecording, 'occludeSensitiveScreen').mockImplementation();
  await open(pageOf('/step', <Copy text="Step" />));
  await open(pageOf('/password', <Password />));
  await type(/^Password/, 'secret1');
  await press('Cancel');
  screen.getByText('Are you sure you want to cancel/leave this page? Any changes will not be saved.');
  await press('No');
  await press('Cancel');
  await act(() => navigator.back());
  expect(navigator.top?.name).toBe('/password');
  expect(screen.getByLabelText(/^Password/).props.value).toBe('secret1');
  expect(occlude.mock.calls).toEqual([[true]]);
  expect(onConfirm).not.toHaveBeenCalled();
  await press('Cancel');
  await press('Yes');
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(navigator.top?.name).toBe('/accountSettings');
  expect(occlude.mock.calls).toEqual([[true], [false]]);
});

test('a roadside request is dropped by "OK" and by a call, not by Back', async () => {
  const canOpen = jest.spyOn(links, 'canOpen').mockResolvedValue(false);
  const openLink = jest.spyOn(links, 'open').mockResolvedValue();
  await open(pageOf('/rsa', <CancelRoadsideButton />));
  await press('Cancel');
  await act(() => navigator.back());
  expect(navigator.top?.name).toBe('/rsa');
  await press('Cancel');
  await press('CALL');
  screen.getByText('Could not call 1-800-555-0123');
  await act(() => navigator.back());
  expect(navigator.top?.name).toBe('/rsa');
  canOpen.mockResolvedValue(true);
  await press('CALL');
  expect(openLink).toHaveBeenCalledWith('tel:+1-800-555-0123');
  expect(navigator.top?.name).toBe('/baseScrollCollection');
  expect(screen.queryByText(/^By canceling/)).toBeNull();
});

test('a call that is put through after the session has ended opens no page', async () => {
  let putThrough = () => {};
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  jest.spyOn(links, 'open').mockReturnValue(new Promise(resolve => (putThrough = resolve)));
  await open(pageOf('/rsa', <CancelRoadsideButton />));
  await press('Cancel');
  await press('CALL');
  await act(async () => navigator.restart(pageOf('/homepage', <Copy text="Log in" />)));
  await act(async () => putThrough());
  expect(navigator.top?.name).toBe('/homepage');
});
