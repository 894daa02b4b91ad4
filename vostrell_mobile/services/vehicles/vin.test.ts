import { normalizeVin } from './vin';

const vin = '1hgcm82633a004352';
test.each([vin, `I${vin}`, `I${vin}0`, `II${vin}0`])('takes the vehicle number from %s', scanned =>
  expect(normalizeVin(scanned)).toBe(vin.toUpperCase()),
);
