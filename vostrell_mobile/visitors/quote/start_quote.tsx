import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { navigator } from '../../../base/navigator';
import { links } from '../../../platform/phone/links';
import { VLPrimaryButton, VLTertiaryButton } from '../../../vostrell_ui/buttons/buttons';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { VLRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import { zipCodeTextFormatter } from '../../../vostrell_ui/formatters';
import { VLForm, useFieldValue, useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { BottomActionBar } from '../../../vostrell_ui/frame/bottom_action_bar';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import type { IconName } from '../../../vostrell_ui/icons';
import { Copy, PageHeader } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { phoneLink } from '../../common/call_number';
import { launchURL } from '../../common/links';
import { settings } from '../../settings';

const insuranceTypes = {
  auto: ['Auto', 'car'],
  homeowner: ['Homeowners', 'home'],
  renters: ['Renters', 'renters'],
  motorcycle: ['Motorcycle', 'motorcycle'],
  boat: ['Boat', 'boat'],
  life: ['Life', 'life'],
  umbrella: ['Umbrella', 'umbrella'],
} as const satisfies Record<string, readonly [label: string, icon: IconName]>;
type InsuranceType = keyof typeof insuranceTypes;

const options = Object.entries(insuranceTypes).map(([value, [label, icon]]) => ({
  value: value as InsuranceType,
  label,
  icon,
  color: VLColors.blue,
}));

/** Hands a visitor over to the online quote, or to a person where a kind of insurance is quoted by phone. */
export function StartQuote() {
  const form = useVLForm<{ type?: InsuranceType; zip?: string }>();
  const type = useFieldValue('type', form);
  const zip = useFieldValue('zip', form) ?? '';
  const canContinue = type === 'life' || (type !== undefined && zip.length === 5);
  useEffect(() => {
    if (canContinue) Keyboard.dismiss();
  }, [canContinue]);
  return (
    <ActionView
      pageTitle="Get a quote"
      statusBarBrightness="dark"
      color={VLColors.blue}
      leading={<TextButton text="Cancel" color={VLColors.white} onPressed={() => navigator.pop()} />}
      bottomBar={
        type !== 'umbrella' && (
          <BottomActionBar>
            <VLPrimaryButton
              text="Continue Online"
              isDisabled={!canContinue}
              onPressed={() => leaveFor(`${settings.web.onlineQuote}?Zip=${zip}&type=${type}`)}
            />
          </BottomActionBar>
        )
      }
    >
      <DefaultPageScroll insets={styles.page}>
        <VLForm form={form}>
          <PageHeader text="What kind of insurance do you need?" />
          <VLRadioGroup {...form.field('type')} semanticLabel="Kind of insurance" gridColumns={3} options={options} />
          <View style={styles.details}>
            {type === 'life' ? (
              <CallForQuote
                title="Find out what kind of life insurance could be right for you."
                text="To get a quote, call us at:"
                phone={settings.phone.lifeQuote}
              />
            ) : type === 'umbrella' ? (
              <CallForQuote
                title="Get protection above and beyond a basic policy."
                text="For a quote, call us at:"
                phone={settings.phone.customerService}
              />
            ) : (
              <Label labelText="Please enter your ZIP Code.">
                <VLTextInput
                  {...form.field('zip')}
                  isRequired
                  keyboardType="number-pad"
                  autoComplete="postal-code"
                  inputFormatters={zipCodeTextFormatter}
                />
              </Label>
            )}
          </View>
        </VLForm>
      </DefaultPageScroll>
    </ActionView>
  );
}

const CallForQuote = ({ title, text, phone }: { title: string; text: string; phone: string }) => (
  <Label labelText={title}>
    <View style={styles.call}>
      <Copy text={text} />
      <VLTertiaryButton text={phone} onPressed={() => leaveFor(phoneLink(phone))} />
    </View>
  </Label>
);

/** The visitor comes back to the home; the page stays when the device cannot open the link. */
async function leaveFor(link: string) {
  if (await links.canOpen(link)) navigator.pop();
  await launchURL(link);
}

const styles = StyleSheet.create({
  page: { padding: 20 },
  details: { marginTop: 40 },
  call: { alignItems: 'center', gap: 15 },
});
