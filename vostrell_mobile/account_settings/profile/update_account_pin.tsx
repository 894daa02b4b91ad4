/*
 * Lets the customer set, replace or remove the six-digit PIN of the account. Saving and removing
 * share one path: both send a ChangeAccountPin through useProfileChange, removal with an empty
 * string. After a success the account is reloaded and the page closes. When the outcome is
 * unknown, isInDoubt is passed on to the form page and the hook itself reloads what the app shows.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { pinFormatter } from '../../../vostrell_ui/formatters';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLObscureInput } from '../../../vostrell_ui/forms/obscure_input';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useSecretField } from '../../common/fields/secret_fields';
import { reloadAccount } from '../account_settings_bloc';
import { ChangeAccountPin } from '../profile_info_bloc';
import { SettingsFormPage } from '../settings_form_page';
import { useProfileChange } from './use_profile_change';

/**
 * Serves as the page's heading and as the page name that goes with the analytics event.
 */
const title = 'Change account PIN';

/** The asterisks that the service gives for a PIN on file are none. */
const validPin = (pin: string) => (/^\d{6}$/.test(pin) ? null : 'The PIN must be 6 numeric characters ');

/**
 * Without a value on file the field starts empty and the delete button is not drawn.
 */
export function UpdateAccountPin({ onFile }: { onFile?: string }) {
  const form = useVLForm<{ pin: string }>();
  const secret = useSecretField();
  const { change, isInDoubt } = useProfileChange(title);

  // The PIN stays a string from field to event, so that leading zeros survive: 012345 is valid and
  // is sent as six characters.
  const save = (pin: string) =>
    change(new ChangeAccountPin(pin), {
      // Chosen by what came back and not by which button was pressed: a result without a PIN is
      // reported as a removal.
      reportAs: saved => (saved.pin === undefined ? 'Remove_PIN_success' : 'Save_PIN_success'),
      onSaved: reloadAccount,
    });

  async function remove() {
    const message = 'Are you sure you want to remove your Account PIN?';
    // Calls save directly and so passes by the form's validator, which would turn down the empty
    // string that stands for removal. Cancelling the dialog sends nothing.
    if (await showAlert({ message, cancelText: 'Cancel', confirmText: 'Remove' })) await save('');
  }

  return (
    <SettingsFormPage
      pageTitle={title}
      form={form}
      isInDoubt={isInDoubt}
      saveText="Save PIN"
      onSave={({ pin }) => save(pin)}
    >
      <Label labelText="Six-digit account PIN" margin={30}>
        <View style={styles.row}>
          <View style={styles.field}>
            <VLObscureInput
              {...form.field('pin')}
              {...secret}
              initialValue={onFile}
              isRequired
              obscured
              inputFormatters={pinFormatter}
              keyboardType="number-pad"
              validator={validPin}
            />
          </View>
          {!!onFile && (
            <IconButton
              icon="delete"
              semanticLabel="Delete account PIN"
              size={30}
              color={VLColors.red}
              onPressed={remove}
            />
          )}
        </View>
      </Label>
      <Copy text="Account PIN is an optional security measure used to verify sensitive information on things like Amazon Alexa." />
      <Copy text="* Not applicable to Life, Annuities, and Retirement Plans." fontSize={14} style={styles.footnote} />
    </SettingsFormPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  field: { flex: 1 },
  footnote: { marginTop: 20 },
});
