import { useBloc } from '../../../base/bloc_react';
import { VLRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { formatAddressForOption } from '../../services/accounts/address_text';
import { RegisteredOwners } from '../../services/vehicles/vehicles_covered';
import { GarageQuestion } from '../questions/garage_question';
import { AddReplaceVehicleBloc, SaveVehicleAnswers } from './add_replace_vehicle_bloc';
import { StepPage } from './step_page';

export function AddReplaceVehicleOwner() {
  const { details } = useBloc(AddReplaceVehicleBloc).start;
  const form = useVLForm<{ driverId?: number }>();
  const drivers = details.drivers.map(({ driverId, driverFullName }) => ({
    value: driverId,
    label: driverFullName,
    icon: 'person' as const,
    color: VLColors.greenAccent,
  }));
  return (
    <StepPage
      step="AddReplaceVehicleRegdOwner"
      progress={75}
      form={form}
      save={owner => new SaveVehicleAnswers({ registeredOwners: [new RegisteredOwners(owner)] })}
    >
      <Label labelText="Who is the registered owner of this vehicle?">
        <VLRadioGroup {...form.field('driverId')} isRequired options={drivers} />
      </Label>
    </StepPage>
  );
}

export function AddReplaceVehicleGarage() {
  const { garages } = useBloc(AddReplaceVehicleBloc);
  const form = useVLForm<{ position: number }>();
  return (
    <StepPage
      step="AddReplaceVehicleGarage"
      progress={85}
      form={form}
      save={({ position }) => new SaveVehicleAnswers({ garageLocation: garages[position] })}
    >
      <GarageQuestion
        {...form.field('position')}
        options={garages.map((garage, position) => ({ value: position, label: formatAddressForOption(garage) }))}
      />
    </StepPage>
  );
}
