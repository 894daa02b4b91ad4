import type { Failure } from '../../../base/bloc';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useStepForm } from '../../common/pages/step_form';
import { ChangePage, type ChangePageProps } from '../../policy_changes/change_page';
import { vehicleText } from '../../policy_changes/vehicle_text';
import type { VehiclesCovered } from '../../services/vehicles/vehicles_covered';
import { steps } from './steps';
import { UpdateVehicleBloc } from './update_vehicle_bloc';

/** How the business events name this change. */
export const updatedVehicleText = (vehicle: VehiclesCovered | undefined) =>
  `Updated Vehicle Details (${vehicleText(vehicle)})`;

export const showEditFailure = ({ message }: Failure) => showAlert({ message, confirmText: 'Continue' });

type EditStep = Parameters<typeof steps.screenOf>[0];

interface EditPageProps<Values> extends Omit<ChangePageProps<Values>, 'pageTitle' | 'heading' | 'change' | 'pageName'> {
  step: EditStep;
}

/** Back keeps a step as the customer changed it, as a whole. One that was only passed shows what is on record. */
export const useEditForm = <Values,>(step: EditStep, initialValues?: Partial<Values>) =>
  useStepForm<Values>(useBloc(UpdateVehicleBloc), step, { initialValues, isOneAnswer: true });

export function EditPage<Values>({ step, ...page }: EditPageProps<Values>) {
  const flow = useBloc(UpdateVehicleBloc);
  const change = useBlocState(flow, ({ change }) => change);
  const form = useEditForm<Values>(step);
  return (
    <ChangePage
      pageTitle="Policy Changes"
      heading="Edit a vehicle"
      change={change}
      pageName={steps.screenOf(step, flow)}
      form={form}
      {...page}
    />
  );
}
