import { idCard } from '../data/id_cards';
import { pdf } from './pdf';
import { family, Refusal, signedIn } from './service';

/** The archive of papers, and the card for the time until a new one is printed. */
export const documents = family()
  .get('/documents/:id', signedIn, c => {
    const papers = c.var.customer.billingAccounts.flatMap(({ documents }) => documents);
    const paper = papers.find(({ documentId }) => documentId === c.req.param('id'));
    if (!paper || paper.lost) throw new Refusal(404, 'This document is not in the archive.');
    const { reportName, effectiveDate, policyNumber, minimumDue } = paper;
    const page = pdf([reportName, effectiveDate, `Policy ${policyNumber}`, `Minimum due ${minimumDue}`]);
    return c.body(page, 200, { 'Content-Type': 'application/pdf' });
  })
  .post('/documents/idCards', signedIn, c => {
    const { vehicleList } = c.var.body;
    const [{ year, fullMake, model }] = vehicleList;
    return c.json({ idCards: [{ ...idCard('temporary'), title: `${year} ${fullMake} ${model}` }] });
  });
