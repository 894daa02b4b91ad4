import type { ReactNode } from 'react';
import type { Failure } from '../../../base/bloc';
import { useBlocState } from '../../../base/bloc_react';
import { Argument } from '../../../base/routes';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { backButton } from '../../common/pages/wizard_page';
import { showFailure, useSend } from '../../common/use_send';
import { ChangePage } from '../../policy_changes/change_page';
import { reportChange } from '../../policy_changes/pending_change';
import { addedVehicleText } from '../../policy_changes/vehicle_text';
import { VehiclesCovered } from '../../services/vehicles/vehicles_covered';
import { openStep } from '../start_change';
import {
  type AddReplaceVehicleBloc,
  type SaveLoanOrLease,
  type SaveVehicleAnswers,
  SubmitVehicleChangeEvent,
} from './add_replace_vehicle_bloc';
import type { NewVehicle } from './new_vehicle';
import { type StepName, screenName, stepAfter, steps } from './steps';

/** Every page behind the first gets the holder from the one before it. */
export interface InFlow {
  flow: AddReplaceVehicleBloc;
}

export const openQuestion = (step: StepName, flow: AddReplaceVehicleBloc) =>
  openStep(new Argument(step, screenName(flow, steps[step].topic), flow));

interface StepPageProps<Values> extends InFlow {
  step: StepName;
  form?: VLFormState<Values>;
  /** The event that keeps the answers of the page. */
  save(values: Values): SaveVehicleAnswers | SaveLoanOrLease;
  children: ReactNode;
}

const asEntered = ({ vin, year, make, model }: NewVehicle) =>
  new VehiclesCovered({ vin, year, make, fullMake: make, model });

/** One page of questions. "Continue" leads to the next, and from the last one to the price. */
export function StepPage<Values>({ flow, step, form, save, children }: StepPageProps<Values>) {
  const change = useBlocState(flow, ({ change }) => change);
  const send = useSend(flow);

  const goOn = async (values: Values) => {
    await send(save(values), { spinner: false });
    const next = stepAfter(step, flow);
    if (next) openQuestion(next, flow);
    else await rate();
  };

  const onFailure = (failure: Failure) => {
    const { change, vehicle } = flow.state;
    const added = addedVehicleText({ vehicle: asEntered(vehicle), replaced: flow.start.vehicle });
    reportChange('UNSUCCESSFUL_POLICY_CHANGE', change, added);
    void showFailure(failure);
  };

  const rate = async () => {
    const state = await send(new SubmitVehicleChangeEvent(), { onFailure });
    const rated = state.rated!;
    const vehicle = rated.vehicle ?? asEntered(state.vehicle);
    if (rated.driversByChangeId) {
      const toAssign = flow.toAssign(flow.start.vehicle ? 'REPLACE_VEHICLE' : 'ADD_VEHICLE', rated);
      openStep(new Argument('DriverVehicleAssignmentScreen', screenName(flow, 'DVA'), { ...toAssign, vehicle }));
    } else {
      const review = { flow, rated: rated.copyWith({ vehicle }) };
      openStep(new Argument('AddReplaceVehicleReview', screenName(flow, 'Confirm and submit'), review));
    }
  };

  return (
    <ChangePage
      pageTitle="Policy changes"
      heading={`${flow.verb} a vehicle`}
      progress={steps[step].progress}
      change={change}
      pageName={screenName(flow, steps[step].topic)}
      form={form}
      secondaryButton={backButton}
      onContinue={goOn}
    >
      {children}
    </ChangePage>
  );
}
