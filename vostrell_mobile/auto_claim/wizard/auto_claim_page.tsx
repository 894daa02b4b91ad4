import { Failure } from '../../../base/bloc';
import { appHolders, useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { BackSwipe } from '../../../platform/screen/back_swipe';
import { Heading } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { loadClaims } from '../../claims/claims_bloc';
import { savedClaimQuestion } from '../../claims/wizard/cancel_questions';
import { cancelWizard } from '../../common/elements/cancel_wizard';
import { WizardPage, type WizardPageProps } from '../../common/pages/wizard_page';
import { showFailure } from '../../common/use_send';
import { AutoClaimBloc, mayBeSubmittedWarning } from '../auto_claim_bloc';
import { AutoClaimResetEvent, SummaryPageViewedEvent } from '../auto_claim_events';
import { ServicesTakeBackEvent } from '../repair_services/state/services_events';
import { steps } from '../steps';

interface Props<Values> extends Omit<WizardPageProps<Values>, 'pageTitle' | 'color'> {
  heading: string;
}

/** What the pages of the claim and those of its services have in common. */
export const AutoClaimFrame = <Values,>(page: Omit<WizardPageProps<Values>, 'color'>) => (
  <BackSwipe fromEdge onSwipe={navigator.back}>
    <WizardPage {...page} color={VLColors.teal} />
  </BackSwipe>
);

/** One step of the auto claim, up to its summary. */
export const AutoClaimPage = <Values,>({ heading, children, ...page }: Props<Values>) => (
  <AutoClaimFrame {...page} pageTitle="File a claim">
    <Heading text={heading} />
    {children}
  </AutoClaimFrame>
);

export const useAutoClaim = () => useBlocState(useBloc(AutoClaimBloc));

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
  const takingBack = appHolders.find(AutoClaimBloc).submit(new ServicesTakeBackEvent());
  forgetClaim();
  const outcome = await takingBack;
  if (outcome instanceof Failure) void showFailure(outcome);
}

export const cancelSavedClaim = (onConfirm?: () => void) =>
  cancelWizard({ ...savedClaimQuestion({ title: '', separator: '\n' }), onConfirm });
