import { appHolders } from '../../base/bloc_react';
import { BookedOfferings } from '../../sandbox/repair_services/calls';
import { ownerOf } from '../../sandbox/repair_services/samples';
import { AutoClaimBloc } from '../auto_claim/auto_claim_bloc';
import { CreateAutoClaimFnol, SaveVehicleDetails, type VehicleDetails } from '../auto_claim/auto_claim_events';
import type { ClaimLocation } from '../claims/models/claim_location';
import { sandbox } from '../services/test_sandbox';
import { signInAs } from './open_page';

/** The owner of a sample policy has told a claim, and the service has said what it offers. */
export async function tellClaim(policyNumber: string, vehicleRegisteredAddress?: ClaimLocation) {
  await signInAs(ownerOf(policyNumber));
  const bloc = appHolders.find(AutoClaimBloc);
  await bloc.submit(new CreateAutoClaimFnol({ policyNumber, timeOfLoss: '03/15/2021 21:05:00', isInjured: false }));
  const [vehicle] = bloc.state.autoClaimFnol.policyVehicles!;
  await bloc.submit(new SaveVehicleDetails({ vehicle, vehicleRegisteredAddress } as VehicleDetails));
}

export const claimsWereLoaded = () =>
  sandbox.calls.some(({ method, path }) => method === 'GET' && path.endsWith('/claims'));

export const booked = () => [...sandbox.state.of(BookedOfferings).byIncident.values()].at(-1);
