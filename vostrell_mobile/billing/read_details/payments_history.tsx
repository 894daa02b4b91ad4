/*
 * Shows an account's payments grouped under month headings. byMonth cuts the list into runs that
 * share a heading, and the page draws one Entry for each run, with a PaymentRow for each payment
 * in it. Nothing is sorted here, so the groups depend on the order of the incoming list.
 */
import type { BillingAccount } from '../../services/billing/billing_account';
import type { Payment } from '../../services/billing/payment';
import { accountCaption } from '../account_title';
import { amountText, dateText, isThisYear } from '../billing_texts';
import { AmountRow, Entry, IconHeading, ReadingPage } from './page_parts';

export interface PaymentHistoryArguments {
  account: BillingAccount;
  payments: readonly Payment[];
}

/** The payments of an account in the service's order, with a heading wherever the month changes. */
export const PaymentsHistory = ({ account, payments }: PaymentHistoryArguments) => (
  <ReadingPage pageTitle="Payments History" hasBand>
    {byMonth(payments).map((month, index) => (
      <Entry key={index}>
        <IconHeading icon="payments" text={month.heading} />
        {month.payments.map((payment, place) => (
          <PaymentRow key={place} account={account} payment={payment} />
        ))}
      </Entry>
    ))}
  </ReadingPage>
);

/**
 * A payment is compared with the latest group alone, so a month can head two groups: March, March,
 * February, March gives three groups, not two.
 */
export function byMonth(payments: readonly Payment[]) {
  const months: { heading: string; payments: Payment[] }[] = [];
  for (const payment of payments) {
    const heading = headingOf(payment.paymentDate);
    // For the first payment there is no group yet, so the comparison is with undefined and a group
    // is opened. The push below therefore finds one.
    if (months.at(-1)?.heading !== heading) months.push({ heading, payments: [] });
    months.at(-1)!.payments.push(payment);
  }
  return months;
}

/**
 * The year is checked first: in January 2027, a payment of December 2026 reads "in December 2026",
 * not "last month".
 */
function headingOf(date: Date | undefined): string {
  if (!date) return 'Payments';
  if (!isThisYear(date)) return `Payments in ${dateText(date, 'MMMM y')}`;
  // 0 and 1 pick a phrase from the list. A larger difference, or a negative one for a later month,
  // finds nothing there and falls back to the month's name.
  const monthsAgo = new Date().getMonth() - date.getMonth();
  return `Payments ${['this month', 'last month'][monthsAgo] ?? `in ${dateText(date, 'MMMM')}`}`;
}

/**
 * The year is left out of the date when it is the current one.
 */
export const PaymentRow = ({ account, payment }: { account: BillingAccount; payment: Payment }) => (
  <AmountRow
    title={accountCaption(account)}
    notes={[payment.paymentMethod?.description, payment.status]}
    amount={amountText(payment.amount)}
    date={dateText(payment.paymentDate, isThisYear(payment.paymentDate) ? 'MMMMd' : 'yMMMMd')}
  />
);
