/** @jest-environment node */
import { sharePdf } from '../../platform/documents/share_pdf';
import { Document } from '../services/policies/document';
import { openPage, press } from '../testing/open_page';
import { policiesPages } from './pages';

jest.mock('../../platform/documents/share_pdf', () => ({ sharePdf: jest.fn() }));

test('a document of the archive is shared under its title', async () => {
  const document = new Document({ documentId: 'BILL-2291840', documentTitle: 'Declarations' });
  await openPage(policiesPages.pageOf('/documentViewer', document));
  await press('Share');
  const [bytes, name] = jest.mocked(sharePdf).mock.lastCall!;
  expect([Buffer.from(bytes).toString('latin1', 0, 4), name]).toEqual(['%PDF', 'Declarations']);
});
