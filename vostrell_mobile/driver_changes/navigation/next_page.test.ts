import type { DriverChange } from '../driver_change';
import { DriverResponse } from '../driver_models';
import {
  type NextPage,
  afterAssignment,
  afterDiscounts,
  afterMaritalStatus,
  afterRemoval,
  afterSaving,
} from './next_page';
import { screenNameOf, pageNameOf } from './page_names';
import { bob, changeOf, cy, discountOf } from '../test_changes';

const add = (policyState: string, more?: Partial<DriverChange>) => changeOf('ADD_DRIVER', { policyState, ...more });
const edit = (policyState: string, more?: Partial<DriverChange>) => changeOf('EDIT_DRIVER', { policyState, ...more });
const remove = (policyState: string, more?: Partial<DriverChange>) =>
  changeOf('REMOVE_DRIVER', { policyState, driver: bob, ...more });

const marries = { unevenMaritalStatus: 'Married' };
const offered = (id: string) => ({ savedDriver: new DriverResponse({ eligibleDiscounts: [discountOf(id)] }) });
const holds = (id: string) => ({ driver: cy.copyWith({ eligibleDiscounts: [discountOf(id)] }) });
const afterRefusedDiscounts = (change: DriverChange) => afterDiscounts(change, { updateFailed: true });

test.each<[string, (change: DriverChange) => NextPage, DriverChange, NextPage]>([
  ['adding in Texas', afterSaving, add('TX'), 'review'],
  ['adding in New York', afterSaving, add('NY'), 'assignment'],
  ['editing in New York', afterSaving, edit('NY'), 'review'],
  ['adding a second driver to an edit', afterSaving, edit('NY', { partnerChoice: 'ADD_ANOTHER' }), 'assignment'],
  ['adding a married driver', afterSaving, add('NY', marries), 'maritalStatus'],
  ['adding a married driver in California', afterSaving, add('CA', marries), 'assignment'],
  ['marrying in California', afterSaving, edit('CA', marries), 'maritalStatus'],
  ['adding a student', afterSaving, add('NY', { ...marries, ...offered('GoodStudent') }), 'discounts'],
  ['adding with a discount that is not asked', afterSaving, add('NY', offered('GroupOccupation')), 'review'],
  [
    'editing with it',
    afterSaving,
    edit('NY', { ...offered('GroupOccupation'), ...holds('GroupOccupation') }),
    'discounts',
  ],
  ['the discounts of a married driver', afterDiscounts, add('DE', marries), 'maritalStatus'],
  ['the same in California', afterDiscounts, add('CA', marries), 'assignment'],
  ['refused discounts', afterRefusedDiscounts, add('DE'), 'review'],
  ['removing a spouse', afterRemoval, remove('DE'), 'maritalStatus'],
  ['removing a spouse in California', afterRemoval, remove('CA'), 'assignment'],
  ['removing a child', afterRemoval, remove('OH', { driver: cy }), 'review'],
  ['assigning without the spouse', afterAssignment, remove('CA'), 'maritalStatus'],
  ['assigning for a married driver', afterAssignment, add('CA', marries), 'maritalStatus'],
  [
    'assigning once the partner is settled',
    afterAssignment,
    remove('NY', { partnerChoice: 'EDIT_EXISTING' }),
    'review',
  ],
  ['removing the partner', afterMaritalStatus, edit('NY', { partnerChoice: 'REMOVE_EXISTING' }), 'assignment'],
  ['editing the partner', afterMaritalStatus, edit('NY', { partnerChoice: 'EDIT_EXISTING' }), 'review'],
  ['the partner in California', afterMaritalStatus, remove('CA', { partnerChoice: 'EDIT_EXISTING' }), 'review'],
])('what follows %s', (_, after, change, next) => expect(after(change)).toBe(next));

test.each([
  ['ADD_DRIVER', 'Discounts', 'Add a Driver - Discounts', 'Add a Driver - Discounts'],
  ['EDIT_DRIVER', 'Principal Driver', 'Remove a Driver - Principal Driver', ''],
  ['REMOVE_DRIVER', 'Personal info', 'Edit a Driver - Personal info', ''],
] as const)('the names of %s, %s', (flow, step, inEvents, inAnalytics) => {
  expect([pageNameOf(flow, step), screenNameOf(flow, step)]).toEqual([inEvents, inAnalytics]);
});
