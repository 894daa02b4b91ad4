import { Bloc, Failure, type Loadable } from '../../../base/bloc';
import type { IdCard } from '../../services/policies/id_card';
import type { IssuePolicyChangeResponse } from '../../services/policies/issue_policy_change_response';
import { signedInCustomer } from '../../services/signed_in_customer';
import type { VehiclesCovered } from '../../services/vehicles/vehicles_covered';
import { generalMessage } from '../../settings';
import { IdCardProvider } from './id_card_provider';
import { ManageIDCardsStorage } from './manage_id_cards_storage';

export class LoadIdCards {
  constructor(readonly idCards: readonly IdCard[] = []) {}
}
export class SaveIdCardToOfflineStorage {
  constructor(readonly idCard: IdCard) {}
}
export class RemoveIdCardFromOfflineStorage {
  constructor(readonly idCard: IdCard) {}
}
export class GetTemporaryIdCard {
  constructor(
    readonly vehicle: VehiclesCovered | undefined,
    readonly policyChangeResponse: IssuePolicyChangeResponse,
  ) {}
}
type IdCardsEvent = LoadIdCards | SaveIdCardToOfflineStorage | RemoveIdCardFromOfflineStorage | GetTemporaryIdCard;

type IdCardsState = Loadable<readonly IdCard[]>;

/** A signed-in customer's ID cards: those of one visit to their page, or, app-wide, the temporary ones. */
export class IdCardsBloc extends Bloc<IdCardsEvent, IdCardsState> {
  get initialState(): IdCardsState {
    return { data: [] };
  }

  async *mapEventToState(event: IdCardsEvent): AsyncGenerator<IdCardsState | Failure> {
    if (event instanceof LoadIdCards) {
      await this.orReport(ManageIDCardsStorage.renew(event.idCards));
      yield { data: await ManageIDCardsStorage.withSaved(event.idCards) };
    } else if (event instanceof SaveIdCardToOfflineStorage) {
      yield* this.store(event.idCard, true);
    } else if (event instanceof RemoveIdCardFromOfflineStorage) {
      yield* this.store(event.idCard, false);
    } else if (event instanceof GetTemporaryIdCard) {
      yield* this.fetch(event);
    }
  }

  private async *store(card: IdCard, savedOffline: boolean) {
    const { data = [] } = this.state;
    try {
      await (savedOffline ? ManageIDCardsStorage.saveIDCard(card) : ManageIDCardsStorage.removeIDCard(card));
      yield { data: await ManageIDCardsStorage.withSaved(data) };
    } catch (error) {
      this.onError(error);
      yield new Failure(generalMessage);
    }
  }

  private async *fetch({ vehicle, policyChangeResponse }: GetTemporaryIdCard) {
    yield {};
    try {
      const data = await IdCardProvider.getTemporaryIdCard(signedInCustomer().user, policyChangeResponse, vehicle);
      yield data.length > 0 ? { data } : { hasFailed: true };
    } catch (error) {
      this.onError(error);
      yield { hasFailed: true };
    }
  }
}
