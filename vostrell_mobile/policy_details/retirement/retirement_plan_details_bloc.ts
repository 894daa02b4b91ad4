import { type BaseNetworkState, Bloc } from '../../../base/bloc';
import { ApiProvider, path } from '../../services/client/api_provider';
import { HeadersProvider } from '../../services/client/headers_provider';
import { generalMessage } from '../../settings';
import { RetirementPlanDetails } from './retirement_plan_details';

export class RetirementPlanDetailsLoadData {
  constructor(readonly displayNumber: string | undefined) {}
}

interface RetirementPlanDetailsState extends BaseNetworkState {
  readonly data?: RetirementPlanDetails;
}

export class RetirementPlanDetailsBloc extends Bloc<RetirementPlanDetailsLoadData, RetirementPlanDetailsState> {
  get initialState(): RetirementPlanDetailsState {
    return { isLoading: false };
  }

  async *mapEventToState({ displayNumber }: RetirementPlanDetailsLoadData) {
    yield { isLoading: true };
    try {
      const answer = await ApiProvider.get({
        path: path`retirement-accounts/${displayNumber}`,
        headers: HeadersProvider.getRequestHeaders(),
        protected: true,
      });
      yield { isLoading: false, data: RetirementPlanDetails.fromJson(answer) };
    } catch {
      yield { isLoading: false, errorMessage: generalMessage };
    }
  }
}
