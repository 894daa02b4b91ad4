import type { DriverChange } from '../driver_change';
import { DriverResponse } from '../driver_models';
import { bob, changeOf, cy, discountOf } from '../test_changes';
import {
  type NextStep,
  afterAssignment,
  afterDiscounts,
  afterMaritalStatus,
  afterRemoval,
  afterSaving,
} from './next_step';
import { pageNameOf, screenNameOf } from './page_names';

const add = (policyState: string, more?: Partial<DriverChange>) => changeOf('ADD_DRIVER', { policyState, ...more });
const edit = (policyState: string, more?: Partial<DriverChange>) => changeOf('EDIT_DRIVER', { policyState, ...more });
const remove = (policyState: string, more?: Partial<DriverChange>) =>
  changeOf('REMOVE_DRIVER', { policyState, driver: bob, ...more });

const marries = { unevenMaritalStatus: 'Married' };
const offered = (id: string) => ({ savedDriver: new DriverResponse({ eligibleDiscounts: [discountOf(id)] }) });
const holds = (id: string) => ({ driver: cy.copyWith({ eligibleDiscounts: [discountOf(id)] }) });
const afterRefusedDiscounts = (change: DriverChange) => afterDiscounts(change, { updateFailed: true });

test.each<[string, (change: DriverChange) => NextStep, DriverChange, NextStep]>([
  ['adding in Texas', afterSaving, add('TX'), '/driverReview'],
  ['adding in Delaware', afterSaving, add('DE'), '/addRemoveDriverDVA'],
  ['adding in Minnesota', afterSaving, add('MN'), '/addRemoveDriverDVA'],
  ['adding in New York', afterSaving, add('NY'), '/addRemoveDriverDVA'],
  ['adding in North Carolina', afterSaving, add('NC'), '/addRemoveDriverDVA'],
  ['adding in Virginia', afterSaving, add('VA'), '/addRemoveDriverDVA'],
  ['editing in New York', afterSaving, edit('NY'), '/driverReview'],
  [
    'adding a second driver to an edit',
    afterSaving,
    edit('NY', { partnerChoice: 'ADD_ANOTHER' }),
    '/addRemoveDriverDVA',
  ],
  ['adding a married driver', afterSaving, add('NY', marries), '/maritalStatusInteraction'],
  ['adding a married driver in California', afterSaving, add('CA', marries), '/addRemoveDriverDVA'],
  ['marrying in California', afterSaving, edit('CA', marries), '/maritalStatusInteraction'],
  ['adding a student', afterSaving, add('NY', { ...marries, ...offered('GoodStudent') }), '/addEditDriverDiscounts'],
  ['adding with a discount that is not asked', afterSaving, add('NY', offered('GroupOccupation')), '/driverReview'],
  [
    'editing with it',
    afterSaving,
    edit('NY', { ...offered('GroupOccupation'), ...holds('GroupOccupation') }),
    '/addEditDriverDiscounts',
  ],
  ['the discounts of a married driver', afterDiscounts, add('DE', marries), '/maritalStatusInteraction'],
  ['the same in California', afterDiscounts, add('CA', marries), '/addRemoveDriverDVA'],
  ['refused discounts', afterRefusedDiscounts, add('DE'), '/driverReview'],
  ['removing a spouse', afterRemoval, remove('DE'), '/maritalStatusInteraction'],
  ['removing a spouse in California', afterRemoval, remove('CA'), '/addRemoveDriverDVA'],
  ['removing a child', afterRemoval, remove('OH', { driver: cy }), '/driverReview'],
  ['assigning without the spouse', afterAssignment, remove('CA'), '/maritalStatusInteraction'],
  ['assigning for a married driver', afterAssignment, add('CA', marries), '/maritalStatusInteraction'],
  [
    'assigning once the partner is settled',
    afterAssignment,
    remove('NY', { partnerChoice: 'EDIT_EXISTING' }),
    '/driverReview',
  ],
  ['removing the partner', afterMaritalStatus, edit('NY', { partnerChoice: 'REMOVE_EXISTING' }), '/addRemoveDriverDVA'],
  ['editing the partner', afterMaritalStatus, edit('NY', { partnerChoice: 'EDIT_EXISTING' }), '/driverReview'],
  ['the partner in California', afterMaritalStatus, remove('CA', { partnerChoice: 'EDIT_EXISTING' }), '/driverReview'],
])('what follows %s', (_, after, change, next) => expect(after(change)).toBe(next));

test.each([
  ['ADD_DRIVER', 'Discounts', 'Add a Driver - Discounts', 'Add a Driver - Discounts'],
  ['EDIT_DRIVER', 'Principal Driver', 'Remove a Driver - Principal Driver', ''],
  ['REMOVE_DRIVER', 'Personal info', 'Edit a Driver - Personal info', ''],
] as const)('the names of %s, %s', (flow, step, inEvents, inAnalytics) => {
  expect([pageNameOf(flow, step), screenNameOf(flow, step)]).toEqual([inEvents, inAnalytics]);
});
