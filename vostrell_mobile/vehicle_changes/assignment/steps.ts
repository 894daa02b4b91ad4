import { pagesOf } from '../../common/pages/pages_of';
import { needsPrincipalDrivers } from '../../policy_changes/assignment/pairing';
import type { VehicleChangeToAssign } from './change_to_assign';

const verbs = { ADD_VEHICLE: 'Add', REPLACE_VEHICLE: 'Replace', REMOVE_VEHICLE: 'Remove' };
export const verbOf = ({ flowName }: VehicleChangeToAssign) => verbs[flowName];

export const screenName = (change: VehicleChangeToAssign, topic: string) => `${verbOf(change)} a Vehicle - ${topic}`;

export const steps = pagesOf('policies', {
  DriverVehicleAssignmentScreen: change => screenName(change, 'DVA'),
  RemoveVehicleDVA: 'Remove a Vehicle - DVA',
  AssignPrincipalDriver: ({ change }) => screenName(change, 'CA principal driver'),
  // Analytics know the review by the step that it follows.
  DriverVehicleAssignmentReview: ({ change }) =>
    screenName(change, needsPrincipalDrivers(change) ? 'DVA' : 'Confirm and submit'),
});
