/*
 * Renders the inputs of an address into the enclosing form and reads them back out as one object.
 * Each field is named by a prefix, a hyphen and a part; the inputs, the location button and
 * enteredAddress build their names alike, and so meet in the same form values. The button writes
 * to the form directly, without going through the inputs' props.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { stateCodes } from '../../../base/us_states';
import { GeolocationProvider } from '../../../platform/phone/places';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { LoadingSpinner } from '../../../vostrell_ui/dialogs/spinner';
import { zipCodeTextFormatter } from '../../../vostrell_ui/formatters';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { AlertText } from '../../../vostrell_ui/notices/spoken';
import { AppPicker } from '../../../vostrell_ui/pickers/app_picker';
import { useTheme } from '../../../vostrell_ui/theme/theme';
import type { UIDisplayAddress } from '../../services/accounts/ui_display_address';
import { stateCode, streetAddress } from '../places/placemark';
import { Validators } from '../validators';

const states = stateCodes.map(value => ({ value }));

/**
 * With the prefix "home", the part "zip" makes the field "home-zip". Renaming a part here means
 * renaming it in the inputs, in enteredAddress and in the location button.
 */
type Part = 'line-1' | 'line-2' | 'city' | 'state-name' | 'zip';
/** What a form holds of an address. A prefix begins the names of the fields, so that a page may ask for two. */
export type AddressEntries<Prefix extends string = string> = { [Name in `${Prefix}-${Part}`]?: string };

interface PhysicalAddressFormProps {
  /** Of the first line. */
  labelText: string;
  /**
   * Two addresses within one form need different prefixes; with the same one they would share
   * their field names and so their values.
   */
  namePrefix: string;
  initialAddress?: UIDisplayAddress;
  showCurrentLocation?: boolean;
}

/** The fields of a postal address. */
export function PhysicalAddressForm({
  labelText,
  namePrefix,
  initialAddress,
  showCurrentLocation,
}: PhysicalAddressFormProps) {
  // The prefix is known only at run time here, so the entries are typed for any prefix.
  const form = useEnclosingForm<AddressEntries>();
  return (
    <View>
      <Label labelText={labelText}>
        <VLTextInput
          {...form.field(`${namePrefix}-line-1`)}
          initialValue={initialAddress?.addressLine1}
          isRequired
          clearInput
        />
      </Label>
      <Label labelText="Address (continued)" isOptional={false}>
        <VLTextInput
          {...form.field(`${namePrefix}-line-2`)}
          initialValue={initialAddress?.addressLine2 ?? ''}
          clearInput
        />
      </Label>
      <Label labelText="City">
        <VLTextInput {...form.field(`${namePrefix}-city`)} initialValue={initialAddress?.city} isRequired clearInput />
      </Label>
      <View style={styles.row}>
        <View style={styles.half}>
          <Label labelText="State">
            <AppPicker
              {...form.field(`${namePrefix}-state-name`)}
              initialValue={initialAddress?.state}
              options={states}
            />
          </Label>
        </View>
        <View style={styles.half}>
          <Label labelText="Zip">
            <VLTextInput
              {...form.field(`${namePrefix}-zip`)}
              initialValue={initialAddress?.postalCode}
              isRequired
              clearInput
              validator={Validators.zip}
              keyboardType="number-pad"
              inputFormatters={zipCodeTextFormatter}
              maxLength={5}
            />
          </Label>
        </View>
      </View>
      {showCurrentLocation && <UseCurrentLocation namePrefix={namePrefix} />}
    </View>
  );
}

/** The address that a form holds under this prefix. */
export function enteredAddress<Prefix extends string>(values: AddressEntries<NoInfer<Prefix>>, namePrefix: Prefix) {
  // "as const" keeps the exact pattern of the name as its type; as a plain string the key would
  // not fit AddressEntries. For "home", part('state-name') reads "home-state-name", which is
  // handed out as state.
  const part = (name: Part) => values[`${namePrefix}-${name}` as const];
  return {
    addressLine1: part('line-1'),
    addressLine2: part('line-2'),
    city: part('city'),
    state: part('state-name'),
    postalCode: part('zip'),
  };
}

/**
 * Fills four of the five fields from the phone's position. The second line is left alone, so an
 * apartment typed there stays.
 */
function UseCurrentLocation({ namePrefix }: { namePrefix: string }) {
  const { primary } = useTheme();
  const form = useEnclosingForm<AddressEntries>();
  // Undefined stands both for not yet tried and for done, and then neither the spinner nor the
  // message shows.
  const [progress, setProgress] = useState<'busy' | 'failed'>();
  const fill = async () => {
    // Also takes away the message of an earlier failure, and disables the button so that a second
    // lookup cannot start meanwhile.
    setProgress('busy');
    try {
      const place = await GeolocationProvider.getCurrentLocation();
      // Writing begins once the place is known, so a lookup that fails leaves the entries as they
      // were. One that succeeds replaces what was typed in these four.
      form.setFieldValue(`${namePrefix}-line-1`, streetAddress(place));
      form.setFieldValue(`${namePrefix}-city`, place.locality);
      form.setFieldValue(`${namePrefix}-state-name`, stateCode(place));
      form.setFieldValue(`${namePrefix}-zip`, place.postalCode);
      setProgress(undefined);
    } catch {
      // Any state but 'busy' enables the button again, so the customer can retry.
      setProgress('failed');
    }
  };
  return (
    <View style={styles.location}>
      <VLOutlineButton text="Use my current location" isDisabled={progress === 'busy'} onPressed={fill} />
      {progress === 'busy' && <LoadingSpinner size="small" color={primary} />}
      {progress === 'failed' && (
        <AlertText text="We couldn't find your location. Try again, or enter the address." fontSize={14} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15 },
  half: { flex: 1 },
  location: { marginHorizontal: 30, marginBottom: 30, gap: 10 },
});
