/*
 * Mounts the card field once and presses its scan button three times against a mocked scanner. The
 * first scan delivers a number; the later two deliver nothing and fail, and must leave that number
 * standing.
 */
import { render, screen } from '@testing-library/react-native';
import { press } from '../../base/testing/press_and_type';
import { scanCard } from '../../platform/phone/card_scanner';
import { VLCreditCardScanner } from './card_scanner_input';

jest.mock('../../platform/phone/card_scanner', () => ({ scanCard: jest.fn() }));
const scanner = jest.mocked(scanCard);

beforeEach(() => jest.spyOn(console, 'debug').mockImplementation(() => {}));

test('a scanned number takes the form of a typed one; without a number the typed one stays', async () => {
  render(<VLCreditCardScanner semanticLabel="Card number" />);
  const shown = () => screen.getByLabelText(/^Card number/).props.value;
  const scan = () => press('Scan credit card');

  // Fifteen digits beginning with 3 get a blank before index 4 and index 10, so groups of 4, 6 and
  // 5 are expected.
  scanner.mockResolvedValue({ cardNumber: '371122222233333' });
  await scan();
  expect(shown()).toBe('3711 222222 33333');
  expect(scanner).toHaveBeenCalledWith({
    keepApplicationTheme: false,
    hideCardIOLogo: true,
    suppressConfirmation: true,
    suppressManualEntry: true,
  });
  scanner.mockResolvedValue(undefined);
  await scan();
  scanner.mockRejectedValue(new Error('no camera'));
  await scan();
  // Shows that the two scans without a number did reach the scanner; otherwise the unchanged text
  // would prove nothing.
  expect(scanner).toHaveBeenCalledTimes(3);
  expect(shown()).toBe('3711 222222 33333');
});
