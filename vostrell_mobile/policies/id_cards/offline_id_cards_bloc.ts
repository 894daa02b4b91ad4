import { Bloc, type Loadable } from '../../../base/bloc';
import type { IdCard } from '../../services/policies/id_card';
import { ManageIDCardsStorage } from './manage_id_cards_storage';

export class LoadSavedIdCards {
  readonly kind = 'LoadSavedIdCards';
}
export class RemoveOfflineCardFromStorage {
  constructor(readonly idCard: IdCard) {}
}

type OfflineIdCardsState = Loadable<readonly IdCard[]>;

/** The ID cards that the device keeps, for a visitor who isn't signed in. */
export class OfflineIdCardsBloc extends Bloc<LoadSavedIdCards | RemoveOfflineCardFromStorage, OfflineIdCardsState> {
  get initialState(): OfflineIdCardsState {
    return {};
  }

  async *mapEventToState(event: LoadSavedIdCards | RemoveOfflineCardFromStorage) {
    if (event instanceof RemoveOfflineCardFromStorage) await ManageIDCardsStorage.removeIDCard(event.idCard);
    yield { data: await ManageIDCardsStorage.getSavedIDCardsList() };
  }
}
