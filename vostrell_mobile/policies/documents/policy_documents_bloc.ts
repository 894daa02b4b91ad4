import { Bloc } from '../../../base/bloc';
import { ApiProvider, path } from '../../services/client/api_provider';
import { messageOfError } from '../../services/client/exceptions';
import { HeadersProvider } from '../../services/client/headers_provider';
import type { Document } from '../../services/policies/document';

const DocumentDataProvider = {
  async fetchMobiusDocument({ documentId }: Document): Promise<ArrayBuffer> {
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

export class PolicyDocumentsLoadData {
  constructor(readonly document: Document) {}
}

class PolicyDocumentsState {
  constructor(
    readonly isLoading: boolean,
    /** The PDF. */
    readonly file?: ArrayBuffer,
    readonly errorMessage?: string,
  ) {}
}

/** One document of a policy, for one visit to its page. */
export class PolicyDocumentsBloc extends Bloc<PolicyDocumentsLoadData, PolicyDocumentsState> {
  get initialState() {
    return new PolicyDocumentsState(false);
  }

  async *mapEventToState({ document }: PolicyDocumentsLoadData) {
    yield new PolicyDocumentsState(true);
    try {
      yield new PolicyDocumentsState(false, await DocumentDataProvider.fetchMobiusDocument(document));
    } catch (error) {
      yield new PolicyDocumentsState(false, undefined, messageOfError(error));
    }
  }
}
