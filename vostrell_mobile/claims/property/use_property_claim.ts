import { useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator, page } from '../../../base/navigator';
import { Argument } from '../../../base/routes';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useSend } from '../../common/use_send';
import { PropertyClaimsBloc, type PropertyClaimsEvent } from './property_claims_bloc';

/** The pages after the first, with their names in analytics. */
export const propertyClaimScreens = {
  '/propertyClaimIncidentDetails': 'Claims Property FNOL _ Incident details',
  '/propertyClaimContactInformation': 'Claims Property FNOL _ Contact info',
  '/propertyClaimAreasOfDamage': 'Claims Property FNOL _ Areas of damage',
  '/propertyClaimAdditionalDetails': 'Claims Property FNOL _ Additional details',
  '/propertyClaimSummary': 'Claims Property FNOL _ Summary',
  '/propertyClaimSubmittedSuccess': 'Claims Property FNOL _ Success',
};
export type PropertyClaimStep = keyof typeof propertyClaimScreens;

/** What a page of the wizard works with. */
export function usePropertyClaim() {
  const bloc = useBloc(PropertyClaimsBloc);
  const send = useSend(bloc);
  return {
    state: useBlocState(bloc),

    /** Hands the page's answers over and tells whether that worked; if not, the customer has been told. */
    async save(event: PropertyClaimsEvent, options?: { spinner: boolean }): Promise<boolean> {
      const { errorMessage } = await send(event, options);
      if (errorMessage) void showAlert({ message: errorMessage });
      return !errorMessage;
    },

    open(step: PropertyClaimStep) {
      void navigator.push(page('claims', new Argument(step, propertyClaimScreens[step], bloc)));
    },
  };
}
