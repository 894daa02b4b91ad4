/*
 * Shows the form for paying a bill and hands the finished payment to the function from usePay. The
 * fields and the bar appear once the accounts and the saved methods are both loaded; confirming on
 * the bar runs submit, which validates first and then settles amount and date. The choice of
 * amount is state here, the method comes from usePaidWith, and the entered texts live in the form.
 * The account passed in serves as the earlier state of the bill: if a newly read one shows signs
 * of a payment, a notice replaces the form.
 */
import { useEffect, useState } from 'react';
import { DateFormatter } from '../../../base/date_formatter';
import { navigator } from '../../../base/navigator';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { DragBar, type ResetDrag } from '../../../vostrell_ui/frame/drag_bar';
import { LoadingSwitch } from '../../../vostrell_ui/notices/loading_switch';
import { VLDatePicker } from '../../../vostrell_ui/pickers/date_picker';
import { PickField } from '../../../vostrell_ui/selectors/pick_field';
import { logAnalyticsEvent } from '../../common/reports';
import { Bill } from '../../services/billing/bill';
import type { BillingAccount } from '../../services/billing/billing_account';
import { AccountLine } from '../account_line';
import { AccountIcon, accountTitle } from '../account_title';
import { loadAccounts, useLatest } from '../billing_bloc';
import { BillingPage, Paragraphs } from '../billing_page';
import { amountText, dateText } from '../billing_texts';
import { useLoadedMethods } from '../payment_methods/loaded_methods';
import { leadingAmountOf } from '../see_bills/bill_status';
import { type AmountChoice, AmountToPay } from './amount_choices';
import { type PaidWith, wallet } from './method_chooser';
import { usePaidWith } from './use_paid_with';
import { usePay } from './use_pay';
import { readTypedAmount, validateAmount } from './validate_amount';

/**
 * 'payment method' holds only the text shown in its field; what is paid with is paidWith.
 */
interface Entries {
  'other amount'?: string;
  'payment method': string;
  'Payment Date': string;
}

/** "Pay bill": how much, with what, and when. */
export function MakePayment({ account }: { account: BillingAccount }) {
  // A payment that got no answer may have been taken. No other is offered before the bill has been read again.
  const latest = useLatest([account]);
  const bill = account.currentBill ?? new Bill({});
  const form = useVLForm<Entries>();
  const [choice, setChoice] = useState<AmountChoice | undefined>('minimum');
  const { state: saved, reload } = useLoadedMethods();
  // Missing until both are loaded, which also keeps the bar away while the bill is being read
  // again.
  const methods = latest.data && saved.data;
  const { paidWith, choose } = usePaidWith(account);
  const pay = usePay(account);

  // A paid bill has a minimum of 0, so the initial choice leaves the bar disabled until another
  // amount is chosen. A typed amount is left to the validator.
  const amounts = { minimum: bill.paid ? 0 : bill.remainingMinimumDue, full: bill.remainingBalance };
  const hasAmount = choice === 'other' || (choice !== undefined && amounts[choice] > 0);

  // Call it only after validation, because an unreadable entry would fail here. "20" becomes
  // "20.00" and "12,50" becomes "12.50", in the field as well. For the wallet the field is left
  // alone, and an entry without a comma goes out as typed.
  function typedAmount() {
    const typed = form.getFieldValue('other amount')!;
    const withCents = readTypedAmount(typed)!.toFixed(2);
    if (paidWith === wallet) return typed.includes(',') ? withCents : typed;
    form.setFieldValue('other amount', withCents);
    logAnalyticsEvent('Selects Other pay amount greater than 1.00');
    return withCents;
  }

  // A date that has passed is replaced by today's, in the form too: 01/05/2031 submitted just
  // after midnight gives -1 days and becomes 01/06/2031.
  function paymentDate() {
    const chosen = form.getValues()['Payment Date'];
    if (DateFormatter.daysFromToday(DateFormatter.parseToDate(chosen)!) >= 0) return chosen;
    const today = dateText(new Date(), 'MM/dd/yyyy'); // the page was open at midnight
    form.setFieldValue('Payment Date', today);
    return today;
  }

  // Validation has to come before typedAmount and paymentDate, which rely on filled, readable
  // fields. Chosen amounts are rounded to cents here, so 299.99999999999994 goes out as "300.00".
  async function submit(resetDrag: ResetDrag) {
    if (!choice || !paidWith || !(await form.validate())) return;
    const amount = choice === 'other' ? typedAmount() : amounts[choice].toFixed(2);
    await pay({ amount, paidWith, paymentDate: paymentDate() }, resetDrag);
  }

  if (latest.data?.some(({ currentBill }) => tookPayment({ before: bill, now: currentBill }))) {
    return <BillHasChanged />;
  }
  return (
    <BillingPage
      pageTitle="Pay bill"
      form={form}
      onCancel={navigator.pop}
      bottomBar={
        methods && (
          <DragBar
            dragText="Drag to Pay"
            buttonText="Submit payment"
            icon="futureBill"
            disabled={!hasAmount || !paidWith}
            onConfirm={submit}
          />
        )
      }
    >
      <LoadingSwitch
        state={{ data: methods, hasFailed: latest.hasFailed || saved.hasFailed }}
        onRetry={latest.hasFailed ? loadAccounts : reload}
      >
        {() => (
          <>
            <WhatIsDue account={account} bill={bill} />
            <AmountToPay
              {...form.field('other amount')}
              validator={validateAmount(account, (paidWith === wallet ? methods?.[0] : paidWith)?.type)}
              bill={bill}
              chosen={choice}
              onChosen={setChoice}
            />
            <MethodAndDate form={form} bill={bill} paidWith={paidWith} choose={choose} />
          </>
        )}
      </LoadingSwitch>
    </BillingPage>
  );
}

