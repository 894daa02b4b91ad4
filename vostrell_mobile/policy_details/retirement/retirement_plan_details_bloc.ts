/*
 * Fetches one retirement plan by its display number and reports loading, data or failure as
 * states.
 */
import { Bloc, type Loadable } from '../../../base/bloc';
import { ApiProvider, path } from '../../services/client/api_provider';
import { HeadersProvider } from '../../services/client/headers_provider';
import { RetirementPlanDetails } from './retirement_plan_details';

export class RetirementPlanDetailsLoadData {
  constructor(readonly displayNumber: string | undefined) {}
}

type RetirementPlanDetailsState = Loadable<RetirementPlanDetails>;

export class RetirementPlanDetailsBloc extends Bloc<RetirementPlanDetailsLoadData, RetirementPlanDetailsState> {
  get initialState(): RetirementPlanDetailsState {
    return {};
  }

  async *mapEventToState({ displayNumber }: RetirementPlanDetailsLoadData) {
    // Clears earlier data or an earlier failure, so that a retry shows as loading again.
    yield {};
    try {
      const answer = await ApiProvider.get({
        path: path`retirement-accounts/${displayNumber}`,
        headers: HeadersProvider.getRequestHeaders(),
        protected: true,
      });
      // Parsing stays inside the try, so an answer without its required lists ends as a failure
      // too.
      yield { data: RetirementPlanDetails.fromJson(answer) };
    } catch {
      yield { hasFailed: true };
    }
  }
}
