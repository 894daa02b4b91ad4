import { type BaseNetworkState, Bloc } from '../../../base/bloc';
import { messageOfError } from '../../services/client/exceptions';
import { DocumentDataProvider } from '../../services/documents/document_data_provider';
import type { Document } from '../../services/policies/document';

export class PolicyDocumentsLoadData {
  constructor(readonly document: Document) {}
}

class PolicyDocumentsState implements BaseNetworkState {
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
