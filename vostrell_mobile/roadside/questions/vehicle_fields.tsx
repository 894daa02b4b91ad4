import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { digitsOnly } from '../../../vostrell_ui/formatters';
import { useFieldValue, useFirstFaultyField } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { DropdownPicker } from '../../../vostrell_ui/pickers/app_picker';
import { Validators } from '../../common/validators';
import { type VinFailure, VinField } from '../../common/vin/vin_field';
import type { Vehicle } from '../../services/vehicles/vehicle';
import type { VehicleTrailerCovered } from '../../services/vehicles/vehicle_trailer_covered';
import { generalMessage } from '../../settings';
import { useRsaRequest } from '../rsa_page';
import { titledOption } from './titled_option';
import { type VehicleStepValues, notOnPolicy } from './vehicle_answers';

interface Props {
  form: VLFormState<VehicleStepValues>;
}

/** One of the policy's vehicles, or any other. */
export function VehicleFields({ form, vehicles }: Props & { vehicles: readonly VehicleTrailerCovered[] }) {
  const { vehicleChoice } = useRsaRequest();
  const isOther = useFieldValue('vehicle', form) === notOnPolicy;
  const onPolicy = vehicles.map(({ displayName, vin }, place) =>
    titledOption({ value: String(place), label: displayName, subtitle: vin && `VIN ${vin}` }),
  );
  return (
    <>
      <Label labelText="Select the vehicle from your policy">
        <DropdownPicker
          {...form.field('vehicle')}
          isRequired
          title="Vehicle"
          hintText="Please select the vehicle"
          options={[...onPolicy, { value: notOnPolicy }]}
          initialValue={vehicleChoice}
        />
      </Label>
      {isOther && <OtherVehicleFields form={form} />}
    </>
  );
}

const noVehicle =
  'There was a problem retrieving the vehicle information. Please verify that the VIN is correct and try again or enter the information manually.';

function OtherVehicleFields({ form }: Props) {
  const { otherVehicle } = useRsaRequest();
  const faulty = useFirstFaultyField(form, ['year', 'make', 'model']);
  const [isTyped, setTyped] = useState(false);
  const input = (name: 'year' | 'make' | 'model', label: string) => ({
    ...form.field(name),
    isRequired: true,
    clearInput: true,
    hintText: label,
    semanticLabel: label,
    initialValue: otherVehicle?.[name],
    onChanged: () => setTyped(true),
  });
  const fillIn = ({ year = '', make = '', model = '' }: Partial<Vehicle>) => {
    form.setFieldValues({ year, make, model });
    setTyped(false);
  };
  const askForEntries = (failure: VinFailure) => {
    // What an earlier VIN stood for goes; what the customer typed while the look-up ran stays.
    if (!isTyped) fillIn({});
    void showAlert({ message: failure === 'outage' ? generalMessage : noVehicle, confirmText: 'Continue' });
  };
  return (
    <>
      <Label labelText="Please enter VIN">
        <VinField
          {...form.field('vin')}
          isRequired
          initialValue={otherVehicle?.vin}
          onFound={fillIn}
          onFailure={askForEntries}
        />
      </Label>
      <Label labelText="Year, make and model" forField={faulty}>
        <View style={styles.inputs}>
          <VLTextInput
            {...input('year', 'Year')}
            validator={Validators.vehicleYear}
            keyboardType="number-pad"
            inputFormatters={[digitsOnly]}
            maxLength={4}
          />
          <VLTextInput {...input('make', 'Make')} />
          <VLTextInput {...input('model', 'Model')} />
        </View>
      </Label>
    </>
  );
}

const styles = StyleSheet.create({ inputs: { gap: 20 } });
