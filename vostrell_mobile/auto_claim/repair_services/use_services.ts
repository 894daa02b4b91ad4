/*
 * Gives the pages of the services their ways onward: each sends an event to the bloc, and most
 * then open the next page. Submitting also reports to analytics, judged by the outcome that the
 * booking has in the state at that moment.
 */
import { useBloc } from '../../../base/bloc_react';
import { useSend } from '../../common/use_send';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { SubmitClaim } from '../auto_claim_events';
import { stepAfterSummary } from '../next_step';
import { steps } from '../steps';
import type { Report } from '../wizard/reports';
import type { ShopType } from './models/choices';
import { ChooseServiceType, LoadRentalCoverage, ResetServiceChoices } from './state/services_events';

/** The ways on from a page of the services. */
export function useServices() {
  const bloc = useBloc(AutoClaimBloc);
  const send = useSend(bloc);

  async function openRentalPage() {
    // Waits for the limits, so the page does not open before the request has ended.
    await send(new LoadRentalCoverage());
    steps.open('/autoClaimRentalVehicle');
  }

  async function submit(scope: SubmitClaim['scope'], report?: Report) {
    const reportThat = (claim: 'submitted' | 'failed') => {
      // An 'unknown' outcome or no booking at all counts as failed. If the claim is submitted but
      // its services were refused, the two differ and only AutoClaimSuccessful is reported.
      const services = bloc.state.booking?.outcome === 'accepted' ? 'submitted' : 'failed';
      report?.(submitReports[scope === 'withServices' && services === claim ? 'both' : 'claim'][claim]);
    };
    await send(new SubmitClaim(scope), {
      onFailure: () => reportThat('failed'),
    });
    reportThat('submitted');
    steps.open('/autoClaimSuccessRoute');
  }

  return {
    openRentalPage,

    /** From the claim's summary. */
    async start() {
      // The next step is worked out from the result of the reset, not from the old choices.
      const step = stepAfterSummary(await send(new ResetServiceChoices()));
      if (step === '/autoClaimRentalVehicle') await openRentalPage();
      else steps.open(step);
    },

    /** The list opens at once, and shows the shops when they have come. */
    findShops(type: ShopType) {
      // Added without waiting, so the search is still running when the list opens.
      bloc.add(new ChooseServiceType(type));
      steps.open('/autoClaimServiceShopList');
    },

    decideLater: () => send(new ChooseServiceType('decideLater')),
    submitWithServices: (report: Report) => submit('withServices', report),
    submitClaimAlone: (report?: Report) => submit('claimAlone', report),
  };
}

/** Analytics hears of the services only where they fared as the claim did. */
const submitReports = {
  both: { submitted: 'AutoClaimAndServiceOfferingSuccessful', failed: 'AutoClaimAndServiceOfferingUnsuccessful' },
  claim: { submitted: 'AutoClaimSuccessful', failed: 'AutoClaimUnsuccessful' },
};
