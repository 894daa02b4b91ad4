import { useBloc, useBlocState } from '../../base/bloc_react';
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
import { DriverBloc, SaveAssignments } from './driver_bloc';
import type { DriverChange } from './driver_change';
import { DriverPage } from './navigation/driver_page';
import { afterAssignment } from './navigation/next_step';
import { steps } from './navigation/steps';

const headingOf = ({ driverFlowName, partnerChoice }: DriverChange) =>
  driverFlowName === 'ADD_DRIVER' || partnerChoice === 'ADD_ANOTHER' ? 'Add driver' : 'Remove driver';

function useSave() {
  const bloc = useBloc(DriverBloc);
  const send = useSend(bloc);
  return async (assignments: readonly AssignedDriverVehicle[]) => {
    const saved = await send(new SaveAssignments(assignments));
    steps.open(afterAssignment(saved.change), bloc);
  };
}

/** Pairs drivers and vehicles after a driver has joined or left. */
export function AssignmentPage() {
  const bloc = useBloc(DriverBloc);
  const save = useSave();
  const { change } = useBlocState(bloc);
  const { lists } = change;
  const pair = (choices: Choices) => {
    const assignments = assignmentsOf(lists, choices, isCalifornia(change));
    if (!needsPrincipalDrivers(change)) return save(assignments);
    steps.open('/addRemoveDriverPrinciple', { bloc, pairing: { lists, assignments } });
  };
  return (
    <DriverPage topic="Driver Vehicle Assignment" onContinue={pair}>
      <Heading text={headingOf(change)} />
      <AssignmentFields lists={lists} isRequired />
    </DriverPage>
  );
}

export function PrincipalDriverPage({ pairing }: { pairing: Pairing }) {
  const save = useSave();
  const { change } = useBlocState(useBloc(DriverBloc));
  return (
    <DriverPage
      topic="Principal Driver"
      onPrevious={() => navigator.pop()}
      onContinue={(choices: Choices) => save(withPrincipalDrivers(pairing, choices))}
    >
      <Heading text={headingOf(change)} />
      <PrincipalDriverFields pairing={pairing} isRequired />
    </DriverPage>
  );
}
