import { type BaseNetworkState, Bloc } from '../../base/bloc';
import { appHolders } from '../../base/bloc_react';
import { signedInCustomer } from '../services/signed_in_customer';
import { ClaimsDataProvider } from './claims_data_provider';
import type { ClaimsResponse } from './models/claim';

export class RetrieveCustomerClaimsEvent {
  readonly kind = 'RetrieveCustomerClaimsEvent';
  constructor(
    readonly ecn?: string,
    readonly idToken?: string,
  ) {}
}

class ClaimsState implements BaseNetworkState {
  constructor(
    readonly isLoading = false,
    readonly claims?: ClaimsResponse,
    readonly errorMessage?: string,
  ) {}
}
export class NoClaimsState extends ClaimsState {}

const failure = 'Something went wrong in retrieving your Claims details. Please try again later';

/** The customer's claims. */
export class ClaimsBloc extends Bloc<RetrieveCustomerClaimsEvent, ClaimsState> {
  get initialState() {
    return new ClaimsState();
  }

  async *mapEventToState({ ecn, idToken }: RetrieveCustomerClaimsEvent) {
    yield new ClaimsState(true);
    try {
      const claims = await ClaimsDataProvider.retrieveCustomerClaims(ecn, idToken);
      yield claims.data.length > 0 ? new ClaimsState(false, claims) : new NoClaimsState();
    } catch {
      yield new ClaimsState(false, undefined, failure);
    }
  }
}

/** When the home opens, and after a claim was filed. */
export function loadClaims() {
  const { ecn, idToken } = signedInCustomer();
  appHolders.find(ClaimsBloc).add(new RetrieveCustomerClaimsEvent(ecn, idToken));
}
