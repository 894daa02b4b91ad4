/*
 * Lets the customer pick one of the addresses that the service suggests and turns it into entries
 * for the employment form. It gives undefined both when there is nothing to offer and when the
 * customer cancels, so the caller treats the two alike.
 */
import { StyleSheet } from 'react-native';
import { ask } from '../../../base/overlay';
import { StatesOfTheUS } from '../../../base/us_states';
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import { AdaptiveModal } from '../../../vostrell_ui/dialogs/adaptive_modal';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { AddressCandidate } from '../driver_models';

/**
 * The keys are also the names of the form's fields, so a chosen address can be filled in as it is.
 */
export type AddressEntries = Partial<Record<'addressLine1' | 'addressLine2' | 'city' | 'state' | 'postalCode', string>>;

/** Offers the best three of the service's addresses, or says that it found none. */
export async function chooseAddress(candidates: readonly AddressCandidate[]): Promise<AddressEntries | undefined> {
  if (candidates.length === 0) {
    const message = 'We’re sorry we’re unable to find the address. Please enter a new address and try again.';
    // `void` turns the call into undefined, and the caller goes on without waiting for the alert.
    return void showAlert({ message, dismissible: false });
  }
  return ask<AddressEntries>(answer => (
    <AdaptiveModal
      title="Please select one of the recommended options"
      actions={[{ text: 'Cancel', color: VLColors.red, onPressed: () => answer() }]}
    >
      {candidates.slice(0, 3).map((candidate, index) => (
        <FadingButton key={index} onPressed={() => answer(entriesOf(candidate))} style={styles.row}>
          <Copy text={candidate.address ?? ''} />
        </FadingButton>
      ))}
    </AdaptiveModal>
  ));
}

function entriesOf({ address = '', attributes }: AddressCandidate): AddressEntries {
  const parts = address.split(',');
  return {
    addressLine1: attributes.streetAddress,
    // Only the whole text has the unit: street, unit, city, state, ZIP code.
    addressLine2: parts.length === 5 ? parts[1] : '',
    city: attributes.city,
    state: StatesOfTheUS.getCode(attributes.state?.toUpperCase() ?? ''),
    postalCode: attributes.zipCode,
  };
}

const styles = StyleSheet.create({
  row: { paddingVertical: 14, borderTopWidth: StyleSheet.hairlineWidth, borderColor: VLColors.neutralCool3 },
});
