import { useBloc } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useSend } from '../../common/use_send';
import { settings } from '../../settings';
import { AutoClaimBloc, type ServicesEvent } from '../auto_claim_bloc';
import { AutoClaimSubmitSuccessfulState } from '../auto_claim_state';
import { stepAfterSummary } from '../next_step';
import { steps } from '../steps';
import type { Report } from '../wizard/reports';
import { showSubmissionFailed } from '../wizard/submit_claim';
import type { ShopType } from './models/choices';
import { GetRentalDataEvent, GetRentalDataSuccessfulState } from './state/rental_events';
import { ServiceOfferingTypeChosenEvent, ServiceOfferingsStartedEvent } from './state/repair_events';
import {
  ServiceOfferingAutoClaimOnlySubmitEvent,
  ServiceOfferingsAndAutoClaimBothSubmitEvent,
} from './state/submit_events';

const systemTrouble = `We're having system trouble. Sorry for the inconvenience. Try again or call us at ${settings.phone.claimsAndRoadside}.`;

/** The ways on from a page of the services. */
export function useServices() {
  const bloc = useBloc(AutoClaimBloc);
  const send = useSend(bloc);

  async function openRentalPage() {
    const outcome = await send(new GetRentalDataEvent());
    if (outcome instanceof GetRentalDataSuccessfulState) steps.open('/autoClaimRentalVehicle');
    else void showAlert({ message: systemTrouble });
  }

  async function submit(event: ServicesEvent, report?: Report) {
    const outcome = await send(event);
    const isSubmitted = outcome instanceof AutoClaimSubmitSuccessfulState;
    const withServices = event instanceof ServiceOfferingsAndAutoClaimBothSubmitEvent;
    const wentAlike = withServices && (outcome.booking?.outcome === 'accepted') === isSubmitted;
    report?.(submitReports[wentAlike ? 'both' : 'claim'][isSubmitted ? 'submitted' : 'failed']);
    if (isSubmitted) steps.open('/autoClaimSuccessRoute');
    else showSubmissionFailed(outcome);
  }

  return {
    send,
    openRentalPage,

    /** From the claim's summary. */
    async start() {
      const claim = await send(new ServiceOfferingsStartedEvent());
      const step = stepAfterSummary(claim);
      if (step === '/autoClaimRentalVehicle') await openRentalPage();
      else steps.open(step);
    },

    /** The list opens at once, and shows the shops when they have come. */
    findShops(type: ShopType) {
      bloc.add(new ServiceOfferingTypeChosenEvent(type));
      steps.open('/autoClaimServiceShopList');
    },

    decideLater: () => send(new ServiceOfferingTypeChosenEvent('decideLater')),
    submitWithServices: (report: Report) => submit(new ServiceOfferingsAndAutoClaimBothSubmitEvent(), report),
    submitClaimAlone: (report?: Report) => submit(new ServiceOfferingAutoClaimOnlySubmitEvent(), report),
  };
}

/** Analytics hears of the services only where they fared as the claim did. */
const submitReports = {
  both: { submitted: 'AutoClaimAndServiceOfferingSuccessful', failed: 'AutoClaimAndServiceOfferingUnsuccessful' },
  claim: { submitted: 'AutoClaimSuccessful', failed: 'AutoClaimUnsuccessful' },
};
