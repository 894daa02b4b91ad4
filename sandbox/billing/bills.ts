/*
 * Lists a customer's billing accounts and the documents of one account, and turns a single
 * document into a PDF. All three calls read from the customer's ledger.
 */
import { pdf } from '../calls/pdf';
import { family, Refusal, signedIn } from '../calls/service';
import { accountOf, accountPath, ledgerOf } from './ledgers';

/** The billing accounts, and their papers. */
export const bills = family()
  .get('/customers/:ecn/billing-accounts', signedIn, c => {
    // `isDown` stops this list alone; the documents below are still answered.
    const { accounts, isDown } = ledgerOf(c);
    if (isDown) throw new Refusal(503, 'Billing is not available.');
    return c.json(accounts.map(({ payments: _, documents: __, ...shown }) => shown));
  })
  .get(`${accountPath}/documents`, signedIn, c => c.json({ documents: accountOf(c).documents }))

  .get('/documents/:id', signedIn, async (c, next) => {
    // The path names no account, so the papers of all the customer's accounts are searched.
    const papers = ledgerOf(c).accounts.flatMap(({ documents }) => documents);
    const paper = papers.find(({ documentId }) => documentId === c.req.param('id'));
    // Hands an unknown or lost paper on, so that another handler of this path may answer.
    if (!paper || paper.lost) return next();
    const { reportName, effectiveDate, policyNumber, minimumDue } = paper;
    const page = pdf([reportName, effectiveDate, `Policy ${policyNumber}`, `Minimum due ${minimumDue}`]);
    return c.body(page, 200, { 'Content-Type': 'application/pdf' });
  });
