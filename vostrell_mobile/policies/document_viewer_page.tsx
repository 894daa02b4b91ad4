import { useEffect } from 'react';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { PdfPage } from '../common/documents/pdf_page';
import { AppRating } from '../common/rating/app_rating';
import type { Document } from '../services/policies/document';

export function DocumentViewerPage({ document }: { document: Document }) {
  useEffect(() => AppRating.arm('RMA_View_Policy_Docs'), []);
  return <PdfPage document={document} title={document.documentTitle ?? ''} color={VLColors.blue} />;
}
