/*
 * Lists the documents of an account and opens one of them as a PDF. The row is shared with the
 * billing details page, and pressing it hands its document to the viewer. The list arrives with
 * the page's arguments, so nothing is loaded here.
 */
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { PdfPage } from '../../common/documents/pdf_page';
import type { BillingAccount } from '../../services/billing/billing_account';
import type { BillingDocuments } from '../../services/billing/billing_documents';
import { accountCaption } from '../account_title';
import { dateText, isThisYear } from '../billing_texts';
import { billingPages } from '../pages';
import { AmountRow, Entry, ReadingPage } from './page_parts';

export interface BillingDocumentsArguments {
  account: BillingAccount;
  documents: readonly BillingDocuments[];
}

/**
 * Renames the type 'Bill' and passes other types on as they are; a missing type gives an empty
 * title. Row and viewer both use it, so a document keeps its title when opened.
 */
const titleOf = ({ documentType = '' }: BillingDocuments) =>
  documentType === 'Bill' ? 'Billing statement' : documentType;

export const BillingDocumentsPage = ({ account, documents }: BillingDocumentsArguments) => (
  <ReadingPage pageTitle="Billing documents">
    {documents.map((document, index) => (
      <Entry key={index}>
        <DocumentRow account={account} document={document} />
      </Entry>
    ))}
  </ReadingPage>
);

/**
 * The year is added for dates outside the current one: a document of this year shows month and
 * day, an older one the year as well.
 */
export const DocumentRow = ({ account, document }: { account: BillingAccount; document: BillingDocuments }) => (
  <FadingButton onPressed={() => billingPages.open('/billingDocumentViewer', document)}>
    <AmountRow
      title={accountCaption(account)}
      notes={[titleOf(document)]}
      amount={document.minimumDue}
      date={dateText(document.effectiveDate, isThisYear(document.effectiveDate) ? 'MMMMd' : 'MMMMd y')}
      leadsOn
    />
  </FadingButton>
);

export const BillingDocumentViewerPage = ({ document }: { document: BillingDocuments }) => (
  <PdfPage document={document} title={titleOf(document)} shareName={document.reportName} color={VLColors.green} />
);
