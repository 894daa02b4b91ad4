/*
 * Holds the two pieces that the pages for automatic payments share: the page frame with its back
 * button, and the row that presents one account. Both only arrange what they are given and keep no
 * state.
 */
import type { ReactNode } from 'react';
import { currency } from '../../../base/amounts';
import { navigator } from '../../../base/navigator';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import type { BillingAccount } from '../../services/billing/billing_account';
import { AccountLine } from '../account_line';
import { BillingPage } from '../billing_page';
import { lastFour } from '../billing_texts';

interface PlanPageProps {
  pageTitle?: string;
  bottomBar?: ReactNode;
  children: ReactNode;
}

/**
 * Only the title has a default. The other props are spread last and go to the billing page as they
 * are.
 */
export const PlanPage = ({ pageTitle = 'Automatic payments', ...page }: PlanPageProps) => (
  <BillingPage pageTitle={pageTitle} leading={<TextButton text="Back" onPressed={() => navigator.pop()} />} {...page} />
);

interface AccountRowProps {
  account: BillingAccount;
  leading: ReactNode;
  showsAmount: boolean;
}

/** An account, and what it costs each month while its bill is open. */
export function AccountRow({ account: { accountNumber, currentBill }, leading, showsAmount }: AccountRowProps) {
  // No amount is shown if the caller does not want it, if there is no current bill, or if that
  // bill is paid. An open bill with a minimum due of 180 shows that sum per month.
  const isOpen = showsAmount && currentBill && !currentBill.paid;
  const amount = isOpen ? { text: currency(currentBill.minimumDue), note: 'per month' } : undefined;
  return <AccountLine leading={leading} title="Billing account" number={lastFour(accountNumber)} amount={amount} />;
}
