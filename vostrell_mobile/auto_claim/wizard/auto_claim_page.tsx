import { appHolders, useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { BackSwipe } from '../../../platform/screen/back_swipe';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { Heading } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { loadClaims } from '../../claims/claims_bloc';
import { savedClaimQuestion } from '../../claims/wizard/cancel_questions';
import { cancelWizard } from '../../common/elements/cancel_wizard';
import { WizardPage, type WizardPageProps } from '../../common/pages/wizard_page';
import { useSend } from '../../common/use_send';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { AutoClaimResetEvent, SummaryPageViewedEvent, type WizardEvent } from '../auto_claim_events';
import { AutoClaimRefusedState } from '../auto_claim_state';
import { bookingTrouble } from '../repair_services/models/booking';
import { ServiceOfferingsTakeBackEvent } from '../repair_services/state/submit_events';
import { steps } from '../steps';
import { mayBeSubmittedWarning } from './submit_claim';

interface Props<Values> extends Omit<WizardPageProps<Values>, 'pageTitle' | 'color'> {
  heading: string;
}

/** One step of the auto claim. */
export const AutoClaimPage = <Values,>({ heading, children, ...page }: Props<Values>) => (
  <BackSwipe fromEdge onSwipe={navigator.back}>
    <WizardPage {...page} pageTitle="File a claim" color={VLColors.teal}>
      <Heading text={heading} />
      {children}
    </WizardPage>
  </BackSwipe>
);

export const useAutoClaim = () => useBlocState(useBloc(AutoClaimBloc));

/** Sends an event whose call the page waits for, and tells whether it may go on. The customer reads why not. */
export function useAwaitedCall() {
  const send = useSend(useBloc(AutoClaimBloc));
  return async (event: WizardEvent): Promise<boolean> => {
    const outcome = await send(event);
    if (!(outcome instanceof AutoClaimRefusedState)) return true;
    void showAlert({ message: outcome.errorMessage });
    return false;
  };
}

export function openSummary(sectionToExpand: string) {
  appHolders.find(AutoClaimBloc).add(new SummaryPageViewedEvent());
  steps.open('/autoClaimSummary', sectionToExpand);
}

export const forgetClaim = () => void appHolders.find(AutoClaimBloc).add(new AutoClaimResetEvent());

export function cancelUnsavedClaim() {
  const { state } = appHolders.find(AutoClaimBloc);
  const ask = (whatIsAtStake: string) => `${whatIsAtStake}\nDo you still want to cancel?`;
  return cancelWizard(
    state.mayBeSubmitted
      ? { title: '', message: ask(mayBeSubmittedWarning(state)), onConfirm: leaveToClaims }
      : { message: ask('Information you have entered has not been saved, and will be lost.'), onConfirm: giveUpClaim },
  );
}

/** A claim that may be submitted keeps its services, and may be in the list now. */
function leaveToClaims() {
  forgetClaim();
  loadClaims();
}

async function giveUpClaim() {
  const takingBack = appHolders.find(AutoClaimBloc).submit(new ServiceOfferingsTakeBackEvent());
  forgetClaim();
  const outcome = await takingBack;
  const message = typeof outcome === 'object' && 'state' in outcome && bookingTrouble(outcome.state.booking);
  if (message) void showAlert({ message });
}

export const cancelSavedClaim = (onConfirm?: () => void) =>
  cancelWizard({ ...savedClaimQuestion({ title: '', separator: '\n' }), onConfirm });
