/*
 * Gives the payment method pages their way to save and their switch for the default. The hook
 * sends an event to the PaymentMethodBloc it finds in the tree, and either tells the failure or
 * confirms the success and closes the page. The switch keeps its value in the enclosing form under
 * `preferred`, so it causes no request of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { VLSwitch } from '../../../vostrell_ui/choices/switch';
import { showSuccess } from '../../../vostrell_ui/dialogs/confirmation_modal';
import { useVLFormField } from '../../../vostrell_ui/forms/field';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import type { ResetDrag } from '../../../vostrell_ui/frame/drag_bar';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useSend } from '../../common/use_send';
import { PaymentMethodBloc, type SaveEvent } from './payment_method_bloc';

/** Sends a new or changed method. Once it is saved the page closes and hands it back. */
export function useSaveMethod(tell: (message: string) => Promise<unknown>) {
  const send = useSend(useBloc(PaymentMethodBloc));
  return async (event: SaveEvent, resetDrag: ResetDrag) => {
    // The drag is reset after the promise of `tell` has resolved, so the message is dealt with
    // before the bar is ready again.
    const { saved } = await send(event, { showFailure: ({ message }) => tell(message).then(resetDrag) });
    // The page is popped when `showSuccess` resolves to a truthy value; with a falsy one it stays
    // open and `saved` goes nowhere.
    if (await showSuccess()) navigator.pop(saved);
  };
}

export interface DefaultEntry {
  preferred: boolean;
}

const caption = 'Set as default payment method';

/** A field of its form: the choice counts only when the form is sent. */
export function SetAsDefaultPaymentMethod({ preferred = false }: { preferred?: boolean }) {
  const form = useEnclosingForm<DefaultEntry>();
  // `initialValue` stands after the spread, so it wins over one that the form's field might bring
  // along. A value that is not yet set shows as off, because the switch compares with `true`.
  const { view, value, didChange } = useVLFormField({ ...form.field('preferred'), initialValue: preferred });
  return (
    <View ref={view} style={styles.row}>
      <Copy text={caption} fontSize={18} fontWeight="600" color={VLColors.green} style={styles.caption} />
      <VLSwitch semanticLabel={caption} isOn={value === true} color={VLColors.green} onChanged={didChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  caption: { flex: 1 },
});
