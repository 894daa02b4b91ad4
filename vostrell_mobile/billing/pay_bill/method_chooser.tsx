import { StyleSheet, View } from 'react-native';
import { ask } from '../../../base/overlay';
import { readFirst } from '../../../platform/accessibility/screen_reader';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { dialogBox } from '../../../vostrell_ui/dialogs/adaptive_modal';
import { DialogScroll } from '../../../vostrell_ui/dialogs/dialog_scroll';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { logAnalyticsEvent } from '../../common/reports';
import type { BillingAccount } from '../../services/billing/billing_account';
import type { PaymentMethod } from '../../services/billing/payment_method';
import { MethodButton, rowOf } from '../method_row';

export const wallet = 'Apple Pay';
export type PaidWith = PaymentMethod | typeof wallet;

type Answer = PaidWith | 'add' | 'edit';

interface Offer {
  account: BillingAccount;
  methods: readonly PaymentMethod[];
  hasWallet: boolean;
}

/** What the id of a method has to hold for the billing system of an account to know it, by type of account. */
const systemMarks: Record<string, string> = { SAP: 'SAP', PERSONAL: 'QELT' };

export const isLinked = ({ id = '' }: PaymentMethod, { type = '' }: BillingAccount) =>
  id.toUpperCase().includes(systemMarks[type] ?? '');

/** Asks what to pay with; the customer may want to add or edit a method first. */
export const chooseMethod = (offer: Offer) => ask<Answer>(answer => <MethodChooser {...offer} answer={answer} />);

function MethodChooser({ account, methods, hasWallet, answer }: Offer & { answer(answer?: Answer): void }) {
  async function choose(method: PaymentMethod) {
    logAnalyticsEvent('Selected payment method');
    if (isLinked(method, account)) return answer(method);
    const wantsToAdd = await showAlert({
      title: 'There is an issue with your payment method',
      message: 'Your payment method has not yet been linked to this account. Would you like to add it now?',
      cancelText: 'No',
      confirmText: 'Yes',
    });
    if (wantsToAdd) answer('add');
  }

  function add() {
    logAnalyticsEvent('Selects add payment method on pay bill');
    answer('add');
  }

  return (
    <View role="dialog" aria-modal aria-label="Payment Method" style={[dialogBox, styles.dialog]}>
      <View style={styles.bar}>
        <TextButton text="Edit" color={VLColors.green} onPressed={() => answer('edit')} />
        <Copy {...readFirst} text="Payment Method" fontSize={18} fontWeight="600" role="heading" style={styles.title} />
        <IconButton icon="close" semanticLabel="Close" color={VLColors.green} onPressed={() => answer()} />
      </View>
      <DialogScroll contentContainerStyle={styles.list}>
        {methods.map((method, index) => (
          <MethodButton key={index} {...rowOf(method)} onPressed={() => choose(method)} />
        ))}
        {hasWallet && <MethodButton icon="wallet" title={wallet} onPressed={() => answer(wallet)} />}
        <MethodButton icon="add" title="Add payment method" onPressed={add} />
      </DialogScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  dialog: { maxHeight: '60%' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 8,
    borderBottomWidth: 1,
    borderColor: VLColors.neutralCool2,
  },
  title: { flex: 1, textAlign: 'center' },
  list: { paddingHorizontal: 20, paddingBottom: 12 },
});
