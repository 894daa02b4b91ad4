/*
 * Shows a checkbox for each marketing preference that PreferencesBloc holds and saves them
 * together as one list. Boxes and preferences are matched by position alone, so the list that is
 * drawn and the list that save walks through must have the same order. The bloc keeps the sent
 * list as its new marketing record without reading it back, which is why unchanged entries have to
 * be in it too.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { VLCheckbox } from '../../../vostrell_ui/choices/checkbox';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Copy, Heading } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { SettingsFormPage } from '../settings_form_page';
import { PreferencesBloc, SaveMarketingPreferences } from './preferences_bloc';
import { useSavePreferences } from './use_save_preferences';

/** By the place in the list. */
type Ticks = Record<`pref_${number}`, boolean>;

/** Which marketing e-mails the customer wants. */
export function StayInformed() {
  const form = useVLForm<Ticks>();
  const { savePreferences, mayLeave } = useSavePreferences();
  const marketing = useBlocState(useBloc(PreferencesBloc), ({ data }) => data?.marketing ?? []);

  async function save(ticks: Ticks) {
    const chosen = marketing.map((held, index) => {
      const elected = ticks[`pref_${index}`];
      // A preference without an elected value counts as unticked: left unticked it goes back as
      // the same object, its value still missing, and ticked it becomes a copy with elected true.
      return elected === (held.elected ?? false) ? held : held.copyWith({ elected });
    });
    await savePreferences(new SaveMarketingPreferences(chosen));
    // Reached only once the save has resolved, so the page does not close while the choices are
    // still on their way.
    navigator.pop();
  }

  return (
    <SettingsFormPage pageTitle="Stay Informed" form={form} onSave={save} onBack={mayLeave}>
      <Heading text="Marketing preferences" />
      <View style={styles.list}>
        <Copy text="We would like to share product information, discounts, events and more with you. Which emails would you like to receive?" />
        {marketing.map(({ name = '', description, elected }, index) => (
          <View key={index}>
            <VLCheckbox {...form.field(`pref_${index}`)} text={name} initialValue={elected} />
            {!!description && (
              <Copy text={description} fontSize={13} color={VLColors.neutralCool10} style={styles.description} />
            )}
          </View>
        ))}
        <Copy text="Emails are periodic, and you can unsubscribe at any time." />
      </View>
    </SettingsFormPage>
  );
}

const styles = StyleSheet.create({
  list: { gap: 20 },
  description: { marginLeft: 39 },
});
