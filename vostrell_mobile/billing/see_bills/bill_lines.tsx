/*
 * Draws a bill's tile from top to bottom: the leading amount, a block for its status, and a link
 * to the events that changed it. bill_status makes the decisions: leadingAmountOf gives the amount
 * and statusOf gives a key into statusBlocks, so the names on both sides must agree. The blocks
 * are put together from small parts such as Due, Fees and PaidBy, which decide for themselves what
 * to leave out.
 */
import { StyleSheet, View } from 'react-native';
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { Bill } from '../../services/billing/bill';
import type { BillingAccount } from '../../services/billing/billing_account';
import type { Payment } from '../../services/billing/payment';
import { amountText, monthDay } from '../billing_texts';
import { billingPages } from '../pages';
import { leadingAmountOf, statusOf } from './bill_status';

/**
 * The bill is required here although an account can be without a current one, so a caller must
 * settle that case before it draws a tile.
 */
export interface Billed {
  account: BillingAccount;
  bill: Bill;
}

/** What a tile tells of the current bill: the amount, how it will be paid, and what changed it. */
export function BillLines({ account, bill }: Billed) {
  const { canPay, impactingEventsCount = 0, remainingMinimumDue, remainingBalance, pendingPayment } = bill;
  // This case has to be caught before leadingAmountOf, which gives nothing for a balance of 0. The
  // test against false means that a missing pendingPayment does not count as "nothing pending".
  const isPaidInFull = remainingBalance === 0 && pendingPayment === false;
  const leading = isPaidInFull ? { amount: 0, note: 'Paid in full' } : leadingAmountOf(bill);
  const status = statusOf(account, bill);
  // The conditions for the events compare with 0 instead of using the number itself. A bare 0
  // would be handed to React as a child, and React Native does not accept a number outside a text.
  // A missing count was set to 0 above, so it draws no link.
  return (
    <View style={styles.lines}>
      {leading && (
        <View style={styles.amount}>
          <Copy text={amountText(leading.amount)} fontSize={36} fontWeight="700" maxFontSizeMultiplier={1.4} />
          {leading.note && <Copy text={leading.note} fontSize={14} color={VLColors.green25} />}
        </View>
      )}
      {status && statusBlocks[status]({ account, bill })}
      {canPay && impactingEventsCount !== 0 && remainingMinimumDue !== 0 && (
        <Events account={account} count={impactingEventsCount} />
      )}
    </View>
  );
}

/**
 * BillLines calls these as plain functions and picks a different one as the status changes, so
 * they must not use hooks themselves. 'automatic' names the method of the pay plan, while
 * 'scheduled' names the method of the single payment.
 */
const statusBlocks = {
  automatic: ({ account, bill }: Billed) => (
    <>
      <Copy text={`Scheduled ${monthDay(bill.dueDate)}`} />
      <Fees bill={bill} />
      <PaidBy method={account.payPlan.paymentMethod?.displayedInfo} kind="Automatic payment" />
    </>
  ),
  due: (billed: Billed) => <Due {...billed} />,
  escrow: ({ bill }: Billed) => (
    <>
      <Fees bill={bill} />
      <Copy text="Escrow billed" />
    </>
  ),
  // Due draws nothing when the minimum is 0; the scheduled payments still appear below it.
  scheduled: ({ account, bill }: Billed) => (
    <>
      <Due account={account} bill={bill} />
      {bill.scheduledPayments.map((payment, index) => (
        <Scheduled key={index} payment={payment} />
      ))}
    </>
  ),
};

/**
 * The due date, the past due line and the messages need thirdParty to be exactly false. If a third
 * party pays, or the flag is missing, the fees line is what remains. The date also needs "late" to
 * be false and a minimum above 0, so 45.5 on time shows "Due January 7".
 */
function Due({ account, bill }: Billed) {
  if (bill.remainingMinimumDue === 0) return null;
  const paysSelf = account.thirdParty === false;
  return (
    <>
      {paysSelf && bill.late === false && bill.remainingMinimumDue > 0 && (
        <Copy text={`Due ${monthDay(bill.dueDate)}`} />
      )}
      {paysSelf && bill.isPastDue && <Copy text="Past due " fontWeight="700" />}
      <Fees bill={bill} />
      {paysSelf && <Messages bill={bill} />}
    </>
  );
}

/** It names its own amount, which need not cover what is due. */
const Scheduled = ({ payment: { amount, paymentDate, paymentMethod } }: { payment: Payment }) => (
  <View style={[styles.lines, styles.scheduled]}>
    <View style={styles.amount}>
      {amount !== undefined && <Copy text={amountText(amount)} fontWeight="700" />}
      <Copy text={`Scheduled ${monthDay(paymentDate)}`} />
    </View>
    <PaidBy method={paymentMethod?.description} kind="One-Time Payment" />
  </View>
);

/**
 * A missing method still draws an empty text. With two children, space-between keeps the kind at
 * the right; alone, it would move to the left.
 */
const PaidBy = ({ method = '', kind }: { method?: string; kind: string }) => (
  <View style={styles.apart}>
    <Copy text={method} />
    <Copy text={kind} color={VLColors.green25} />
  </View>
);

/**
 * If hasFees is false or missing, that value is the result, and React draws nothing for it.
 */
const Fees = ({ bill }: { bill: Bill }) => bill.hasFees && <Copy text="Includes fees" fontSize={14} />;

function Messages({ bill }: { bill: Bill }) {
  // A missing or empty messages object joins to an empty string, so the row is left out together
  // with its mark.
  const messages = Object.values(bill.messages ?? {}).join('');
  if (!messages) return null;
  // The mark is hidden from screen readers, which get the message without a stray "!". Its text
  // does not grow with the system's font size, because the circle around it is fixed at 20 by 20.
  return (
    <View style={styles.row}>
      <View aria-hidden style={styles.mark}>
        <Copy text="!" fontSize={14} fontWeight="700" maxFontSizeMultiplier={1} />
      </View>
      <Copy text={messages} fontSize={14} style={styles.rest} />
    </View>
  );
}

/**
 * Opens the account's current bills. A count of 1 reads "1 event impacted your bill", and 3 reads
 * "3 events".
 */
const Events = ({ account, count }: { account: BillingAccount; count: number }) => (
  <FadingButton onPressed={() => billingPages.open('/currentBills', account)} style={styles.events}>
    <Icon name="info" size={30} />
    <Copy text={`${count} ${count === 1 ? 'event' : 'events'} impacted your bill`} style={styles.rest} />
    <Icon name="forward" size={30} />
  </FadingButton>
);

/**
 * "amount" aligns on the baseline so that the large figure and its small note share a line of
 * writing, and wraps when enlarged fonts leave no room. The radius of "mark" is half its width,
 * which makes it a circle.
 */
const styles = StyleSheet.create({
  lines: { gap: 8 },
  scheduled: { marginTop: 12 },
  amount: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  apart: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10 },
  rest: { flex: 1 },
  mark: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: VLColors.redAccent,
  },
  events: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, paddingRight: 7 },
});
