/*
 * Shows one billing account as a summary followed by previews of its longer lists. The account
 * comes in from outside and already holds the future bills, while payments and documents are
 * loaded by a bloc created for this page. Each preview shows the first entry of its list and leads
 * to a page that receives the data at hand.
 */
import type { ReactNode } from 'react';
import { BlocProvider, useBloc, useBlocState } from '../../../base/bloc_react';
import { type Page, navigator } from '../../../base/navigator';
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import type { IconName } from '../../../vostrell_ui/icons';
import { LoadingSwitch } from '../../../vostrell_ui/notices/loading_switch';
import type { BillingAccount } from '../../services/billing/billing_account';
import { accountCaption } from '../account_title';
import { agentOrCall, amountText, monthDay, serviceHours } from '../billing_texts';
import { billingPages } from '../pages';
import { BillingDetailsBloc, type DetailsContent, RetrieveBillingDetailsContent } from './billing_details_bloc';
import { DocumentRow } from './billing_documents';
import { BillingSummary } from './billing_summary';
import { AmountRow, Entry, IconHeading, Note, ReadingPage } from './page_parts';
import { PaymentRow } from './payments_history';

const documentsNotice = `Some documents are saved in PDF format, which requires Adobe Reader in order to view or print.  Some accounts don't currently support online documents.  Some documents are available online for a limited period of time. To request copies of documents, ${agentOrCall}  ${serviceHours}`;

/**
 * Both the first load and a retry build their event here, so they ask for the same account.
 */
const loadOf = ({ accountNumber }: BillingAccount) => new RetrieveBillingDetailsContent(accountNumber);

/** One account in full: its summary, and the first of its future bills, payments and documents. */
export const BillingDetails = ({ account }: { account: BillingAccount }) => (
  <BlocProvider holders={[[BillingDetailsBloc, () => new BillingDetailsBloc().add(loadOf(account))]]}>
    <Details account={account} />
  </BlocProvider>
);

/**
 * Stands apart from `BillingDetails` because `useBloc` looks for a provider above the component
 * that calls it, and that provider is rendered there.
 */
function Details({ account }: { account: BillingAccount }) {
  const details = useBloc(BillingDetailsBloc);
  return (
    <ReadingPage pageTitle="Billing details">
      <LoadingSwitch state={useBlocState(details)} onRetry={() => details.submit(loadOf(account))}>
        {content => <Sections account={account} {...content} />}
      </LoadingSwitch>
    </ReadingPage>
  );
}

/**
 * A preview appears when its list has an entry. Nothing is sorted here, so the order in which the
 * lists arrive decides which entry is shown.
 */
function Sections({ account, documents, payments }: DetailsContent & { account: BillingAccount }) {
  // A missing list and an empty one both give undefined, which hides the preview.
  const nextBill = account.futureBills?.[0];
  // The lengths are compared with 0 rather than used as conditions themselves, because React would
  // render a bare 0, and React Native does not accept text outside a text element. The payment row
  // leaves out the status, while the history page is given the payments with it.
  return (
    <>
      <BillingSummary account={account} />
      {nextBill && (
        <Preview icon="futureBill" title="Future bills" opens={billingPages.pageOf('/futureBills', account)}>
          <AmountRow
            title={accountCaption(account)}
            notes={[account.payPlan.paymentMethod?.displayedInfo]}
            amount={amountText(nextBill.minimumDue)}
            date={monthDay(nextBill.dueDate)}
          />
        </Preview>
      )}
      {payments.length > 0 && (
        <Preview
          icon="clock"
          title="Payment history"
          opens={billingPages.pageOf('/paymentsHistory', { account, payments })}
        >
          <PaymentRow account={account} payment={payments[0].without('status')} />
        </Preview>
      )}
      {documents.length > 0 && (
        <Preview
          icon="documents"
          title="Billing documents"
          opens={billingPages.pageOf('/billingDocuments', { account, documents })}
        >
          <DocumentRow account={account} document={documents[0]} />
          <Note text={documentsNotice} />
        </Preview>
      )}
    </>
  );
}

interface PreviewProps {
  icon: IconName;
  title: string;
  /** The page with the whole list. */
  opens: Page;
  /**
   * The first entry, placed below the heading and outside its button. It can therefore have a
   * press of its own, as the document row does to open its PDF.
   */
  children: ReactNode;
}

/**
 * The heading alone is the button that opens the whole list.
 */
const Preview = ({ icon, title, opens, children }: PreviewProps) => (
  <Entry>
    <FadingButton onPressed={() => navigator.push(opens)}>
      <IconHeading icon={icon} text={title} leadsOn />
    </FadingButton>
    {children}
  </Entry>
);
