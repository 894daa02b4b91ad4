import { StyleSheet, View } from 'react-native';
import { useTextScale } from '../../platform/screen/fonts';
import { phoneExtensionTextFormatter, phoneTextFormatter } from '../formatters';
import type { VLFormFieldProps } from '../forms/field';
import { useFieldValue } from '../forms/form';
import { VLTextInput } from '../forms/text_input';
import { DropdownPicker } from '../pickers/app_picker';

interface VLRadioPhoneInputProps extends VLFormFieldProps<string> {
  /** Whether the clear buttons empty the fields instead of bringing the initial values back. */
  clearInput?: boolean;
  phoneTypeName: string;
  phoneTypeInitialValue?: string;
  onPhoneTypeChanged?(type: string): void;
  extensionName: string;
  extensionInitialValue?: string;
  onExtensionChanged?(extension: string | undefined): void;
  /** Shown for work numbers unless said otherwise. */
  showExtension?: boolean;
}

const phoneTypes = [{ value: 'Home' }, { value: 'Mobile' }, { value: 'Work' }];

/** A phone number, its type and, for work numbers, the extension; each is a field of the form. */
export function VLRadioPhoneInput({
  phoneTypeName,
  phoneTypeInitialValue,
  onPhoneTypeChanged,
  extensionName,
  extensionInitialValue,
  onExtensionChanged,
  showExtension,
  ...number
}: VLRadioPhoneInputProps) {
  const phoneType = useFieldValue(phoneTypeName);
  const textScale = useTextScale();
  return (
    <View style={styles.fields}>
      <View style={styles.row}>
        <View style={{ flexGrow: 5, flexBasis: 170 * textScale }}>
          <VLTextInput {...number} keyboardType="phone-pad" autoComplete="tel" inputFormatters={phoneTextFormatter} />
        </View>
        <View style={{ flexGrow: 3, flexBasis: 100 * textScale }}>
          <DropdownPicker
            name={phoneTypeName}
            semanticLabel="Phone type"
            isRequired={number.isRequired}
            initialValue={phoneTypeInitialValue}
            hintText="Type"
            title="Phone type"
            options={phoneTypes}
            onChanged={onPhoneTypeChanged}
          />
        </View>
      </View>
      {(showExtension ?? phoneType === 'Work') && (
        <VLTextInput
          name={extensionName}
          semanticLabel="Extension"
          hintText="Ext"
          initialValue={extensionInitialValue}
          onChanged={onExtensionChanged}
          clearInput={number.clearInput}
          keyboardType="number-pad"
          inputFormatters={phoneExtensionTextFormatter}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
});
