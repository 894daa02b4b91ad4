import type { DriversAndVehicles } from '../policy_changes/drivers_and_vehicles';
import type { PendingChange } from '../policy_changes/pending_change';
import type { Person } from '../services/policies/person';
import type { Driver } from '../services/policy_details/driver';
import type { EligibleDiscount } from '../services/vehicles/eligible_discount';
import type { AssignedDriverVehicle } from '../services/vehicles/vehicles_covered';
import { Suffix } from './code_tables';
import type { DriverRequest, DriverResponse } from './driver_models';

export type DriverFlowName = 'ADD_DRIVER' | 'EDIT_DRIVER' | 'REMOVE_DRIVER';

/** What happens to the partner of a driver who marries, separates or leaves. */
export type PartnerChoice = 'ADD_ANOTHER' | 'EDIT_EXISTING' | 'REMOVE_EXISTING';

export interface ChangedDriver {
  action: 'Added' | 'Updated' | 'Removed';
  driverId: number | undefined;
  name: string;
  /** The data that were sent; none for a driver who leaves. */
  request?: DriverRequest;
  /** The answers to discount questions that the service has taken. */
  discounts?: readonly EligibleDiscount[];
  /** How drivers and vehicles were paired after this driver's step. */
  assignments?: readonly AssignedDriverVehicle[];
}

/** What one open change of a policy's drivers has collected so far. */
export interface DriverChange extends PendingChange {
  driverFlowName: DriverFlowName;
  effectiveDate?: string;
  policyState?: string;
  /** As they were before the change. */
  policyDrivers: readonly Driver[];
  /** The one of them whom the customer set out to edit or remove. */
  driver?: Driver;
  /** The service's answer for the driver whose data were entered last. */
  savedDriver?: DriverResponse;
  /** That driver's new marital status, where it leaves an uneven number of married or separated people. */
  unevenMaritalStatus?: string;
  partnerChoice?: PartnerChoice;
  /** The first driver and, after a change of marital status, the second. */
  changedDrivers: readonly ChangedDriver[];
  lists: DriversAndVehicles;
  /** The service may hold more than `changedDrivers` says, so the change has to begin anew before it goes on. */
  isInDoubt?: boolean;
}

/** The policy's driver whose data the pages show; none while they take those of a new driver. */
export const editedDriver = ({ driverFlowName, partnerChoice, driver }: DriverChange) =>
  driverFlowName === 'EDIT_DRIVER' && partnerChoice !== 'ADD_ANOTHER' ? driver : undefined;

export const headingOf = (change: DriverChange) => (editedDriver(change) ? 'Edit a driver' : 'Add a driver');

export const isSpouse = (driver: Driver | undefined) => driver?.displayRelationToPNI === 'Spouse';

export const isCoupled = (driver: Driver | undefined) =>
  driver?.displayMaritalStatus === 'Married' || driver?.displayMaritalStatus === 'Separated';

export const getDriverDisplayName = (person: Person | undefined) =>
  [person?.firstName, person?.middleName, person?.lastName, Suffix.getText(person?.suffix)].filter(Boolean).join(' ');

const reportedAs = { Added: 'Added Driver', Updated: 'Updated Driver Details', Removed: 'Removed Driver' };

/** The whole change in the words of its business events. */
export const describeChange = ({ changedDrivers }: DriverChange) =>
  changedDrivers.map(({ action, name }) => `${reportedAs[action]} (${name})`).join(', ');
