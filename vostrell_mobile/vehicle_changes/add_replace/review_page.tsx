import { useBlocState } from '../../../base/bloc_react';
import { ChangeReviewPage } from '../../policy_changes/change_review_page';
import { ConfirmVehicleChange, type RatedVehicle } from '../confirm_vehicle_change';
import { addedVehicleText } from '../../policy_changes/vehicle_text';
import { generalMessage } from '../../settings';
import type { InFlow } from './step_page';
import { screenName } from './steps';

export interface RatedInFlow extends InFlow {
  rated: RatedVehicle;
}

export function AddReplaceVehicleReview({ flow, rated }: RatedInFlow) {
  const change = useBlocState(flow, ({ change }) => change);
  return (
    <ChangeReviewPage
      pageTitle="Policy changes"
      heading={`Confirm ${flow.verb.toLowerCase()} a vehicle`}
      progress={90}
      change={change}
      pageName={screenName(flow, 'Confirm and submit')}
      actionCaptured={addedVehicleText({ vehicle: rated.vehicle, replaced: flow.start.vehicle })}
      alertOf={() => ({ message: generalMessage })}
      success={{ name: 'AddReplaceVehicleSuccess', screen: screenName(flow, 'Success'), newVehicle: rated.vehicle }}
    >
      <ConfirmVehicleChange rated={rated} />
    </ChangeReviewPage>
  );
}
