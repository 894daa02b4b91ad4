import { act, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../../base/overlay';
import { press } from '../../../base/testing/press_and_type';
import { remoteConfig } from '../../../platform/outside_services/remote_config';
import { links } from '../../../platform/phone/links';
import { storeReview } from '../../../platform/phone/store_review';
import { AppSettingsProvider } from '../../services/app_settings';
import { tokenStore } from '../../services/client/token_store';
import { AppRating } from './app_rating';

jest.mock('../../../platform/phone/store_review', () => ({ storeReview: { store: 'ios', request: jest.fn() } }));
jest.mock('../../../platform/phone/links', () => ({ links: { canOpen: async () => true, open: jest.fn() } }));

const config = {
  rmaEnabled: true,
  shouldShowOpinionLab: true,
  shouldShowAppStore: true,
  remindDays: 7,
  featureName: 'ID card',
  iosAlertTitle: 'Enjoying the app?',
  iosAlertMessage: 'Tell us.',
};
const configure = (changes: object) =>
  jest.spyOn(remoteConfig, 'getString').mockReturnValue(JSON.stringify({ ...config, ...changes }));
const answeredBefore = (days: number | undefined) =>
  AppSettingsProvider.saveValue(
    'dateOfLastReview',
    days === undefined ? undefined : new Date(Date.now() - days * 86_400_000).toISOString(),
  );
const show = () => act(async () => void AppRating.show());

beforeEach(async () => {
  render(<OverlayHost>{null}</OverlayHost>);
  configure({});
  await answeredBefore(undefined);
});

test.each<[string, object, number | undefined, boolean]>([
  ['the first time, whatever the configuration says', { rmaEnabled: false }, undefined, true],
  ['not too soon after an answer', {}, 6.9, false],
  ['again after the days of waiting', {}, 7, true],
  ['at any time when no days are set', { remindDays: null }, 0, true],
  ['not again when that is switched off', { rmaEnabled: false }, 30, false],
  ['never without words', { iosAlertMessage: '' }, undefined, false],
  ['never with a configuration of the wrong shape', { remindDays: 'soon' }, undefined, false],
])('asks %s', async (_name, changes, days, asks) => {
  configure(changes);
  await answeredBefore(days);
  AppRating.arm('RMA_Save_ID');
  await show();
  expect(screen.queryByText('Enjoying the app?') !== null).toBe(asks);
  if (asks) await press('Not now');
});

test('asks once for each time that it was armed, and remembers the answer', async () => {
  AppRating.arm('RMA_Share_ID');
  await act(async () => void [AppRating.show(), AppRating.show()]);
  await press('Rate us');
  expect(storeReview.request).toHaveBeenCalledTimes(1);
  expect(Date.parse((await AppSettingsProvider.getValue('dateOfLastReview'))!)).toBeGreaterThan(Date.now() - 5000);
  await answeredBefore(undefined);
  await show();
  expect(screen.queryByText('Enjoying the app?')).toBeNull();
});

test('does not ask the next customer about what the last one did', async () => {
  AppRating.arm('RMA_View_Policy_Docs');
  await tokenStore.clear();
  await show();
  expect(screen.queryByText('Enjoying the app?')).toBeNull();
});

test('opens the feedback page with the version and the trigger', async () => {
  AppRating.arm('RMA_Share_ID');
  await show();
  await press('Feedback');
  expect(links.open).toHaveBeenCalledWith(
    "https://feedback.vostrell.example/form?referer=https://www.vostrell.example/app&customVars=%7BappVersion:'1.2.3',trigger:'ID%20card'%7D",
  );
});
