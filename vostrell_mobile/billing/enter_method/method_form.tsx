/*
 * Frames the entry of a payment method. MethodForm places the caller's fields on a billing page
 * and ties the drag bar to the form: a confirmed drag validates first, and only valid values reach
 * onSubmit. The resetDrag that comes from the bar is passed along, so the caller can reset it once
 * a refusal has been shown.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigator } from '../../../base/navigator';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { DragBar, type ResetDrag } from '../../../vostrell_ui/frame/drag_bar';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { useHiddenFromRecording } from '../../common/hidden_from_recording';
import type { PaymentMethod } from '../../services/billing/payment_method';
import { BillingPage } from '../billing_page';
import { rowOf } from '../method_row';

interface MethodFormProps<Entries> {
  pageTitle: string;
  /**
   * Owned by the caller, which lets MethodTabs swap in another form for each tab.
   */
  form: VLFormState<Entries>;
  header?: ReactNode;
  /** Gets valid entries. */
  onSubmit(entries: Entries, resetDrag: ResetDrag): Promise<unknown>;
  children: ReactNode;
}

/** A page on which a card or a bank account is entered. It is never recorded. */
export function MethodForm<Entries extends object>({ onSubmit, ...page }: MethodFormProps<Entries>) {
  useHiddenFromRecording();
  async function submit(resetDrag: ResetDrag) {
    if (await page.form.validate()) await onSubmit(page.form.getValues(), resetDrag);
  }
  // onSubmit is taken out of the props because submit stands between it and the bar; the rest goes
  // to the page as it is.
  return <BillingPage {...page} onCancel={navigator.pop} bottomBar={<DragBar onConfirm={submit} />} />;
}

/** Names the method that a form changes. */
export function MethodHeading({ method }: { method: PaymentMethod | undefined }) {
  // The method may be undefined, so rowOf has to give an icon and a title for that case too.
  const { icon, title } = rowOf(method);
  return (
    <View style={styles.heading}>
      <Icon name={icon} size={55} />
      <Copy text={title} fontSize={20} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 15, marginBottom: 20 },
});
