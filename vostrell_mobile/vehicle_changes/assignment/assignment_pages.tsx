import { BlocProvider, useBloc } from '../../../base/bloc_react';
import { navigator, page } from '../../../base/navigator';
import { Argument } from '../../../base/routes';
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
import { ChangeReviewPage } from '../../policy_changes/change_review_page';
import { isCalifornia } from '../../policy_changes/pending_change';
import type { RatePolicyChangeResponse } from '../../policy_changes/policy_change_responses';
import { addedVehicleText } from '../../policy_changes/vehicle_text';
import type { AssignedDriverVehicle } from '../../services/vehicles/vehicles_covered';
import { ConfirmVehicleChange } from '../confirm_vehicle_change';
import { AssignDriversEvent, AssignmentBloc, assignmentFailureMessage } from './assignment_bloc';
import type { VehicleChangeToAssign } from './change_to_assign';

interface Props {
  change: VehicleChangeToAssign;
}
type Save = (assignments: readonly AssignedDriverVehicle[], reviewStep: Step) => Promise<unknown>;

type Step = 'DVA' | 'CA principal driver' | 'Confirm and submit';
const verbs = { ADD_VEHICLE: 'Add', REPLACE_VEHICLE: 'Replace', REMOVE_VEHICLE: 'Remove' };
const pageNameOf = ({ flowName }: VehicleChangeToAssign, step: Step) => `${verbs[flowName]} a Vehicle - ${step}`;

const frameOf = (change: VehicleChangeToAssign, step: Step) => ({
  change,
  pageTitle: 'Policy Changes',
  heading: `${verbs[change.flowName]} a vehicle`,
  pageName: pageNameOf(change, step),
});

/** Pairs drivers and vehicles after a vehicle has joined or left. */
export const DriverVehicleAssignment = ({ change }: Props) => (
  <BlocProvider holders={[[AssignmentBloc, () => new AssignmentBloc()]]}>
    <Assignment change={change} />
  </BlocProvider>
);

function Assignment({ change }: Props) {
  const send = useSend(useBloc(AssignmentBloc));
  const { lists } = change;

  const save: Save = async (assignments, reviewStep) => {
    const { rated } = await send(new AssignDriversEvent(change, assignments));
    return openReview(change, rated, reviewStep);
  };

  const pair = (choices: Choices) => {
    const assignments = assignmentsOf(lists, choices, isCalifornia(change) || undefined);
    if (!needsPrincipalDrivers(change)) return save(assignments, 'Confirm and submit');
    return navigator.push({
      name: 'AssignPrincipalDriver',
      screen: pageNameOf(change, 'CA principal driver'),
      build: () => <AssignPrincipalDriver change={change} pairing={{ lists, assignments }} save={save} />,
    });
  };

  return (
    <ChangePage {...frameOf(change, 'DVA')} onContinue={pair}>
      <AssignmentFields lists={lists} isRequired={false} />
    </ChangePage>
  );
}

const AssignPrincipalDriver = ({ change, pairing, save }: Props & { pairing: Pairing; save: Save }) => (
  <ChangePage
    {...frameOf(change, 'CA principal driver')}
    onBack={() => true}
    secondaryButton={backButton}
    onContinue={(choices: Choices) => save(withPrincipalDrivers(pairing, choices), 'DVA')}
  >
    <PrincipalDriverFields pairing={pairing} isRequired={false} />
  </ChangePage>
);

/** A removal has its own review; analytics know the other by the step that it follows. */
function openReview(change: VehicleChangeToAssign, ratedChange: RatePolicyChangeResponse | undefined, step: Step) {
  if (change.flowName === 'REMOVE_VEHICLE') {
    const screen = pageNameOf(change, 'Confirm and submit');
    return navigator.push(page('policies', new Argument('ConfirmVehicleRemove', screen, { change, ratedChange })));
  }
  return navigator.push({
    name: 'DriverVehicleAssignmentReview',
    screen: pageNameOf(change, step),
    build: () => <DriverVehicleAssignmentReview change={change} rated={ratedChange} />,
  });
}

function DriverVehicleAssignmentReview({ change, rated }: Props & { rated: RatePolicyChangeResponse | undefined }) {
  const { flowName, vehicle, existingVehicle } = change;
  const isAddFlow = flowName === 'ADD_VEHICLE';
  return (
    <ChangeReviewPage
      change={change}
      pageTitle="Policy changes"
      heading={isAddFlow ? 'Confirm add a vehicle' : 'Confirm replace a vehicle'}
      pageName={pageNameOf(change, 'Confirm and submit')}
      actionCaptured={addedVehicleText({ vehicle, replaced: isAddFlow ? undefined : existingVehicle })}
      onBack={() => true}
      alertOf={error => ({ message: assignmentFailureMessage(error) })}
      success={{ name: 'DvaVehicleSuccess', screen: pageNameOf(change, 'DVA'), newVehicle: vehicle }}
    >
      <ConfirmVehicleChange rated={{ ...rated, vehicle }} />
    </ChangeReviewPage>
  );
}
