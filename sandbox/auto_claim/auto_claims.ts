/*
 * Fills in the vehicle part of auto claims and describes the policy behind a claim. Opening a
 * claim lists the policy's vehicles; an update matches the claim's vehicle to them by id and
 * derives the services on offer. The update and `policyDetail` share one lookup, so offers and
 * rental limits come from the same entry.
 */
import type { ClaimKind, Insured } from '../claims/claim_records';
import { adjusterFor } from '../claims/samples';
import { servicesFor } from './samples';

type Policy = Insured['policy'];
type Listed = { vehicleId: number; vin: string; year: number; fullMake: string; model: string };

const vehiclesOf = ({ vehicleList = [] }: Policy) =>
  (vehicleList as Listed[]).map(({ vehicleId, vin, year, fullMake, model }) => ({
    id: `v:${vehicleId}`,
    vin,
    year: String(year),
    make: fullMake,
    model,
  }));

/**
 * An entry for the VIN wins over one for the whole policy.
 */
const servicesOf = (policy: Policy, vin: string) => servicesFor[vin] ?? servicesFor[policy.number] ?? { offerings: [] };

export const autoClaims: ClaimKind = {
  opened: ({ policy }) => ({ policyVehicles: vehiclesOf(policy), collisions: [] }),

  // A vehicle that is not on the policy stays as it was sent and gets no offerings; a listed one
  // gains its VIN.
  updated(claim, { policy }) {
    const listed = vehiclesOf(policy).find(({ id }) => id === claim.vehicle?.id);
    const offerings = listed ? servicesOf(policy, listed.vin).offerings : [];
    return {
      injury: undefined,
      isInjured: claim.injury,
      vehicle: listed ? { ...claim.vehicle, vin: listed.vin } : claim.vehicle,
      incidentId: claim.vehicle && `inc:${claim.claimNumber}`,
      serviceOfferings: offerings.map(type => ({ type, publicID: `so:${type}` })),
      adjuster: adjusterFor(claim),
    };
  },
};

/**
 * Turns '40' into `{ currency: 'USD', amount: '40' }`; a missing limit stays undefined.
 */
const dollars = (amount?: string) => amount && { currency: 'USD', amount };

/** The policy behind a claim, with the limits of a rental car. */
export function policyDetail(policy: Policy) {
  const vehicles = vehiclesOf(policy).map(({ vin }) => {
    const { rental } = servicesOf(policy, vin);
    const limits = { dailyLimit: dollars(rental?.daily), incidentLimit: dollars(rental?.incident) };
    return { vIN: vin, coverages: [{ name: 'Collision' }, ...(rental ? [{ name: 'Rental', ...limits }] : [])] };
  });
  return { lobs: { personalAuto: { vehicles } } };
}
