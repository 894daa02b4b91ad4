import { useBloc } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { AutoClaimBloc, type ServicesEvent } from '../auto_claim_bloc';
import { AutoClaimFlow } from '../auto_claim_flow';
import { AutoClaimSubmitSuccessfulState } from '../auto_claim_state';
import { showSubmissionFailed } from '../wizard/submit_claim';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { settings } from '../../settings';
import type { ShopType } from './models/choices';
import { hasShopOffering, isVehicleLocationPartOfMNRIStates } from './offering_rules';
import { GetRentalDataEvent, GetRentalDataSuccessfulState } from './state/rental_events';
import { ServiceOfferingTypeChosenEvent, ServiceOfferingsStartedEvent } from './state/repair_events';
import {
  ServiceOfferingAutoClaimOnlySubmitEvent,
  ServiceOfferingsAndAutoClaimBothSubmitEvent,
} from './state/submit_events';

const systemTrouble = `We're having system trouble. Sorry for the inconvenience. Try again or call us at ${settings.phone.claimsAndRoadside}.`;

export type Report = (event: string) => void;

/** Reports events as those of the page with this name. */
export const reportsOf =
  (page: string): Report =>
  event =>
    Reports.fireAnalyticsEvent(event, { parameters: { page } });

/** The ways on from a page of the services. */
export function useServices() {
  const bloc = useBloc(AutoClaimBloc);
  const send = useSend(bloc);

  async function openRentalPage() {
    const outcome = await send(new GetRentalDataEvent());
    if (outcome instanceof GetRentalDataSuccessfulState) AutoClaimFlow.goToPage('RentalVehicle-Page');
    else void showAlert({ message: systemTrouble });
  }

  async function submit(event: ServicesEvent, report?: Report) {
    const outcome = await send(event);
    const isSubmitted = outcome instanceof AutoClaimSubmitSuccessfulState;
    const withServices = event instanceof ServiceOfferingsAndAutoClaimBothSubmitEvent;
    const wentAlike = withServices && (outcome.booking?.outcome === 'accepted') === isSubmitted;
    report?.(submitReports[wentAlike ? 'both' : 'claim'][isSubmitted ? 'submitted' : 'failed']);
    if (isSubmitted) AutoClaimFlow.goToPage('Success-Page');
    else showSubmissionFailed(outcome);
  }

  return {
    send,
    openRentalPage,

    /** From the claim's summary. */
    async start() {
      const claim = await send(new ServiceOfferingsStartedEvent());
      if (!hasShopOffering(claim)) return openRentalPage();
      AutoClaimFlow.goToPage(isVehicleLocationPartOfMNRIStates(claim) ? 'UsersChoiceMNRI-Page' : 'ServiceChoice-Page');
    },

    /** The list opens at once, and shows the shops when they have come. */
    findShops(type: ShopType) {
      bloc.add(new ServiceOfferingTypeChosenEvent(type));
      AutoClaimFlow.goToPage('ShopsList-Page');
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
