import { BlocProvider, useBloc, useBlocState } from '../../../base/bloc_react';
import { PdfView } from '../../../platform/documents/pdf_view';
import { sharePdf } from '../../../platform/documents/share_pdf';
import { ShareButton } from '../../../vostrell_ui/buttons/share_button';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { ContentSpinner } from '../../../vostrell_ui/notices/content_spinner';
import { SystemError } from '../../../vostrell_ui/notices/system_error';
import { DocumentBloc, LoadDocument } from './document_bloc';

interface ViewerProps {
  title: string;
  /** What the shared file is called, where not by the title. */
  shareName?: string;
  color: string;
}

/** Downloads a document of a policy or a bill, shows it, and lets the customer share it. */
export const PdfPage = ({ document, ...viewer }: { document: LoadDocument['document'] } & ViewerProps) => (
  <BlocProvider holders={[[DocumentBloc, () => new DocumentBloc().add(new LoadDocument(document))]]}>
    <Viewer {...viewer} />
  </BlocProvider>
);

function Viewer({ title, shareName, color }: ViewerProps) {
  const { data: file, hasFailed } = useBlocState(useBloc(DocumentBloc));
  return (
    <ActionView
      pageTitle={title}
      statusBarBrightness="dark"
      color={color}
      trailing={file && <ShareButton onPressed={() => sharePdf(file, shareName ?? title)} />}
    >
      {hasFailed && <SystemError />}
      {!hasFailed && (file ? <PdfView bytes={file} /> : <ContentSpinner />)}
    </ActionView>
  );
}
