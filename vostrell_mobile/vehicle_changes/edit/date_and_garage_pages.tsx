import { useBloc } from '../../../base/bloc_react';
import { DateFormatter } from '../../../base/date_formatter';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLDatePicker } from '../../../vostrell_ui/pickers/date_picker';
import {
  type AddressEntries,
  PhysicalAddressForm,
  enteredAddress,
} from '../../common/address_form/physical_address_form';
import { backButton } from '../../common/pages/wizard_page';
import { useSend } from '../../common/use_send';
import { effectiveDateBetween } from '../../common/validators';
import { formatAddressData } from '../../services/accounts/address_text';
import { PolicyAddress } from '../../services/policies/policy_address';
import type { AutoPolicyDetails } from '../../services/policy_details/auto_policy_details';
import { Introduction } from '../introduction';
import { GarageQuestion } from '../questions/garage_question';
import { EditPage, showEditFailure } from './edit_page';
import { steps } from './steps';
import { AddNewGarageLocation, StartEdits, UpdateVehicleBloc } from './update_vehicle_bloc';

interface Values {
  effectiveDate: string;
  garage: 'present' | 'new';
}

/** When the edits take effect, and whether the vehicle stays where it is. "Continue" opens the change. */
export function UpdateVehicleDateAndLocationForm() {
  const flow = useBloc(UpdateVehicleBloc);
  const send = useSend(flow);
  const form = useVLForm<Values>();
  const { details, vehicle } = flow.start;

  const goOn = async ({ effectiveDate, garage }: Values) => {
    await send(new StartEdits(DateFormatter.toYYYYMMDD(effectiveDate)), { showFailure: showEditFailure });
    steps.open(garage === 'new' ? '/updateVehicleAddGaragingAddress' : '/updateVehicleCustomizations', flow);
  };

  return (
    <EditPage step="/updateVehicleLocationAndDate" progress={20} form={form} onContinue={goOn}>
      <Introduction text="Making policy changes generally results in a premium change. Your billing account will reflect the policy change and any premium changes" />
      <EffectiveDateField {...form.field('effectiveDate')} details={details} />
      <GarageQuestion
        {...form.field('garage')}
        initialValue="present"
        options={[
          { value: 'present', label: formatAddressData(vehicle.garageLocation) },
          { value: 'new', label: 'Add new\ngaraging address', icon: 'add' },
        ]}
      />
    </EditPage>
  );
}

function EffectiveDateField({ name, details }: { name: string; details: AutoPolicyDetails }) {
  const earliest = DateFormatter.toUSDate(details.policyChangeEffectiveDate) ?? '';
  const latest = DateFormatter.toUSDate(details.policySummary?.policyEndDate) ?? '';
  return (
    <Label
      labelText="Effective Date"
      bottomHelperText={`Please enter the date as MM/DD/YYYY. Your choice must be between ${earliest} and ${latest}.`}
      margin={30}
    >
      <VLDatePicker
        name={name}
        isRequired
        initialValue={earliest}
        firstDate={DateFormatter.parseToDate(earliest)}
        lastDate={DateFormatter.parseToDate(latest)}
        validator={effectiveDateBetween(earliest, latest)}
      />
    </Label>
  );
}

const namePrefix = 'garage-address';

export function UpdateVehicleAddGaragingAddress() {
  const flow = useBloc(UpdateVehicleBloc);
  const goOn = (values: AddressEntries<typeof namePrefix>) => {
    const { addressLine1, addressLine2, ...place } = enteredAddress(values, namePrefix);
    // A garaging address has one line only.
    const street = [addressLine1, addressLine2].filter(Boolean).join(', ');
    flow.add(new AddNewGarageLocation(new PolicyAddress({ addressLine1: street, ...place })));
    steps.open('/updateVehicleCustomizations', flow);
  };
  return (
    <EditPage step="/updateVehicleAddGaragingAddress" progress={40} secondaryButton={backButton} onContinue={goOn}>
      <PhysicalAddressForm labelText="New garaging address" namePrefix={namePrefix} showCurrentLocation />
    </EditPage>
  );
}
