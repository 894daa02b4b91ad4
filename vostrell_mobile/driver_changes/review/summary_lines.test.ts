import type { ChangedDriver } from '../driver_change';
import { ann, bob, changeOf, discountOf } from '../test_changes';
import { discountLines, driverLines } from './summary_lines';

const added = (name: string, discounts?: ChangedDriver['discounts']): ChangedDriver => ({
  action: 'Added',
  driverId: undefined,
  name,
  discounts,
});
const renamed: ChangedDriver = { action: 'Updated', driverId: 1, name: 'Ann Lee' };
const removed: ChangedDriver = { action: 'Removed', driverId: 2, name: 'Bob' };

const texts = (lines: typeof driverLines, changedDrivers: ChangedDriver[]) =>
  lines(changeOf('ADD_DRIVER', { policyDrivers: [ann, bob], changedDrivers })).map(({ text }) => text);

test.each<[ChangedDriver[], string[]]>([
  [[renamed], ['Ann Lee (Updated)', 'Bob']],
  [
    [renamed, removed],
    ['Ann Lee (Updated)', 'Bob (Removed)'],
  ],
  [
    [removed, added('Zoe')],
    ['Ann', 'Bob (Removed)', 'Zoe (Added)'],
  ],
  [
    [added('Zoe'), added('Max')],
    ['Ann', 'Bob', 'Max (Added)', 'Zoe (Added)'],
  ],
  [
    [added('Zoe'), renamed],
    ['Zoe (Added)', 'Ann Lee (Updated)', 'Bob'],
  ],
])('the drivers of change %#', (changed, expected) => expect(texts(driverLines, changed)).toEqual(expected));

test('selected discounts are listed, under names only where two drivers have some', () => {
  const zoe = added('Zoe', [discountOf('GoodStudent', 'true'), discountOf('StudentAway', 'false')]);
  expect(texts(discountLines, [zoe, added('Max', [discountOf('Associate', 'false')])])).toEqual(['GoodStudent']);
  expect(texts(discountLines, [zoe, added('Max', [discountOf('GroupOccupation', 'ENG')])])).toEqual([
    'Max',
    'GroupOccupation',
    'Zoe',
    'GoodStudent',
  ]);
});
