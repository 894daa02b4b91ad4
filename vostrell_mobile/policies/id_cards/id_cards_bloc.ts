import { Bloc, Failure } from '../../../base/bloc';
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

export class IdCardsStateWithData {
  constructor(
    readonly idCards: readonly IdCard[] = [],
    readonly isTemporary = false,
  ) {}
}
export class TemporaryIdCardLoading extends IdCardsStateWithData {}
export class TemporaryIdCardFailed extends IdCardsStateWithData {}

/** A signed-in customer's ID cards: those of one visit to their page, or, app-wide, the temporary ones. */
export class IdCardsBloc extends Bloc<IdCardsEvent, IdCardsStateWithData> {
  get initialState() {
    return new IdCardsStateWithData();
  }

  async *mapEventToState(event: IdCardsEvent) {
    if (event instanceof LoadIdCards) {
      await this.orReport(ManageIDCardsStorage.renew(event.idCards));
      yield new IdCardsStateWithData(await ManageIDCardsStorage.withSaved(event.idCards));
    } else if (event instanceof SaveIdCardToOfflineStorage) {
      yield* this.store(event.idCard, true);
    } else if (event instanceof RemoveIdCardFromOfflineStorage) {
      yield* this.store(event.idCard, false);
    } else if (event instanceof GetTemporaryIdCard) {
      yield* this.fetch(event);
    }
  }

  private async *store(card: IdCard, savedOffline: boolean) {
    const { idCards } = this.state;
    try {
      await (savedOffline ? ManageIDCardsStorage.saveIDCard(card) : ManageIDCardsStorage.removeIDCard(card));
      yield new IdCardsStateWithData(await ManageIDCardsStorage.withSaved(idCards));
    } catch (error) {
      this.onError(error);
      yield new Failure(generalMessage);
    }
  }

  private async *fetch({ vehicle, policyChangeResponse }: GetTemporaryIdCard) {
    yield new TemporaryIdCardLoading([], true);
    try {
      const cards = await IdCardProvider.getTemporaryIdCard(signedInCustomer().user, policyChangeResponse, vehicle);
      yield cards.length > 0 ? new IdCardsStateWithData(cards, true) : new TemporaryIdCardFailed([], true);
    } catch (error) {
      this.onError(error);
      yield new TemporaryIdCardFailed([], true);
    }
  }
}
