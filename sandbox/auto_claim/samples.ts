import { neighbor } from '../claims/samples';
import { busyPolicy } from '../data/busy_week';
import { auto, policyList } from '../data/policies';
import type { Shown } from '../data/sample';
import { repairServicesFor } from '../repair_services/samples';

export const autoClaimSamples: Shown[] = [
  {
    ...neighbor('48120111', 'Otto', 'Kerr', '54'),
    shows: 'three auto policies, whose claims offer no services, a rental car, and repairs with a rental car',
    policies: holder =>
      policyList([
        auto(holder, 'AU-8120111', [{ year: 2018, make: 'Mazda', model: 'CX-5', vin: 'JM3KFBDM5J0410263' }]),
        auto(holder, 'AU-8120112', [{ year: 2019, make: 'Kia', model: 'Soul', vin: 'KNDJP3A56K7018842' }]),
        auto(holder, 'AU-8120113', [{ year: 2022, make: 'Subaru', model: 'Outback', vin: '4S4BTANC3N3157706' }]),
      ]),
  },
  {
    ...neighbor('48120114', 'Una', 'Sole', '68'),
    shows: 'one auto policy, whose claims get no adjuster',
  },
];

export interface Services {
  /** The types of the services that a claim offers. */
  offerings: string[];
  /** The limits of the coverage "Rental" in dollars, where there is one. */
  rental?: { daily?: string; incident?: string };
}

/** By VIN, or by policy number for all vehicles of the policy. Whatever is not listed gets no services. */
export const servicesFor: Record<string, Services> = {
  'AU-8120112': { offerings: ['rentalCar'], rental: { daily: '40', incident: '1200' } },
  'AU-8120113': { offerings: ['bastrynAuto', 'driveIn', 'rentalCar'], rental: { daily: '30', incident: '900' } },
  [busyPolicy]: { offerings: ['bastrynAuto', 'rentalCar'], rental: { daily: '30', incident: '900' } },
  ...repairServicesFor,
};
