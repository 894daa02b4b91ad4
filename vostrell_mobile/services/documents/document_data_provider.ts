import { ApiProvider, path } from '../client/api_provider';
import { HeadersProvider } from '../client/headers_provider';

/** The archive of the insurer's papers: those of policies and those of bills. */
export const DocumentDataProvider = {
  /** The document itself, a PDF. Unlike most calls this one throws what goes wrong. */
  async fetchMobiusDocument({ documentId }: { documentId?: string }): Promise<ArrayBuffer> {
    const bytes = await ApiProvider.getBytes({
      path: path`documents/${documentId}`,
      headers: HeadersProvider.getMobiusDocumentHeaders(),
      timeout: 60,
    });
    if (!isPdf(bytes)) throw new Error('The answer is no PDF');
    return bytes;
  },
};

/** Some have a few bytes before their mark. */
const isPdf = (bytes: ArrayBuffer) => String.fromCharCode(...new Uint8Array(bytes.slice(0, 1024))).includes('%PDF');
