import { useBloc, useBlocState } from '../../../base/bloc_react';
import { Label } from '../../../vostrell_ui/forms/label';
import { goBackTo } from '../../services/session';
import {
  CustomizationAmountField,
  CustomizationDetailsField,
  CustomizationQuestion,
  type CustomizationValues,
  enteredCustomization,
} from '../questions/customizations';
import { EditPage } from './edit_page';
import { steps } from './steps';
import { SaveCustomization, UpdateVehicleBloc } from './update_vehicle_bloc';

export function UpdateVehicleCustomizations() {
  const flow = useBloc(UpdateVehicleBloc);
  const vehicle = useBlocState(flow, ({ vehicle }) => vehicle);
  const amount = vehicle?.customizationAmount ?? 0;
  const goOn = (values: CustomizationValues) => {
    flow.add(new SaveCustomization(enteredCustomization(values)));
    steps.open('/updateVehicleLoanLease', flow);
  };
  return (
    <EditPage
      step="/updateVehicleCustomizations"
      progress={20}
      secondaryButton={{ text: 'Back', onPressed: () => goBackTo('/updateVehicleLocationAndDate') }}
      onContinue={goOn}
    >
      <CustomizationQuestion initialValue={amount > 3000 ? 'yes' : 'no'}>
        <Label labelText="What is the total amount of the customizations?">
          <CustomizationAmountField initialValue={String(amount)} />
        </Label>
        <Label labelText="Please describe customizations. (limit 5-500 characters)">
          <CustomizationDetailsField initialValue={vehicle?.customizationDetails} minLines={5} />
        </Label>
      </CustomizationQuestion>
    </EditPage>
  );
}
