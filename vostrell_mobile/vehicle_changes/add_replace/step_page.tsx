import type { ReactNode } from 'react';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { backButton } from '../../common/pages/wizard_page';
import { useSend } from '../../common/use_send';
import { ChangePage } from '../../policy_changes/change_page';
import { reportChange } from '../../policy_changes/pending_change';
import { addedVehicleText } from '../../policy_changes/vehicle_text';
import { steps as assignmentSteps } from '../assignment/steps';
import {
  AddReplaceVehicleBloc,
  type SaveLoanOrLease,
  type SaveVehicleAnswers,
  RateNewVehicle,
} from './add_replace_vehicle_bloc';
import { asCovered } from './new_vehicle';
import { type Question, nextStep } from './next_step';
import { steps, verbOf } from './steps';

interface StepPageProps<Values> {
  step: Question;
  progress: number;
  form?: VLFormState<Values>;
  /** The event that keeps the answers of the page. */
  save(values: Values): SaveVehicleAnswers | SaveLoanOrLease;
  children: ReactNode;
}

/** One page of questions. "Continue" leads to the next, and from the last one to the price. */
export function StepPage<Values>({ step, progress, form, save, children }: StepPageProps<Values>) {
  const flow = useBloc(AddReplaceVehicleBloc);
  const change = useBlocState(flow, ({ change }) => change);
  const send = useSend(flow);

  const goOn = async (values: Values) => {
    await send(save(values), { spinner: false });
    const next = nextStep(step, flow);
    if (next) steps.open(next, flow);
    else await rate();
  };

  const onFailure = () => {
    const { change, vehicle } = flow.state;
    const added = addedVehicleText({ vehicle: asCovered(vehicle), replaced: flow.start.vehicle });
    reportChange('UNSUCCESSFUL_POLICY_CHANGE', change, added);
  };

  const rate = async () => {
    const { rated } = await send(new RateNewVehicle(), { onFailure });
    if (rated?.driversByChangeId) {
      const toAssign = flow.toAssign(flow.start.vehicle ? 'REPLACE_VEHICLE' : 'ADD_VEHICLE', rated);
      assignmentSteps.open('DriverVehicleAssignmentScreen', { ...toAssign, vehicle: rated.vehicle });
    } else {
      steps.open('AddReplaceVehicleReview', flow);
    }
  };

  return (
    <ChangePage
      pageTitle="Policy changes"
      heading={`${verbOf(flow.start)} a vehicle`}
      progress={progress}
      change={change}
      pageName={steps.screenOf(step, flow)}
      form={form}
      secondaryButton={backButton}
      onContinue={goOn}
    >
      {children}
    </ChangePage>
  );
}
