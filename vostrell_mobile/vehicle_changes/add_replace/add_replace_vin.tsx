/*
 * Asks for the VIN and the day, and opens the change before the flow moves on. A vehicle found by
 * the look-up takes precedence; the fields for year, make and model appear only when none was
 * found and the description by hand has been called for. The look-up has its own bloc, apart from
 * the flow, so nothing reaches the flow until "Continue".
 */
import { useState } from 'react';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { DateFormatter } from '../../../base/date_formatter';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { digitsOnly } from '../../../vostrell_ui/formatters';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { VLDatePicker } from '../../../vostrell_ui/pickers/date_picker';
import { useSend } from '../../common/use_send';
import { Validators } from '../../common/validators';
import { FoundVehicle } from '../../common/vin/found_vehicle';
import { VinBloc } from '../../common/vin/vin_bloc';
import { type VinFailure, VinField, findsVehicle } from '../../common/vin/vin_field';
import { ChangePage } from '../../policy_changes/change_page';
import { generalMessage } from '../../settings';
import { Introduction } from '../introduction';
import { AddReplaceVehicleBloc, OpenChangeForVehicle } from './add_replace_vehicle_bloc';
import { effectiveDates } from './effective_dates';
import { steps, verbOf } from './steps';

interface Values {
  vin: string;
  effectiveDate: string;
  /**
   * These three stay undefined as long as their fields have not been shown, which goOn uses to
   * tell whether a description was asked for.
   */
  year?: string;
  make?: string;
  model?: string;
}

const noVehicle =
  'There was a problem retrieving vehicle information. Please verify the VIN is correct. Try scanning again or enter the VIN manually.';
/**
 * The Record type makes the compiler demand a text for every kind of failure, so a new kind cannot
 * be left without one.
 */
const messages: Record<VinFailure, string> = {
  cameraDenied: 'No camera Access, Please enable camera access in your device settings.',
  scanFailed: noVehicle,
  notFound: noVehicle,
  outage: generalMessage,
};

/** Which vehicle joins the policy, and when. "Continue" opens the change. */
export function AddReplaceVin() {
  const flow = useBloc(AddReplaceVehicleBloc);
  const lookUp = useBloc(VinBloc);
  const send = useSend(flow);
  const form = useVLForm<Values>();
  const change = useBlocState(flow, ({ change }) => change);
  const found = useBlocState(lookUp, ({ vehicle }) => vehicle);
  // Does not by itself show the fields: a found vehicle hides them even while this is true.
  const [isByHand, setIsByHand] = useState(false);

  // Opens the fields at once, behind the alert, so the customer can go on without any look-up,
  // whatever the failure was.
  const onFailure = (failure: VinFailure) => {
    setIsByHand(true);
    void showAlert({ message: messages[failure], confirmText: 'Continue' });
  };

  const goOn = async (values: Values) => {
    // Pressing "Continue" during a look-up waits for its result, and goes no further if no vehicle
    // comes of it.
    if (lookUp.state.lookUp === 'running' && !(await findsVehicle(lookUp))) return;
    // Typed values count only without a found vehicle: 'f10ye123456' is then sent as
    // 'F10YE123456'.
    const { vin, year, make, model } = lookUp.state.vehicle ?? { ...values, vin: values.vin.toUpperCase() };
    // A VIN that was never looked up, being too short for instance, arrives here without a year.
    // The first press shows the fields; once they are there, they are required, and the next press
    // gets past this line.
    if (year === undefined) return setIsByHand(true);

    const effectiveDate = DateFormatter.toYYYYMMDD(values.effectiveDate);
    // The next page opens only after this has resolved, because later steps build on the change
    // and vehicle that the event stores in the flow.
    await send(new OpenChangeForVehicle({ vin, year, make, model }, effectiveDate));
    steps.open('AddReplaceVehicleAddlInt', flow);
  };

  return (
    <ChangePage
      pageTitle="Policy changes"
      heading={`${verbOf(flow.start)} a vehicle`}
      change={change}
      pageName={steps.screenOf('/addReplaceVin', flow.start)}
      form={form}
      onContinue={goOn}
    >
      <Introduction text="Making a policy change generally results in a premium increase. Your billing account will reflect the added vehicle and any premium changes." />
      <Label labelText="Vehicle Identification Number (VIN)" margin={30}>
        <VinField {...form.field('vin')} isRequired onFound={() => setIsByHand(false)} onFailure={onFailure} />
      </Label>
      <Label labelText="Effective date" margin={30}>
        <VLDatePicker {...form.field('effectiveDate')} isRequired {...effectiveDates(flow.start.details)} />
      </Label>
      {found && <FoundVehicle vehicle={found} />}
      {!found && isByHand && (
        <>
          <Label labelText="Year" margin={30}>
            <VLTextInput
              {...form.field('year')}
              isRequired
              validator={Validators.vehicleYear}
              keyboardType="number-pad"
              inputFormatters={[digitsOnly]}
              maxLength={4}
            />
          </Label>
          <Label labelText="Make" margin={30}>
            <VLTextInput {...form.field('make')} isRequired />
          </Label>
          <Label labelText="Model" margin={30}>
            <VLTextInput {...form.field('model')} isRequired />
          </Label>
        </>
      )}
    </ChangePage>
  );
}
