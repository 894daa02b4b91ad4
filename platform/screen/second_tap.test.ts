import { isSecondTap } from './second_tap';

test('of a double tap only the first counts if it changed what is on top', () => {
  const tap = (timestamp: number, onTop: string) => isSecondTap({ nativeEvent: { timestamp } } as never, onTop);
  expect(tap(1000, '/home')).toBe(false);
  expect(tap(1200, '/details')).toBe(true); // it was meant for what the first one pressed
  expect(tap(1600, '/home')).toBe(false);
  expect(tap(1800, '/home')).toBe(false);
});
