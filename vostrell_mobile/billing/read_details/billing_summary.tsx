/*
 * Builds the summary block of an account from its policies and its current bill. The payment
 * status is worked out first as a list of text lines, which are then placed once for a bundle or
 * under each policy otherwise.
 */
import { View } from 'react-native';
import { Copy } from '../../../vostrell_ui/text/text';
import type { BillingAccount } from '../../services/billing/billing_account';
import { isBundle, linesOf } from '../account_title';
import { amountText, monthDay } from '../billing_texts';
import { Entry, IconHeading } from './page_parts';

/** The policies that an account bills, and how its current bill stands. */
export function BillingSummary({ account }: { account: BillingAccount }) {
  const { accountNumber = '', relatedPolicies = [], currentBill } = account;
  const number = `Billing account ${accountNumber}`;
  // A single-policy account without a current bill gets no status, whereas a bundle without one
  // goes through `paymentStatus` and reads 'Paid in full'.
  const status = currentBill || isBundle(account) ? paymentStatus(account) : [];
  return (
    <Entry>
      <IconHeading icon="bill" text="Billing summary" />
      {isBundle(account) && <Block title="Bundled Insurance" lines={[number, ...status]} />}
      {relatedPolicies.map((policy, index) => (
        <Block
          key={index}
          title={`${policy.policyTitle} policy`}
          lines={[...(isBundle(account) ? [] : [number, ...status]), ...linesOf(policy)]}
        />
      ))}
    </Entry>
  );
}

export function paymentStatus({ currentBill: bill, thirdParty }: BillingAccount): string[] {
  // Lets through a paid bill, a missing bill and one whose `paid` is not set. With a balance of
  // 50, a paid bill names the remainder, and one with `paid` unset gives no line.
  if (bill?.paid !== false) {
    if (!bill || bill.remainingBalance <= 0) return ['Paid in full'];
    return bill.paid ? [`${amountText(bill.remainingBalance)} Remaining Balance`] : [];
  }
  const amount = amountText(bill.remainingMinimumDue);
  // Each entry is a line or a falsy value that the filter drops. An unpaid bill with `late` false
  // and fees gives two lines, the amount due and 'Includes fees'. If `late` is not set, the due
  // line is left out.
  return [
    bill.late === false && `${amount} due ${monthDay(bill.dueDate)}`,
    bill.isPastDue && (thirdParty ? amount : `${amount} Past due`),
    bill.hasFees && 'Includes fees',
    thirdParty && bill.remainingBalance !== 0 && 'Escrow billed',
  ].filter(line => typeof line === 'string');
}

const Block = ({ title, lines }: { title: string; lines: readonly string[] }) => (
  <View style={{ gap: 4 }}>
    <Copy text={title} fontSize={18} fontWeight="700" />
    {lines.map((line, index) => (
      <Copy key={index} text={line} />
    ))}
  </View>
);
