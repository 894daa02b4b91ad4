/*
 * Shows the saved payment methods with a way to add, edit or remove each. The view and its rows
 * both work through `useLoadedMethods`, which supplies the load state, the reload and the opening
 * of pages. Adding and editing are handed to that hook, while a removal is sent from the row
 * itself, which then asks for a reload.
 */
import { StyleSheet } from 'react-native';
import { navigator } from '../../../base/navigator';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { showSuccess } from '../../../vostrell_ui/dialogs/confirmation_modal';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { LoadingSwitch } from '../../../vostrell_ui/notices/loading_switch';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { logAnalyticsEvent } from '../../common/reports';
import { useSend } from '../../common/use_send';
import type { PaymentMethod } from '../../services/billing/payment_method';
import { isOutcomeUnknown } from '../../services/client/exceptions';
import { goBackTo } from '../../services/session';
import { MethodButton, MethodRow, rowOf } from '../method_row';
import { billingPages } from '../pages';
import { useLoadedMethods } from './loaded_methods';
import { RemovePaymentMethod } from './payment_method_bloc';

const note = 'Making changes to your payment methods will not update your Automatic Payments (Sorvel).';

/** The saved cards and bank accounts, to add, edit or remove one. */
export function SavedPaymentMethodsView() {
  const { state, reload, add } = useLoadedMethods();
  function addMethod() {
    logAnalyticsEvent('Selects add payment method');
    void add();
  }
  // The add button is drawn by the same function as the rows, so it needs a loaded list too. Rows
  // are keyed by position, which means that a row kept in place can receive another method after a
  // reload; it should hold no state about its method.
  return (
    <ActionView
      pageTitle="Add, edit or remove"
      color={VLColors.green}
      statusBarBrightness="light"
      leading={<TextButton text="Back" onPressed={() => goBackTo()} />}
      trailing={<TextButton text="Done" onPressed={() => navigator.pop()} />}
    >
      <DefaultPageScroll insets={styles.page}>
        <LoadingSwitch state={state} onRetry={reload}>
          {methods => (
            <>
              {methods.map((method, index) => (
                <SavedMethod key={index} method={method} />
              ))}
              <MethodButton icon="add" title="Add payment method" onPressed={addMethod} />
              <Copy text={note} fontSize={12} color={VLColors.accessibleGray} style={styles.note} />
            </>
          )}
        </LoadingSwitch>
      </DefaultPageScroll>
    </ActionView>
  );
}

/**
 * One row with its two actions. Their labels contain the method's displayed text, as in 'Edit Visa
 * 4418', which tells apart buttons that look the same, for screen readers and for the tests.
 */
function SavedMethod({ method }: { method: PaymentMethod }) {
  const { list, reload, open } = useLoadedMethods();
  const send = useSend(list);

  async function edit() {
    // Any type other than 'CARD' is edited on the bank page.
    const isCard = method.type === 'CARD';
    if (isCard) logAnalyticsEvent('Selects edit payment method');
    await open(billingPages.pageOf(isCard ? '/editCardPaymentMethod' : '/editBankPaymentMethod', { method, list }));
  }

  async function remove() {
    const message = 'Are you sure you want to remove this payment method?';
    // Any answer but a confirmation ends here, before the event is logged or anything is sent.
    if (!(await showAlert({ message, cancelText: 'No', confirmText: 'Yes' }))) return;
    logAnalyticsEvent('Selects Remove payment method');
    await send(new RemovePaymentMethod(method), {
      onFailure(failure) {
        // With an unknown outcome the method may be gone already, so the list is read again. After
        // a plain refusal the rows still hold and no reload is needed.
        if (isOutcomeUnknown(failure.cause)) reload();
      },
    });
    // The reload starts before the success message and is not awaited, so the list can be renewed
    // while the message is open.
    reload();
    await showSuccess();
  }

  return (
    <MethodRow {...rowOf(method)} note={method.preferred ? 'Default' : undefined}>
      <IconButton icon="edit" size={28} semanticLabel={`Edit ${method.displayedInfo}`} onPressed={edit} />
      <IconButton
        icon="delete"
        size={28}
        color={VLColors.redAccent}
        semanticLabel={`Delete ${method.displayedInfo}`}
        onPressed={remove}
      />
    </MethodRow>
  );
}

const styles = StyleSheet.create({ page: { padding: 20 }, note: { marginTop: 15 } });
