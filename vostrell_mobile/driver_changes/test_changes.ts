import { Person } from '../services/policies/person';
import { Driver } from '../services/policy_details/driver';
import { EligibleDiscount } from '../services/vehicles/eligible_discount';
import { MaritalStatus } from './code_tables';
import type { DriverChange, DriverFlowName } from './driver_change';

/** Small changes and their people, for tests. */
export const changeOf = (driverFlowName: DriverFlowName, more: Partial<DriverChange> = {}): DriverChange => ({
  driverFlowName,
  policyState: 'TX',
  policyDrivers: [],
  changedDrivers: [],
  lists: {},
  ...more,
});

export const driverOf = (driverId: number, name: string, displayRelationToPNI: string, status: string) =>
  new Driver({
    driverId,
    driverDisplayName: name,
    displayRelationToPNI,
    displayMaritalStatus: status,
    person: new Person({ firstName: name, maritalStatus: MaritalStatus.getCode(status), age: 40 }),
  });

export const ann = driverOf(1, 'Ann', 'Primary Named Insured', 'Married');
export const bob = driverOf(2, 'Bob', 'Spouse', 'Married');
export const cy = driverOf(3, 'Cy', 'Child', 'Single');

export const discountOf = (eligibleDiscountId: string, selectedOptionValue?: string, qualifyingInformation?: object) =>
  EligibleDiscount.fromJson({
    eligibleDiscountId,
    name: eligibleDiscountId,
    selectedOptionValue,
    qualifyingInformation,
  });
