import { useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { type ListOption, chooseFromList } from '../../../vostrell_ui/selectors/list_dialog';
import { PickField } from '../../../vostrell_ui/selectors/pick_field';
import { Copy } from '../../../vostrell_ui/text/text';
import type { DriverInChange, DriversAndVehicles, VehicleInChange } from '../drivers_and_vehicles';
import {
  type Choices,
  type Pairing,
  additionalVehicles,
  driverOf,
  sharedVehicles,
  spareVehicles,
  vehicleOf,
} from './pairing';

/** A change of drivers needs every choice; in a change of vehicles the customer may leave rows open. */
interface Strictness {
  isRequired: boolean;
}

/** A vehicle for every driver, and a driver for every vehicle that is left over. */
export function AssignmentFields({ lists, isRequired }: Strictness & { lists: DriversAndVehicles }) {
  const { driversByChangeId: drivers = [], vehiclesByChangeId: vehicles = [] } = lists;
  const form = useEnclosingForm();
  const choices: Choices = useWatch({ control: form.control });

  /** Where every driver needs a vehicle, the first one that they are given is their own. */
  const makeOwn = ({ vehicleId }: VehicleInChange, driverId: number | undefined) => {
    if (!isRequired || form.getFieldValue(vehicleOf(driverId)) !== undefined) return;
    form.setFieldValues({ [driverOf(vehicleId)]: undefined, [vehicleOf(driverId)]: vehicleId });
  };

  return (
    <>
      <Instruction text="Evenly pair drivers and vehicles by not allowing multiple drivers on one vehicle when others are available. Drivers younger than 25 should not be listed on multiple vehicles." />
      {drivers.map(({ driverId, driverDisplayName }) => (
        <Row
          key={driverId}
          name={vehicleOf(driverId)}
          labelText={driverDisplayName}
          options={vehicles.map(({ vehicleId, displayName = '' }) => ({ value: vehicleId, label: displayName }))}
          isRequired={isRequired}
        />
      ))}
      {spareVehicles(lists) > 0 && <Instruction text="Please pair additional vehicles on the policy with a driver." />}
      {additionalVehicles(lists, choices).map(vehicle => (
        <DriverOfVehicle
          key={vehicle.vehicleId}
          vehicle={vehicle}
          drivers={drivers}
          isRequired={isRequired}
          onSelected={driverId => makeOwn(vehicle, driverId)}
        />
      ))}
    </>
  );
}

export const PrincipalDriverFields = ({ pairing, isRequired }: Strictness & { pairing: Pairing }) => (
  <>
    <Instruction text="Assign a principal driver for each vehicle that has multiple drivers." />
    {sharedVehicles(pairing).map(shared => (
      <DriverOfVehicle key={shared.vehicle.vehicleId} {...shared} isRequired={isRequired} />
    ))}
  </>
);

const Instruction = ({ text }: { text: string }) => <Copy text={text} style={styles.instruction} />;

interface DriverOfVehicleProps extends Strictness {
  vehicle: VehicleInChange;
  drivers: readonly DriverInChange[];
  onSelected?(driverId: number | undefined): void;
}

const DriverOfVehicle = ({ vehicle, drivers, ...row }: DriverOfVehicleProps) => (
  <Row
    {...row}
    name={driverOf(vehicle.vehicleId)}
    labelText={vehicle.displayName}
    options={drivers.map(({ driverId, driverDisplayName = '' }) => ({ value: driverId, label: driverDisplayName }))}
    canBeCleared={!row.isRequired}
  />
);

interface RowProps extends Strictness {
  name: string;
  labelText: string | undefined;
  options: ListOption<number | undefined>[];
  canBeCleared?: boolean;
  onSelected?(id: number | undefined): void;
}

function Row({ labelText, canBeCleared, ...field }: RowProps) {
  const form = useEnclosingForm();
  const { name, options } = field;
  const clear = () => form.setFieldValue(name, undefined);
  return (
    <Label
      labelText={labelText}
      isOptional={false}
      margin={30}
      trailing={canBeCleared && <IconButton icon="close" semanticLabel={`Clear ${labelText}`} onPressed={clear} />}
    >
      <PickField {...field} choose={selected => chooseFromList({ options, selected, semanticLabel: labelText })} />
    </Label>
  );
}

const styles = StyleSheet.create({ instruction: { marginBottom: 30 } });
