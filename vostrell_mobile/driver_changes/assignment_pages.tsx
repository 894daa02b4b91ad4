import { useBloc } from '../../base/bloc_react';
import { navigator } from '../../base/navigator';
import { Heading } from '../../vostrell_ui/text/text';
import { useSend } from '../common/use_send';
import {
  type Choices,
  type Pairing,
  assignmentsOf,
  needsPrincipalDrivers,
  withPrincipalDrivers,
} from '../policy_changes/assignment/pairing';
import { AssignmentFields, PrincipalDriverFields } from '../policy_changes/assignment/pairing_fields';
import { isCalifornia } from '../policy_changes/pending_change';
import type { AssignedDriverVehicle } from '../services/vehicles/vehicles_covered';
import { DriverBloc, SaveAssignmentsEvent } from './driver_bloc';
import type { DriverChange } from './driver_change';
import { DriverPage } from './navigation/driver_page';
import { afterAssignment } from './navigation/next_step';
import { steps } from './navigation/steps';

const headingOf = ({ driverFlowName, partnerChoice }: DriverChange) =>
  driverFlowName === 'ADD_DRIVER' || partnerChoice === 'ADD_ANOTHER' ? 'Add driver' : 'Remove driver';

function useSave() {
  const send = useSend(useBloc(DriverBloc));
  return async (assignments: readonly AssignedDriverVehicle[]) => {
    const saved = await send(new SaveAssignmentsEvent(assignments));
    steps.open(afterAssignment(saved.change), saved.change);
  };
}

/** Pairs drivers and vehicles after a driver has joined or left. */
export function AssignmentPage({ change }: { change: DriverChange }) {
  const save = useSave();
  const { lists } = change;
  const pair = (choices: Choices) => {
    const assignments = assignmentsOf(lists, choices, isCalifornia(change));
    if (!needsPrincipalDrivers(change)) return save(assignments);
    steps.open('/addRemoveDriverPrinciple', { change, pairing: { lists, assignments } });
  };
  return (
    <DriverPage change={change} topic="Driver Vehicle Assignment" onContinue={pair}>
      <Heading text={headingOf(change)} />
      <AssignmentFields lists={lists} isRequired />
    </DriverPage>
  );
}

export function PrincipalDriverPage({ change, pairing }: { change: DriverChange; pairing: Pairing }) {
  const save = useSave();
  return (
    <DriverPage
      change={change}
      topic="Principal Driver"
      onPrevious={() => navigator.pop()}
      onContinue={(choices: Choices) => save(withPrincipalDrivers(pairing, choices))}
    >
      <Heading text={headingOf(change)} />
      <PrincipalDriverFields pairing={pairing} isRequired />
    </DriverPage>
  );
}
