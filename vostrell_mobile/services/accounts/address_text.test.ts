/*
 * Checks both address layouts with a full address, and the plain one also with gaps and with no
 * address.
 */
import { formatAddressData, formatAddressForOption } from './address_text';
import { UIDisplayAddress } from './ui_display_address';

test('writes addresses with the parts that they have', () => {
  const address = new UIDisplayAddress({
    addressLine1: '1 MAIN ST',
    addressLine2: 'Apt 4B',
    city: 'McAllen',
    state: 'TX',
    postalCode: '78501',
  });
  expect(formatAddressData(address)).toBe('1 MAIN ST\nApt 4B\nMcAllen, TX 78501');
  expect(formatAddressForOption(address)).toBe('1 MAIN ST\nApt 4B\nMcAllen,\n TX 78501');
  // The comma goes with the city and the space with the state, so the postal code starts its line.
  expect(formatAddressData(address.without('addressLine2', 'city', 'state'))).toBe('1 MAIN ST\n78501');
  expect(formatAddressData(undefined)).toBe('');
});
