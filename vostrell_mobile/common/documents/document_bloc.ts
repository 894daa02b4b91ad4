import { type BaseNetworkState, Bloc } from '../../../base/bloc';
import { messageOfError } from '../../services/client/exceptions';
import { DocumentDataProvider } from '../../services/documents/document_data_provider';

export class LoadDocument {
  constructor(readonly document: { documentId?: string }) {}
}

class DocumentState implements BaseNetworkState {
  constructor(
    readonly isLoading: boolean,
    /** The PDF. */
    readonly file?: ArrayBuffer,
    readonly errorMessage?: string,
  ) {}
}

/** One document of the archive, for one visit to its page. */
export class DocumentBloc extends Bloc<LoadDocument, DocumentState> {
  get initialState() {
    return new DocumentState(false);
  }

  async *mapEventToState({ document }: LoadDocument) {
    yield new DocumentState(true);
    try {
      yield new DocumentState(false, await DocumentDataProvider.fetchMobiusDocument(document));
    } catch (error) {
      yield new DocumentState(false, undefined, messageOfError(error));
    }
  }
}
