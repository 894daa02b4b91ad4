/*
 * Keeps the rental part of the claim's state: one event fetches the policy's limits, the other
 * adds the customer's answer to them. Both yield a new state instead of changing the old one.
 */
import { type AutoClaimBloc, ServicesEvent } from '../../auto_claim_bloc';
import { AutoClaimState } from '../../auto_claim_state';
import { RentalCarOfferingData } from '../models/choices';
import type { RepairShopAddress } from '../models/repair_shop';
import { OfferingsProvider } from './offerings_provider';

/**
 * Neither subclass adds a field; the class itself tells a listener how the fetch ended.
 */
export class GetRentalDataSuccessfulState extends AutoClaimState {}
class GetRentalDataUnsuccessfulState extends AutoClaimState {}

/** Fetches what the policy pays for a rental car. */
export class GetRentalDataEvent extends ServicesEvent {
  async *handle(bloc: AutoClaimBloc) {
    // The error is dropped here, and undefined stands for the failure in the next two lines.
    const rentalCarOfferingData = await rentalLimits(bloc.state).catch(() => undefined);
    const Outcome = rentalCarOfferingData ? GetRentalDataSuccessfulState : GetRentalDataUnsuccessfulState;
    // The state is read after the wait, so what changed during the fetch is kept.
    yield new Outcome({ ...bloc.state, rentalCarOfferingData });
  }
}

async function rentalLimits(claim: AutoClaimState): Promise<RentalCarOfferingData> {
  const vehicles = (await OfferingsProvider.getRentalCarOfferingData(claim))?.lobs?.personalAuto?.vehicles;
  const vehicle = vehicles?.find(({ vin }) => vin === claim.autoClaimData.vehicle?.vin);
  const rental = vehicle?.coverages?.find(({ name }) => name === 'Rental');
  return new RentalCarOfferingData({
    // An answer that lists no vehicles or no coverages at all rules nothing out.
    isNotCovered: Boolean(vehicle ? vehicle.coverages && !rental : vehicles),
    rentalDailyLimit: rental?.dailyLimit?.amount,
    rentalIncidentLimit: rental?.incidentLimit?.amount,
  });
}

export class SaveRentalSelectionEvent extends ServicesEvent {
  constructor(
    readonly requestedRentalService: boolean,
    readonly preferredAddress?: RepairShopAddress,
  ) {
    super();
  }

  async *handle({ state }: AutoClaimBloc) {
    const { requestedRentalService, preferredAddress } = this;
    // The limits fetched before survive the spread, while both answers are overwritten: saving
    // without an address clears an earlier one.
    const answered = { ...state.rentalCarOfferingData, requestedRentalService, preferredAddress };
    yield new AutoClaimState({ ...state, rentalCarOfferingData: new RentalCarOfferingData(answered) });
  }
}
