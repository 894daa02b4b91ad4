import { Failure } from '../../../base/bloc';
import { appHolders, useBloc, useBlocState } from '../../../base/bloc_react';
import { joined } from '../../../base/joined';
import { navigator } from '../../../base/navigator';
import { BackSwipe } from '../../../platform/screen/back_swipe';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { Heading } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { loadClaims } from '../../claims/claims_bloc';
import { type OnRecord, claimInDoubtQuestion, savedClaimQuestion } from '../../claims/wizard/cancel_questions';
import { cancelWizard } from '../../common/elements/cancel_wizard';
import { useStepForm } from '../../common/pages/step_form';
import { WizardPage, type WizardPageProps } from '../../common/pages/wizard_page';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { ResetClaim, SummaryPageViewed } from '../auto_claim_events';
import { bookingTrouble } from '../repair_services/models/booking';
import { TakeBackServices } from '../repair_services/state/services_events';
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

/** The form of a step, whose entries Back keeps. Once the summary has been reached, a step starts from the claim. */
export function useClaimForm<Values>(step: string, initialValues?: Partial<Values>) {
  const { autoClaimFnol, hasReachedSummary } = useAutoClaim();
  const isFirstPass = autoClaimFnol.claimNumber && !hasReachedSummary; // without a claim its default is everybody's
  return useStepForm<Values>(isFirstPass ? autoClaimFnol : {}, step, { initialValues });
}

export function openSummary(sectionToExpand: string) {
  appHolders.find(AutoClaimBloc).add(new SummaryPageViewed());
  steps.open('/autoClaimSummary', sectionToExpand);
}

export const forgetClaim = () => void appHolders.find(AutoClaimBloc).add(new ResetClaim());

export function cancelUnsavedClaim() {
  if (claimNow().mayBeSubmitted) return cancelClaimInDoubt();
  const message = 'Information you have entered has not been saved, and will be lost.\nDo you still want to cancel?';
  return cancelWizard({ message, onConfirm: giveUpClaim });
}

export function cancelSavedClaim(saved: OnRecord, onConfirm?: () => void) {
  const { mayBeSubmitted, unconfirmedSave } = claimNow();
  if (mayBeSubmitted) return cancelClaimInDoubt();
  const question = savedClaimQuestion(unconfirmedSave ? 'notTheLatest' : saved, { title: '', separator: '\n' });
  return cancelWizard({ ...withBookingTrouble(question), onConfirm });
}

const claimNow = () => appHolders.find(AutoClaimBloc).state;

/** A claim that may be submitted keeps its services, and may be in the list now. */
const cancelClaimInDoubt = () =>
  cancelWizard({
    ...withBookingTrouble(claimInDoubtQuestion(claimNow().autoClaimData.claimNumber)),
    onConfirm() {
      forgetClaim();
      loadClaims();
    },
  });

/** Whoever leaves never sees the success page, which would tell of it. */
const withBookingTrouble = (question: { message: string }) => ({
  ...question,
  message: joined('\n\n', bookingTrouble(claimNow().booking), question.message),
});

async function giveUpClaim() {
  const takingBack = appHolders.find(AutoClaimBloc).submit(new TakeBackServices());
  forgetClaim();
  const outcome = await takingBack;
  if (outcome instanceof Failure) void showAlert(outcome);
}
