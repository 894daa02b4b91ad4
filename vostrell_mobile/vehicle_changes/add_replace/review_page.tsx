import { useBloc, useBlocState } from '../../../base/bloc_react';
import { changeFailureMessage } from '../../policy_changes/failure_message';
import { ChangeReviewPage } from '../../policy_changes/review/change_review_page';
import { addedVehicleText } from '../../policy_changes/vehicle_text';
import { generalMessage } from '../../settings';
import { ConfirmVehicleChange } from '../confirm_vehicle_change';
import { AddReplaceVehicleBloc } from './add_replace_vehicle_bloc';
import { screenName, steps, verbOf } from './steps';

export function AddReplaceVehicleReview() {
  const flow = useBloc(AddReplaceVehicleBloc);
  const { change, rated } = useBlocState(flow);
  return (
    <ChangeReviewPage
      pageTitle="Policy changes"
      heading={`Confirm ${verbOf(flow.start).toLowerCase()} a vehicle`}
      progress={90}
      change={change}
      pageName={steps.screenOf('AddReplaceVehicleReview', flow)}
      actionCaptured={addedVehicleText({ vehicle: rated?.vehicle, replaced: flow.start.vehicle })}
      alertOf={error => ({ message: changeFailureMessage(error, generalMessage) })}
      success={{
        name: 'AddReplaceVehicleSuccess',
        screen: screenName(flow.start, 'Success'),
        newVehicle: rated?.vehicle,
      }}
    >
      <ConfirmVehicleChange {...rated} />
    </ChangeReviewPage>
  );
}
