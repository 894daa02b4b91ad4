import type { Failure } from '../../../base/bloc';
import { useBlocState } from '../../../base/bloc_react';
import { Argument } from '../../../base/routes';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { backButton } from '../../common/pages/wizard_page';
import { ChangePage, type ChangePageProps } from '../../policy_changes/change_page';
import { vehicleText } from '../../policy_changes/vehicle_text';
import type { VehiclesCovered } from '../../services/vehicles/vehicles_covered';
import { openStep } from '../start_change';
import type { UpdateVehicleBloc } from './update_vehicle_bloc';

/** The pages of the flow by route name: what ends their screen name, and how far the flow has come. */
const steps = {
  '/updateVehicleLocationAndDate': { topic: 'Effective date and garaging address', progress: 20 },
  '/updateVehicleAddGaragingAddress': { topic: 'New garaging address', progress: 40 },
  '/updateVehicleCustomizations': { topic: 'Customization', progress: 20 },
  '/updateVehicleLoanLease': { topic: 'Loan and or lease select', progress: 40 },
  '/updateVehicleEditLoanLease': { topic: 'Loan and or lease info', progress: 60 },
  '/updateVehicleConfirmSubmit': { topic: 'Confirm and submit', progress: 80 },
};
type StepName = keyof typeof steps;
/** These need nothing but the flow's holder. */
export type LaterStep = Exclude<StepName, '/updateVehicleLocationAndDate' | '/updateVehicleEditLoanLease'>;

export const screenName = (step: StepName) => `Edit a Vehicle - ${steps[step].topic}`;

export const openEditStep = (step: LaterStep, flow: UpdateVehicleBloc) =>
  openStep(new Argument(step, screenName(step), flow));

/** How the business events name this change. */
export const updatedVehicleText = (vehicle: VehiclesCovered | undefined) =>
  `Updated Vehicle Details (${vehicleText(vehicle)})`;

export const showEditFailure = ({ message }: Failure) => showAlert({ message, confirmText: 'Continue' });

/** Every page behind the first gets the holder from the one before it. */
export interface InFlow {
  flow: UpdateVehicleBloc;
}

export const frameOf = (step: StepName) => ({
  pageTitle: 'Policy Changes',
  progress: steps[step].progress,
  pageName: screenName(step),
});

interface EditPageProps<Values>
  extends InFlow, Pick<ChangePageProps<Values>, 'form' | 'onContinue' | 'secondaryButton' | 'children'> {
  step: StepName;
}

export function EditPage<Values>({ flow, step, ...page }: EditPageProps<Values>) {
  const change = useBlocState(flow, ({ change }) => change);
  const back = step === '/updateVehicleLocationAndDate' ? undefined : backButton;
  return <ChangePage {...frameOf(step)} heading="Edit a vehicle" change={change} secondaryButton={back} {...page} />;
}
