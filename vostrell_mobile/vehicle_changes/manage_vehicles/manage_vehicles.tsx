import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { VLRadioGroup, type VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import { showAdaptiveBottomDrawer } from '../../../vostrell_ui/dialogs/action_sheet';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { WizardPage } from '../../common/pages/wizard_page';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import type { Agreement } from '../../services/policies/agreement';
import type { VehicleTrailerCovered } from '../../services/vehicles/vehicle_trailer_covered';
import {
  type PolicyToChange,
  type VehiclePolicies,
  addVehicle,
  editVehicle,
  removeVehicle,
  replaceVehicle,
} from '../start_change';
import { ManageVehiclesBloc, LoadPolicyToChange } from './manage_vehicles_bloc';

type Action = 'Add' | 'Replace' | 'Edit' | 'Remove';

/** Each is offered from so many vehicles on. */
const actions: (VLRadioOption<Action> & { fewest: number })[] = [
  { value: 'Add', icon: 'add', color: VLColors.greenAccent, fewest: 0 },
  { value: 'Replace', icon: 'refresh', color: VLColors.greenAccent, fewest: 1 },
  { value: 'Edit', icon: 'edit', color: VLColors.greenAccent, fewest: 1 },
  { value: 'Remove', icon: 'remove', color: VLColors.redAccent, fewest: 2 },
];

/** A policy, or a vehicle with its own policy: identifiers of vehicles repeat from one policy to the next. */
interface Choice {
  text: string;
  agreement: Agreement;
  begin(policy: PolicyToChange): void;
}

function choicesFor(action: Action, agreements: readonly Agreement[]): Choice[] {
  if (action === 'Add') return agreements.map(agreement => ({ text: nameOf(agreement), agreement, begin: addVehicle }));
  const begin = { Replace: replaceVehicle, Edit: editVehicle, Remove: removeVehicle }[action];
  return agreements.flatMap(agreement =>
    (agreement.vehicleList ?? []).map(vehicle => ({
      text: vehicle.displayName ?? '',
      agreement,
      begin: policy => begin({ ...policy, vehicle: inDetails(vehicle, policy) }),
    })),
  );
}

/** The list of the home may leave out what the pages of a change show. */
const inDetails = (vehicle: VehicleTrailerCovered, { details }: PolicyToChange) =>
  [...details.vehiclesCovered, ...details.trailersCovered].find(({ vehicleId }) => vehicleId === vehicle.vehicleId) ??
  vehicle;

const nameOf = ({ displayNumber = '', vehicleList }: Agreement) =>
  [`Auto Policy (**${displayNumber.slice(-4)})`, vehicleList?.[0]?.displayName].filter(Boolean).join(' - ');

const questionFor = (action: Action) =>
  action === 'Add' ? 'Choose policy to add vehicle' : `Which vehicle would you like to ${action.toLowerCase()}?`;

/** Starts any change of a vehicle from the signed-in home. */
export function ManageVehicles({ agreements, isFromPolicyScroll }: VehiclePolicies) {
  const send = useSend(useBloc(ManageVehiclesBloc));
  const form = useVLForm<{ action?: Action }>();
  const vehicleCount = agreements.flatMap(({ vehicleList = [] }) => vehicleList).length;

  const start = async (action: Action, { agreement, begin }: Choice) => {
    const { details } = await send(new LoadPolicyToChange(agreement));
    const counts = { number_of_policies: agreements.length, number_of_vehicles: vehicleCount };
    Reports.fireAnalyticsEvent('manage_vehicles', { parameters: { source: 'Policy Base Scroll', action, ...counts } });
    begin({ details: details!, isFromPolicyScroll });
  };

  const choose = (action: Action | undefined) => {
    if (!action) return;
    form.setFieldValue('action', undefined); // so that the same can be chosen again after a failure or Back
    const choices = choicesFor(action, agreements);
    if (choices.length === 1) return void start(action, choices[0]);
    const entries = choices.map(choice => ({
      text: choice.text,
      onPressed(close: () => void) {
        close();
        void start(action, choice);
      },
    }));
    const close = showAdaptiveBottomDrawer(questionFor(action), entries, () => {
      close();
      navigator.pop();
    });
  };

  const offered = actions.filter(({ fewest }) => vehicleCount >= fewest).map(one => ({ ...one, label: one.value }));
  return (
    <WizardPage pageTitle="Manage vehicles" color={VLColors.blue} form={form} onCancel={() => navigator.pop()}>
      <Label labelText="What would you like to do?">
        <VLRadioGroup {...form.field('action')} isRequired gridColumns={2} options={offered} onChanged={choose} />
      </Label>
    </WizardPage>
  );
}
