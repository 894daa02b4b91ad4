import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLCheckbox } from '../../../vostrell_ui/choices/checkbox';
import { VLRadioPhoneInput } from '../../../vostrell_ui/choices/phone_input';
import {
  currencyInputTextFormatter,
  expirationDateTextFormatter,
  pinFormatter,
  zipCodeTextFormatter,
} from '../../../vostrell_ui/formatters';
import { VLCreditCardScanner } from '../../../vostrell_ui/forms/card_scanner_input';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLObscureInput } from '../../../vostrell_ui/forms/obscure_input';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { ThemeProvider, vostrellDarkTheme } from '../../../vostrell_ui/theme/theme';
import { PasswordRulesInput, UsernameRulesInput } from '../../common/fields/credential_fields';

export function TextFields() {
  const form = useEnclosingForm();
  useEffect(() => void form.validate(), [form]);
  return (
    <View>
      <Label labelText="First name">
        <VLTextInput name="firstName" isRequired initialValue="Ann" clearInput />
      </Label>
      <Label labelText="Nickname" helperText="What we should call you.">
        <VLTextInput name="nickname" hintText="Annie" />
      </Label>
      <Label labelText="Last name">
        <VLTextInput name="lastName" isRequired />
      </Label>
      <Label labelText="Policy number" isOptional={false}>
        <VLTextInput initialValue="AU 555 0123" enabled={false} />
      </Label>
      <Label labelText="Comments">
        <VLTextInput
          name="comments"
          minLines={3}
          maxLength={250}
          showCharCount
          characterCountText="Characters remaining"
        />
      </Label>
      <Label labelText="Password">
        <VLObscureInput name="password" isRequired initialValue="secret" obscured />
      </Label>
      <Label labelText="New password">
        <PasswordRulesInput name="newPassword" initialValue="abc" />
      </Label>
      <Label labelText="Username">
        <UsernameRulesInput name="username" initialValue="annsample" availability="available" />
      </Label>
      <Label labelText="Card number">
        <VLCreditCardScanner name="card_number" />
      </Label>
      <Label labelText="Expiration date">
        <VLTextInput
          name="expiry"
          hintText="MM/YY"
          keyboardType="number-pad"
          inputFormatters={expirationDateTextFormatter}
        />
      </Label>
      <Label labelText="Phone number">
        <VLRadioPhoneInput name="phone" phoneTypeName="phoneType" phoneTypeInitialValue="Work" extensionName="ext" />
      </Label>
      <Label labelText="Estimate">
        <VLTextInput
          name="amount"
          hintText="$0.00"
          keyboardType="decimal-pad"
          inputFormatters={currencyInputTextFormatter}
        />
      </Label>
      <Label labelText="ZIP code">
        <VLTextInput name="zip" keyboardType="number-pad" inputFormatters={zipCodeTextFormatter} />
      </Label>
      <Label labelText="Account PIN">
        <VLTextInput name="pin" keyboardType="number-pad" inputFormatters={pinFormatter} />
      </Label>
      <ThemeProvider theme={vostrellDarkTheme}>
        <View style={styles.dark}>
          <VLTextInput name="darkText" semanticLabel="Email" hintText="Email address" isRequired />
          <VLObscureInput name="darkPassword" semanticLabel="Dark password" initialValue="secret" obscured />
          <VLCheckbox name="darkTick" text="Remember username" initialValue />
        </View>
      </ThemeProvider>
    </View>
  );
}

const styles = StyleSheet.create({ dark: { padding: 20, gap: 20, backgroundColor: VLColors.blueDark } });
