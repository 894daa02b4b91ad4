/*
 * Runs the first page of a vehicle's removal. "Continue" sends `RateRemoval` to the flow's holder,
 * which opens a change, takes the vehicle out and keeps the answer in its state. That answer
 * decides the next page: the assignment of drivers if it lists assigned vehicles, else the
 * confirmation with the premium.
 */
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { useSend } from '../../common/use_send';
import { ChangePage } from '../../policy_changes/change_page';
import { reportChange } from '../../policy_changes/pending_change';
import { steps as assignmentSteps } from '../assignment/steps';
import { Introduction } from '../introduction';
import { LeavingVehicle } from './leaving_vehicle';
import { RemoveVehicleBloc, RateRemoval } from './remove_vehicle_bloc';
import { steps } from './steps';

export function RemoveVehicle() {
  const flow = useBloc(RemoveVehicleBloc);
  const send = useSend(flow);
  const change = useBlocState(flow, ({ change }) => change);
  const pageName = steps.screenOf('RemoveVehicleReview', flow.start);

  // Reads the state at the moment of the failure, as the change may have been opened after the
  // last render. If opening it failed there is no identifier, and nothing is reported.
  const onFailure = () => {
    const { change } = flow.state;
    if (change.policyChangeId) reportChange('UNSUCCESSFUL_POLICY_CHANGE', change, pageName);
  };

  // `toAssign` takes the change's identifier from the holder's state, so it must follow the
  // sending. The list is tested for presence, not length: an empty one still leads to the
  // assignment. In that case no rating is passed on from here.
  const goOn = async () => {
    const state = await send(new RateRemoval(), { onFailure });
    const removal = state.removal!;
    const removing = flow.toAssign('REMOVE_VEHICLE', removal);
    if (removal.assignedVehicles) return assignmentSteps.open('RemoveVehicleDVA', removing);
    const ratedChange = { premium: removal.premium, effectiveDate: state.change.effectiveDate };
    steps.open('ConfirmRemoveVehicle', { change: removing, ratedChange });
  };

  return (
    <ChangePage
      pageTitle="Policy Changes"
      heading="Remove a vehicle"
      progress={90}
      change={change}
      pageName={pageName}
      onContinue={goOn}
    >
      <Introduction text="Making policy changes generally results in a premium change. Your billing account will reflect the policy change and any premium changes." />
      <LeavingVehicle vehicle={flow.start.vehicle} />
    </ChangePage>
  );
}
