import type { Failure } from '../../../base/bloc';
import { useBlocState } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useStepForm } from '../../common/pages/step_form';
import { ChangePage, type ChangePageProps } from '../../policy_changes/change_page';
import { vehicleText } from '../../policy_changes/vehicle_text';
import type { VehiclesCovered } from '../../services/vehicles/vehicles_covered';
import type { UpdateVehicleBloc } from './update_vehicle_bloc';

/** How the business events name this change. */
export const updatedVehicleText = (vehicle: VehiclesCovered | undefined) =>
  `Updated Vehicle Details (${vehicleText(vehicle)})`;

export const showEditFailure = ({ message }: Failure) => showAlert({ message, confirmText: 'Continue' });

/** Every page behind the first gets the holder from the one before it. */
export interface InFlow {
  flow: UpdateVehicleBloc;
}

interface EditPageProps<Values> extends InFlow, Omit<ChangePageProps<Values>, 'pageTitle' | 'heading' | 'change'> {
  pageName: string;
}

/** A step, whose entries Back keeps. */
export function EditPage<Values>({ flow, ...page }: EditPageProps<Values>) {
  const change = useBlocState(flow, ({ change }) => change);
  const form = useStepForm<Values>(flow, page.pageName);
  return <ChangePage pageTitle="Policy Changes" heading="Edit a vehicle" change={change} form={form} {...page} />;
}
