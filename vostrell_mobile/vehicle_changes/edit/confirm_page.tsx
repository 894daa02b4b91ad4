import { useBloc, useBlocState } from '../../../base/bloc_react';
import { changeFailureMessage } from '../../policy_changes/failure_message';
import { ChangeReviewPage } from '../../policy_changes/review/change_review_page';
import { ConfirmVehicleChange } from '../confirm_vehicle_change';
import { updatedVehicleText } from './edit_page';
import { steps } from './steps';
import { UpdateVehicleBloc } from './update_vehicle_bloc';

export function UpdateVehicleConfirmSubmit() {
  const flow = useBloc(UpdateVehicleBloc);
  const { change, vehicle, premium } = useBlocState(flow);
  return (
    <ChangeReviewPage
      pageTitle="Policy Changes"
      progress={80}
      pageName={steps.screenOf('/updateVehicleConfirmSubmit', flow)}
      heading="Confirm edit a vehicle"
      change={change}
      actionCaptured={updatedVehicleText(vehicle)}
      isReportedWithoutId
      alertOf={error => ({ message: changeFailureMessage(error), confirmText: 'Continue' })}
      success={{ name: '/updateVehicleSuccess', screen: 'Edit a Vehicle - Success' }}
    >
      <ConfirmVehicleChange vehicle={vehicle} premium={premium} effectiveDate={change.effectiveDate} />
    </ChangeReviewPage>
  );
}
