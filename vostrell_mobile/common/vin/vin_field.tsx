import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener, useBlocState } from '../../../base/bloc_react';
import { usePageIsGone } from '../../../base/place_in_stack';
import { VLTertiaryButton } from '../../../vostrell_ui/buttons/buttons';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { showSpinner } from '../../../vostrell_ui/dialogs/spinner';
import { type VLFormFieldProps, useVLFormField } from '../../../vostrell_ui/forms/field';
import { TextBox } from '../../../vostrell_ui/forms/text_input';
import { LinearProgress } from '../../../vostrell_ui/notices/linear_progress';
import type { Vehicle } from '../../services/vehicles/vehicle';
import { type ScanFailure, scanVin } from './scan_vin';
import { VinTextChanged, VinBloc } from './vin_bloc';

export type VinFailure = ScanFailure | 'notFound' | 'outage';

const noScanner = 'Scanning is not available on this device. Please type the VIN.';

interface VinFieldProps extends VLFormFieldProps<string> {
  onFound?(vehicle: Vehicle): void;
  onFailure(failure: VinFailure): void;
}

/** A VIN, typed or scanned. The page's `VinBloc` looks up whatever comes to stand in it. */
export function VinField({ onChanged, onFound, onFailure, ...props }: VinFieldProps) {
  const bloc = useBloc(VinBloc);
  const pageIsGone = usePageIsGone();
  const lookUp = useBlocState(bloc, ({ lookUp }) => lookUp);
  const [isScanning, setIsScanning] = useState(false);
  const field = useVLFormField<string>({
    ...props,
    isTrimmed: true,
    onChanged(text) {
      bloc.add(new VinTextChanged(text?.trim() ?? ''));
      onChanged?.(text);
    },
  });
  useBlocListener(bloc, ({ lookUp, vehicle }) => {
    if (vehicle) onFound?.(vehicle);
    else if (lookUp === 'notFound' || lookUp === 'outage') onFailure(lookUp);
  });

  const scan = async () => {
    if (isScanning) return;
    setIsScanning(true);
    const result = await scanVin();
    setIsScanning(false);
    if (!result || pageIsGone()) return;
    if ('vin' in result) field.didChange(result.vin);
    else if (result.failure === 'notAvailable') void showAlert({ message: noScanner });
    else onFailure(result.failure);
  };

  return (
    <>
      <TextBox
        field={field}
        autocorrect={false}
        enableSuggestions={false}
        buttonIcon="camera"
        buttonIconSemanticLabel="Scan VIN"
        iconOnTap={scan}
      />
      <View style={styles.progress}>
        {(isScanning || lookUp === 'running') && <LinearProgress label="Finding the vehicle" />}
      </View>
      {lookUp === 'outage' && (
        <View style={styles.retry}>
          <VLTertiaryButton text="Try again" onPressed={() => field.didChange(field.value)} />
        </View>
      )}
    </>
  );
}

/** Waits behind the spinner for the look-up that runs. Where it finds nothing, the field tells the page. */
export async function findsVehicle(lookUp: VinBloc): Promise<boolean> {
  const closeSpinner = showSpinner();
  const { vehicle } = await lookUp.settled();
  return closeSpinner() && vehicle !== undefined;
}

const styles = StyleSheet.create({
  progress: { flexDirection: 'row', height: 4 },
  retry: { alignItems: 'flex-end', marginTop: 6 },
});
