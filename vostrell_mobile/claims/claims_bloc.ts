/*
 * Loads the customer's claims and holds them as state. loadClaims sends the number and token of
 * the signed-in customer to the app's shared ClaimsBloc, which asks ClaimsDataProvider and yields
 * a waiting state, then the data or a failure.
 */
import { Bloc, type Loadable } from '../../base/bloc';
import { appHolders } from '../../base/bloc_react';
import { signedInCustomer } from '../services/signed_in_customer';
import { ClaimsDataProvider } from './claims_data_provider';
import type { Claim } from './models/claim';

export class RetrieveCustomerClaims {
  readonly kind = 'RetrieveCustomerClaims';
  constructor(
    readonly ecn?: string,
    readonly idToken?: string,
  ) {}
}

type ClaimsState = Loadable<readonly Claim[]>;
/** Before the first load nothing is on its way. */
export class ClaimsInitial {}

/** The customer's claims. */
export class ClaimsBloc extends Bloc<RetrieveCustomerClaims, ClaimsState> {
  get initialState(): ClaimsState {
    return new ClaimsInitial();
  }

  async *mapEventToState({ ecn, idToken }: RetrieveCustomerClaims) {
    // Replaces the earlier state whole, so an old list is gone once a reload starts, and a failure
    // does not bring it back.
    yield {};
    try {
      const { data } = await ClaimsDataProvider.retrieveCustomerClaims(ecn, idToken);
      yield { data };
    } catch {
      yield { hasFailed: true };
    }
  }
}

/** When the home opens, and after a claim was filed. */
export function loadClaims() {
  const { ecn, idToken } = signedInCustomer();
  appHolders.find(ClaimsBloc).add(new RetrieveCustomerClaims(ecn, idToken));
}