/**
 * One sign is enough, and a bill that is no longer there counts as one. Amounts that stay equal or
 * rise do not, so an unchanged bill can be paid again.
 */
const tookPayment = ({ before, now }: { before: Bill; now?: Bill }) =>
  !now ||
  now.remainingBalance < before.remainingBalance ||
  now.remainingMinimumDue < before.remainingMinimumDue ||
  now.scheduledPayments.length > before.scheduledPayments.length ||
  (now.pendingPayment && !before.pendingPayment);

const BillHasChanged = () => (
  <BillingPage pageTitle="Pay bill" continueText="Back to bills" onContinue={() => navigator.pop()}>
    <Paragraphs
      heading="Your payment may have gone through"
      texts={["We didn't get a confirmation, but your bill has changed. Please check it before you pay again."]}
    />
  </BillingPage>
);

/**
 * The note that comes with the leading amount wins over the due date. Without a leading amount, no
 * amount is shown.
 */
function WhatIsDue({ account, bill }: { account: BillingAccount; bill: Bill }) {
  const { title, number } = accountTitle(account) ?? {};
  const due = leadingAmountOf(bill);
  const note = due?.note ?? `Due by ${dateText(bill.dueDate, 'MMM d')}`;
  const amount = due && { text: amountText(due.amount), note, fontSize: 24 };
  return <AccountLine leading={<AccountIcon account={account} />} title={title} number={number} amount={amount} />;
}

interface MethodAndDateProps {
  form: VLFormState<Entries>;
  bill: Bill;
  paidWith?: PaidWith;
  choose(): Promise<void>;
}

function MethodAndDate({ form, bill, paidWith, choose }: MethodAndDateProps) {
  // Kept in state so that it stays the same object; a new Date on each render would run the effect
  // below every time and overwrite the form.
  const [today] = useState(() => new Date());
  const { canSchedulePayment, schedulePaymentMaximumDateAllowed: lastDay = today } = bill;
  // Only an explicit false rules out a later day. If the bill names no last day, today is the last
  // one that can be picked.
  const isForToday = canSchedulePayment === false || paidWith === wallet;
  const method = paidWith === wallet ? wallet : (paidWith?.displayedInfo ?? 'Add payment method');

  // Copies the method into its field whenever it changes, also when it was added or removed
  // elsewhere. Turning to the wallet sets the date to today, and turning back does not restore the
  // earlier one.
  useEffect(() => {
    form.setFieldValue('payment method', method);
    if (isForToday) form.setFieldValue('Payment Date', dateText(today, 'MM/dd/yyyy'));
  }, [form, method, isForToday, today]);

  return (
    <>
      <Label labelText="Payment method" margin={30}>
        <PickField
          {...form.field('payment method')}
          initialValue={method}
          options={[]}
          choose={() => choose().then(() => undefined)}
          isRequired
        />
      </Label>
      <Label labelText="Payment date" margin={0}>
        <VLDatePicker
          {...form.field('Payment Date')}
          useCurrentDate
          enabled={false}
          hidePicker={isForToday}
          firstDate={today}
          lastDate={lastDay < today ? today : lastDay}
          isRequired
        />
      </Label>
    </>
  );
}
