import type { ClaimLocation } from '../../../claims/models/claim_location';
import { MobileException, isOutage } from '../../../services/client/exceptions';
import { type AutoClaimBloc, ServicesEvent } from '../../auto_claim_bloc';
import { AutoClaimState } from '../../auto_claim_state';
import { EstimatesRepairsData, type ServiceType, type ShopType } from '../models/choices';
import type { RepairShop } from '../models/repair_shop';
import { getMyVehicleLocation } from '../offering_rules';
import { OfferingsProvider } from './offerings_provider';

export class RepairShopsInProgressState extends AutoClaimState {}
export class RetrieveRepairShopsSuccessfulState extends AutoClaimState {}
export class RetrieveRepairShopsUnsuccessfulState extends AutoClaimState {
  constructor(
    state: Partial<AutoClaimState>,
    readonly around: ClaimLocation,
    /** The service has turned the place down; any other failure says nothing about it. */
    readonly isRefused: boolean,
  ) {
    super(state);
  }
}

/** The summary leads into the services. What was chosen before may have been for another vehicle. */
export class ServiceOfferingsStartedEvent extends ServicesEvent {
  async *handle({ state }: AutoClaimBloc) {
    yield new AutoClaimState(state.without('estimatesRepairsData', 'rentalCarOfferingData'));
  }
}

/** Starts the choice anew; for a type of shop, with the shops around the vehicle. */
export class ServiceOfferingTypeChosenEvent extends ServicesEvent {
  constructor(readonly serviceType: ServiceType) {
    super();
  }

  async *handle(bloc: AutoClaimBloc) {
    const type = this.serviceType;
    if (type === 'decideLater') yield new AutoClaimState(listing(bloc.state, type));
    else yield* retrieveShops(bloc, type, getMyVehicleLocation(bloc.state));
  }
}

/** Looks for shops around another place. Where that fails, the earlier ones stay. */
export class RepairShopsSearchEvent extends ServicesEvent {
  constructor(
    readonly type: ShopType,
    readonly location: ClaimLocation,
  ) {
    super();
  }

  handle(bloc: AutoClaimBloc) {
    return retrieveShops(bloc, this.type, this.location, bloc.state.estimatesRepairsData?.repairShops);
  }
}

async function* retrieveShops(
  { state }: AutoClaimBloc,
  type: ShopType,
  around: ClaimLocation,
  earlierShops?: readonly RepairShop[],
) {
  yield new RepairShopsInProgressState(listing(state, type, earlierShops));
  try {
    const shops = await OfferingsProvider.retrieveRepairShops(state, type, around);
    yield new RetrieveRepairShopsSuccessfulState(listing(state, type, shops));
  } catch (error) {
    const isRefused = error instanceof MobileException && !isOutage(error);
    yield new RetrieveRepairShopsUnsuccessfulState(listing(state, type, earlierShops), around, isRefused);
  }
}

const listing = (state: AutoClaimState, type: ServiceType, repairShops: readonly RepairShop[] = []) => ({
  ...state,
  estimatesRepairsData: new EstimatesRepairsData({ type, repairShops }),
});

/** Adds an answer to the choice so far. */
abstract class RepairAnswerEvent extends ServicesEvent {
  constructor(private readonly answer: Partial<EstimatesRepairsData>) {
    super();
  }

  async *handle({ state }: AutoClaimBloc) {
    const estimatesRepairsData = new EstimatesRepairsData({ ...state.estimatesRepairsData, ...this.answer });
    yield new AutoClaimState({ ...state, estimatesRepairsData });
  }
}

export class ServiceOfferingRepairShopSelectedEvent extends RepairAnswerEvent {
  constructor(serviceProvider: RepairShop) {
    super({ serviceProvider });
  }
}

export class BastrynTypeNeedsTowingEvent extends RepairAnswerEvent {
  constructor(permissionToTow: boolean) {
    super({ permissionToTow });
  }
}

export class DriveinAppointmentDateSelectedEvent extends RepairAnswerEvent {
  constructor({ day, time }: { day: string; time: string }) {
    super({ appointmentDate: day, appointmentTime: time });
  }
}

/** Either answer leads to the choice of a type, so a shop that was picked before is given up. */
export class EstimatesRepairsMNRIUsersChoiceEvent extends ServicesEvent {
  constructor(readonly hasUsersChoice: boolean) {
    super();
  }

  async *handle({ state }: AutoClaimBloc) {
    const estimatesRepairsData = new EstimatesRepairsData({ hasUsersChoice: this.hasUsersChoice });
    yield new AutoClaimState({ ...state, estimatesRepairsData });
  }
}
