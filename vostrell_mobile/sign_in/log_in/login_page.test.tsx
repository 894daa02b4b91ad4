import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appHolders } from '../../../base/bloc_react';
import { type Page, navigator, routeWith } from '../../../base/navigator';
import { press, type } from '../../../base/testing/press_and_type';
import { biometrics } from '../../../platform/phone/biometrics';
import { PageController } from '../../common/pager/page_controller';
import { AppSettingsProvider, type SettingKey } from '../../services/app_settings';
import { AuthBloc } from '../../services/auth_bloc';
import { ApiProvider } from '../../services/client/api_provider';
import { MobileException } from '../../services/client/exceptions';
import { logInHolders } from './holders';
import { LoginPage } from './login_page';

const post = jest.spyOn(ApiProvider, 'post');
const kinds = jest.spyOn(biometrics, 'kinds');
const confirm = jest.spyOn(biometrics, 'confirm');
let opened: Page | undefined;
for (const way of ['push', 'replace', 'restart'] as const) {
  jest.spyOn(navigator, way).mockImplementation(((page: Page) => void (opened = page)) as never);
}
routeWith((_, { routeName, payload }) => ({ name: routeName, screen: '', build: () => payload as never }));

beforeEach(() => AppSettingsProvider.saveValue('rememberUsername', undefined));

const settle = () => act(async () => void (await new Promise(resolve => setTimeout(resolve, 120))));
function draw() {
  appHolders.provide([[AuthBloc, () => new AuthBloc()], ...logInHolders]);
  render(<LoginPage pageController={new PageController(1)} />);
}
async function open() {
  draw();
  await settle();
}
async function logIn() {
  await press(/^Remember username/, 'checkbox');
  await type(/^Username/, 'tessanovak');
  await type(/^Password/, 'Prairie7!');
  await press('Log in');
  await settle();
  expect(await AppSettingsProvider.getValue('rememberUsername')).toBe('true'); // whichever page comes next
}
async function enrol(more: Partial<Record<SettingKey, string>> = {}) {
  kinds.mockResolvedValue(['fingerprint']);
  const kept = { bioAuthEnabled: 'true', bioAuthDataUsername: 'tessanovak', bioAuthDataPassword: 'kept', ...more };
  for (const [key, value] of Object.entries(kept)) await AppSettingsProvider.saveValue(key as SettingKey, value);
}
const customer = (accountStatus: string) => ({
  user: { userName: 'tessanovak', accountStatus },
  device: {},
  tokens: {},
});

test.each([
  ['CSRRESET', [], '/updatePassword'],
  ['CSRRESET', ['fingerprint'], '/updatePassword'],
  ['ACTIVATED', ['fingerprint'], '/biometric'],
] as const)('an account in status %s on a device that offers %j leads to %s', async (status, offered, name) => {
  kinds.mockResolvedValue(offered);
  post.mockResolvedValueOnce(customer(status));
  await open();
  await logIn();
  expect(opened?.name).toBe(name);
});

test.each([
  ['ACTIVATED', 'mfa'],
  ['PROXY', 'fup'],
])('an account in status %s on a new device confirms its identity for %s', async (status, type) => {
  post.mockRejectedValueOnce(new MobileException(422, customer(status)));
  await open();
  await logIn();
  expect(opened?.name).toBe('/identityChallenge');
  expect(opened?.build()).toMatchObject({ type, contactPoints: [] });
});

test('a fingerprint signs in with the credentials kept for it', async () => {
  await enrol();
  await open();
  confirm.mockResolvedValueOnce(true);
  post.mockResolvedValueOnce(customer('ACTIVATED'));
  await press('Touch ID icon');
  await settle();
  expect(post.mock.lastCall?.[0].body).toMatchObject({ user: { userName: 'tessanovak', password: 'kept' } });
});

test('who ticks "Remember username" before the device has been read keeps the tick', async () => {
  draw();
  const remember = screen.getByRole('checkbox', { name: /Remember username/ });
  await act(async () => fireEvent.press(remember));
  await settle();
  expect(remember).toBeChecked();
});

test('who asks for the fingerprint while the remembered name is typed out is asked once', async () => {
  jest.replaceProperty(biometrics, 'mayAskAtOnce', true);
  await enrol({ rememberUsername: 'true', userName: 'tessanovak' });
  await open();
  let touchSensor = (_isKnown: boolean) => {};
  confirm.mockReset().mockResolvedValue(false);
  confirm.mockReturnValueOnce(new Promise(resolve => (touchSensor = resolve)));
  post.mockResolvedValueOnce(customer('ACTIVATED'));
  await press('Touch ID icon');
  await screen.findByDisplayValue('tes••••••••••', {}, { timeout: 3000 });
  await settle();
  touchSensor(true);
  await settle();
  expect(confirm).toHaveBeenCalledTimes(1);
});
