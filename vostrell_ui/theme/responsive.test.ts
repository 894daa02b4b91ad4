/*
 * Checks both sides of each width limit: 360 is still mobileSmall, while 361 is already
 * mobileMedium.
 */
import { getDeviceType } from './responsive';

test('a width belongs to the class that ends with it', () => {
  const classes = ['mobileSmall', 'mobileMedium', 'mobileLarge', 'tabletSmall', 'tabletLarge'];
  expect([360, 400, 600, 720].map(getDeviceType)).toEqual(classes.slice(0, -1));
  expect([361, 401, 601, 721].map(getDeviceType)).toEqual(classes.slice(1));
});
