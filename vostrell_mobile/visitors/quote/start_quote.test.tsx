import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppNavigator, type Page, navigator } from '../../../base/navigator';
import { press } from '../../../base/testing/press_and_type';
import { links } from '../../../platform/phone/links';
import { Copy } from '../../../vostrell_ui/text/text';
import { StartQuote } from './start_quote';

const home: Page = { name: '/homepage', screen: 'Login', build: () => <Copy text="Home" /> };
const startQuote: Page = { name: '/startQuote', screen: 'Get A Quote', build: () => <StartQuote /> };
const choose = (type: string) => fireEvent.press(screen.getByRole('radio', { name: type }));
const enterZip = (zip: string) => fireEvent.changeText(screen.getByLabelText(/ZIP Code/), zip);
const canContinue = () => !screen.getByRole('button', { name: 'Continue Online' }).props.accessibilityState?.disabled;

const canOpen = jest.spyOn(links, 'canOpen');
const openLink = jest.spyOn(links, 'open').mockResolvedValue();
beforeEach(async () => {
  jest.clearAllMocks();
  canOpen.mockResolvedValue(true);
  render(<AppNavigator first={home} frame={({ children }) => children} observers={[]} />);
  await act(async () => void navigator.push(startQuote));
});

test('a kind of insurance and a whole ZIP code lead on; life insurance needs no code', () => {
  enterZip('12345');
  expect(canContinue()).toBe(false);
  choose('Homeowners');
  expect(canContinue()).toBe(true);
  enterZip('1234');
  expect(canContinue()).toBe(false);
  choose('Life');
  expect(canContinue()).toBe(true);
  expect(screen.queryByLabelText(/ZIP Code/)).toBeNull();
  choose('Renters');
  expect(canContinue()).toBe(false);
  expect(screen.getByLabelText(/ZIP Code/).props.value).toBe('1234');
});

test.each([
  ['Homeowners', '12345', 'Continue Online', 'https://www.vostrell.example/quote?Zip=12345&type=homeowner'],
  ['Life', '', 'Continue Online', 'https://www.vostrell.example/quote?Zip=&type=life'],
  ['Life', '', '1-800-555-0131', 'tel:+1-800-555-0131'],
  ['Umbrella', '', '1-800-555-0147', 'tel:+1-800-555-0147'],
])('%s, ZIP code "%s", "%s"', async (type, zip, button, link) => {
  if (zip) enterZip(zip);
  choose(type);
  await press(button);
  expect(openLink).toHaveBeenCalledWith(link);
  expect(navigator.top?.name).toBe('/homepage');
});
