/*
 * Collects the vehicle to be priced in one of two views, a VIN field or pickers for year, make and
 * model; the parent holds which one is open. A VIN that is found is written to the form and resets
 * the pickers. A failure is reported and explained, and may switch to the pickers. The VIN sits in
 * the enclosing form and the picked values in a bloc, so neither depends on the view that is
 * currently mounted.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { FoundVehicle } from '../../common/vin/found_vehicle';
import { VinBloc } from '../../common/vin/vin_bloc';
import { type VinFailure, VinField } from '../../common/vin/vin_field';
import { sessionId } from '../../globals';
import type { Vehicle } from '../../services/vehicles/vehicle';
import { generalMessage } from '../../settings';
import { reportQuote } from '../report_quote';
import { LoadVehicleYears, VehicleChoiceBloc } from './vehicle_choice_bloc';
import { VehiclePickers } from './vehicle_pickers';

export interface VinEntry {
  vin: string;
}
export type EntryView = 'byVin' | 'byYearMakeModel';

const noMatch = 'Could not find a match for that VIN. Please enter year, make, and model.';
/**
 * Typed as a full record, so a new kind of failure does not compile until it has a message.
 */
const messages: Record<VinFailure, string> = {
  cameraDenied: 'No camera access, please enable camera access in your device settings.',
  scanFailed: noMatch,
  notFound: noMatch,
  outage: generalMessage,
};

/** The vehicle to be priced: by its VIN, or by year, make and model. */
export function NewVehicleDetails({ view, onToggle }: { view: EntryView; onToggle(view: EntryView): void }) {
  const form = useEnclosingForm<VinEntry>();
  const choices = useBloc(VehicleChoiceBloc);
  const found = useBlocState(useBloc(VinBloc), ({ vehicle }) => vehicle);
  // A ref, because the flag is never rendered. It outlasts a switch of view, since this component
  // stays mounted.
  const isMissReported = useRef(false);

  // Called for a failed look-up or scan and when the VIN field is emptied. Repeated misses count
  // once until a vehicle is found, which arms the report again.
  function reportMiss() {
    if (!isMissReported.current) reportQuote('quickQuoteVINScanFailed', { sessionId });
    isMissReported.current = true;
  }

  // A found VIN takes the place of whatever was picked by hand: the picker bloc is logged out
  // first and only then asked for its years.
  function onFound({ vin }: Vehicle) {
    isMissReported.current = false;
    form.write('vin', vin); // as the catalogue spells it, and without another look-up
    choices.logout();
    choices.add(new LoadVehicleYears());
  }

  function onFailure(failure: VinFailure) {
    reportMiss();
    // Only a failed scan empties the field. After an outage the VIN stays, so that it can be
    // looked up again without typing.
    if (failure === 'scanFailed') form.setFieldValue('vin', '');
    // These two failures mean the VIN leads nowhere, so the pickers open. A denied camera or an
    // outage keeps the VIN view, where typing or another try can still help.
    if (failure === 'scanFailed' || failure === 'notFound') onToggle('byYearMakeModel');
    void showAlert({ message: messages[failure], confirmText: 'Continue' });
  }

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Icon name="car" size={28} color={VLColors.blue} />
        <Copy text="New vehicle details" role="heading" color={VLColors.black} fontSize={22} />
      </View>
      {view === 'byVin' ? (
        <>
          <Label labelText="Enter the Vehicle Identification Number" isOptional={false} margin={0}>
            <VinField
              {...form.field('vin')}
              onChanged={text => text || reportMiss()}
              onFound={onFound}
              onFailure={onFailure}
            />
          </Label>
          <VLOutlineButton text="No VIN?" onPressed={() => onToggle('byYearMakeModel')} />
          {found && <FoundVehicle vehicle={found} />}
        </>
      ) : (
        <>
          <VLOutlineButton text="Have VIN?" onPressed={() => onToggle('byVin')} />
          <View>
            <Copy text="Enter the year, make, and model" color={VLColors.blue} fontSize={20} fontWeight="600" />
            <VehiclePickers />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 20, gap: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
