import { Bloc, type Loadable } from '../../../base/bloc';
import { DocumentDataProvider } from '../../services/documents/document_data_provider';

export class LoadDocument {
  constructor(readonly document: { documentId?: string }) {}
}

/** The PDF. */
type DocumentState = Loadable<ArrayBuffer>;

/** One document of the archive, for one visit to its page. */
export class DocumentBloc extends Bloc<LoadDocument, DocumentState> {
  get initialState(): DocumentState {
    return {};
  }

  async *mapEventToState({ document }: LoadDocument) {
    try {
      yield { data: await DocumentDataProvider.fetchMobiusDocument(document) };
    } catch {
      yield { hasFailed: true };
    }
  }
}
