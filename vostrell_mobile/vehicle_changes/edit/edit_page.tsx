import type { Failure } from '../../../base/bloc';
import { useBlocState } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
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

type EditPageProps<Values> = InFlow & Omit<ChangePageProps<Values>, 'pageTitle' | 'heading' | 'change'>;

export function EditPage<Values>({ flow, ...page }: EditPageProps<Values>) {
  const change = useBlocState(flow, ({ change }) => change);
  return <ChangePage pageTitle="Policy Changes" heading="Edit a vehicle" change={change} {...page} />;
}
