import { useEffect } from 'react';
import { BlocProvider, useBloc, useBlocState } from '../../../base/bloc_react';
import { PdfView } from '../../../platform/documents/pdf_view';
import { sharePdf } from '../../../platform/documents/share_pdf';
import { ShareButton } from '../../../vostrell_ui/buttons/share_button';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { ContentSpinner } from '../../../vostrell_ui/notices/content_spinner';
import { SystemError } from '../../../vostrell_ui/notices/system_error';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { AppRating } from '../../common/rating/app_rating';
import type { Document } from '../../services/policies/document';
import { PolicyDocumentsBloc, PolicyDocumentsLoadData } from './policy_documents_bloc';

/** Downloads a document of a policy, shows it, and lets the customer share it. */
export const DocumentViewerPage = ({ document }: { document: Document }) => (
  <BlocProvider
    holders={[[PolicyDocumentsBloc, () => new PolicyDocumentsBloc().add(new PolicyDocumentsLoadData(document))]]}
  >
    <Viewer title={document.documentTitle ?? ''} />
  </BlocProvider>
);

function Viewer({ title }: { title: string }) {
  const { file, errorMessage } = useBlocState(useBloc(PolicyDocumentsBloc));
  useEffect(() => AppRating.arm('RMA_View_Policy_Docs'), []);
  return (
    <ActionView
      pageTitle={title}
      statusBarBrightness="dark"
      color={VLColors.blue}
      trailing={file && <ShareButton onPressed={() => sharePdf(file, title)} />}
    >
      {errorMessage !== undefined && <SystemError />}
      {errorMessage === undefined && (file ? <PdfView bytes={file} /> : <ContentSpinner />)}
    </ActionView>
  );
}
