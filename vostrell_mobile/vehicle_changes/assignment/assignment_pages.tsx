import { useBloc } from '../../../base/bloc_react';
import { backButton } from '../../common/pages/wizard_page';
import { useSend } from '../../common/use_send';
import {
  type Choices,
  type Pairing,
  assignmentsOf,
  needsPrincipalDrivers,
  withPrincipalDrivers,
} from '../../policy_changes/assignment/pairing';
import { AssignmentFields, PrincipalDriverFields } from '../../policy_changes/assignment/pairing_fields';
import { ChangePage } from '../../policy_changes/change_page';
import { isCalifornia } from '../../policy_changes/pending_change';
import type { RatePolicyChangeResponse } from '../../policy_changes/policy_change_responses';
import { ChangeReviewPage } from '../../policy_changes/review/change_review_page';
import { addedVehicleText } from '../../policy_changes/vehicle_text';
import type { AssignedDriverVehicle } from '../../services/vehicles/vehicles_covered';
import { ConfirmVehicleChange } from '../confirm_vehicle_change';
import { steps as removeSteps } from '../remove/steps';
import { AssignDrivers, AssignmentBloc } from './assignment_bloc';
import type { VehicleChangeToAssign } from './change_to_assign';
import { screenName, steps, verbOf } from './steps';

/** Stores who drives what, and shows the price. A removal has its own review. */
function useAssign(change: VehicleChangeToAssign) {
  const send = useSend(useBloc(AssignmentBloc));
  return async (assignments: readonly AssignedDriverVehicle[]) => {
    const { rated } = await send(new AssignDrivers(change, assignments));
    if (change.flowName === 'REMOVE_VEHICLE') removeSteps.open('ConfirmVehicleRemove', { change, ratedChange: rated });
    else steps.open('DriverVehicleAssignmentReview', { change, rated });
  };
}

const frameOf = (change: VehicleChangeToAssign) => ({
  change,
  pageTitle: 'Policy Changes',
  heading: `${verbOf(change)} a vehicle`,
});

/** Pairs drivers and vehicles after a vehicle has joined or left. */
export function DriverVehicleAssignment({ change }: { change: VehicleChangeToAssign }) {
  const assign = useAssign(change);
  const { lists } = change;

  const pair = (choices: Choices) => {
    const assignments = assignmentsOf(lists, choices, isCalifornia(change) || undefined);
    if (!needsPrincipalDrivers(change)) return assign(assignments);
    steps.open('AssignPrincipalDriver', { change, pairing: { lists, assignments } });
  };

  return (
    <ChangePage
      {...frameOf(change)}
      pageName={steps.screenOf('DriverVehicleAssignmentScreen', change)}
      onContinue={pair}
    >
      <AssignmentFields lists={lists} isRequired={false} />
    </ChangePage>
  );
}

export interface PairedChange {
  change: VehicleChangeToAssign;
  pairing: Pairing;
}

export function AssignPrincipalDriver({ change, pairing }: PairedChange) {
  const assign = useAssign(change);
  return (
    <ChangePage
      {...frameOf(change)}
      pageName={steps.screenOf('AssignPrincipalDriver', { change, pairing })}
      onBack={() => true}
      secondaryButton={backButton}
      onContinue={(choices: Choices) => assign(withPrincipalDrivers(pairing, choices))}
    >
      <PrincipalDriverFields pairing={pairing} isRequired={false} />
    </ChangePage>
  );
}

export interface RatedAssignment {
  change: VehicleChangeToAssign;
  rated: RatePolicyChangeResponse | undefined;
}

export function DriverVehicleAssignmentReview({ change, rated }: RatedAssignment) {
  const { flowName, vehicle, existingVehicle } = change;
  const isAddFlow = flowName === 'ADD_VEHICLE';
  return (
    <ChangeReviewPage
      change={change}
      pageTitle="Policy changes"
      heading={isAddFlow ? 'Confirm add a vehicle' : 'Confirm replace a vehicle'}
      pageName={screenName(change, 'Confirm and submit')}
      actionCaptured={addedVehicleText({ vehicle, replaced: isAddFlow ? undefined : existingVehicle })}
      onBack={() => true}
      success={{ name: 'DvaVehicleSuccess', screen: screenName(change, 'DVA'), newVehicle: vehicle }}
    >
      <ConfirmVehicleChange {...rated} vehicle={vehicle} />
    </ChangeReviewPage>
  );
}
