import type { Json } from '../../../base/model';
import { type AutoClaimBloc, ServicesEvent } from '../../auto_claim/auto_claim_bloc';
import { AutoClaimState } from '../../auto_claim/auto_claim_state';
import { getMyVehicleLocation, hasRentalCarOffering } from '../offering_rules';
import { OfferingsProvider } from './offerings_provider';

/** Both say in `isServiceOfferingSubmitSuccess` what became of the services. */
export class ClaimSubmittedState extends AutoClaimState {}
class ClaimNotSubmittedState extends AutoClaimState {}

/** Books the chosen services, and then submits the claim whatever became of them. */
export class ServiceOfferingsAndAutoClaimBothSubmitEvent extends ServicesEvent {
  async *handle(bloc: AutoClaimBloc) {
    const isServiceOfferingSubmitSuccess = await book(bloc.state, chosenOfferings(bloc.state));
    // The holder drops a handler at its next state: after sign-out no claim goes out.
    yield new AutoClaimState({ ...bloc.state, isServiceOfferingSubmitSuccess });
    yield await submitClaim(bloc);
  }
}

/** Submits the claim without services, and takes back what an earlier try may have booked. */
export class ServiceOfferingAutoClaimOnlySubmitEvent extends ServicesEvent {
  async *handle(bloc: AutoClaimBloc) {
    if (bloc.state.isServiceOfferingSubmitSuccess !== undefined) {
      const isTakenBack = await book(bloc.state, []);
      yield new AutoClaimState({ ...bloc.state, isServiceOfferingSubmitSuccess: isTakenBack ? undefined : false });
    }
    yield await submitClaim(bloc);
  }
}

const book = (claim: AutoClaimState, offerings: Json[]) =>
  OfferingsProvider.submitServiceOfferings(claim, offerings).then(
    () => true,
    () => false,
  );

async function submitClaim(bloc: AutoClaimBloc) {
  const autoClaimData = await bloc.submitAutoClaim();
  return autoClaimData
    ? new ClaimSubmittedState({ ...bloc.state, autoClaimData })
    : new ClaimNotSubmittedState(bloc.state);
}

function chosenOfferings(state: AutoClaimState): Json[] {
  const { autoClaimData: claim, estimatesRepairsData: repair, rentalCarOfferingData: rental } = state;
  const policyNumber = claim.policyNumber ?? null;
  const offerings: Json[] = [];
  if (repair?.type === 'bastrynAuto') {
    offerings.push({ ...repair.toBastrynAutoRequestJson(), policyNumber });
    if (repair.permissionToTow) {
      const description = claim.vehicleRegisteredAddress ? 'pick up from the given location' : 'pick up from home';
      offerings.push(repair.toSecondaryTowRequestJson(getMyVehicleLocation(state).toTowingAddressJson(), description));
    }
  }
  if (repair?.type === 'driveIn') offerings.push({ ...repair.toDriveInRequestJson(), policyNumber });
  if (hasRentalCarOffering(state) && rental?.requestedRentalService) {
    offerings.push({ ...rental.toRentalCarRequestJson(), policyNumber });
  }
  return offerings;
}
