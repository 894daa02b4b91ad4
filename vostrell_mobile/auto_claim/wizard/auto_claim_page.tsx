import { appHolders, useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { BackSwipe } from '../../../platform/screen/back_swipe';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { Heading } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { savedClaimQuestion } from '../../claims/wizard/cancel_questions';
import { cancelWizard } from '../../common/elements/cancel_wizard';
import { WizardPage, type WizardPageProps } from '../../common/pages/wizard_page';
import { useSend } from '../../common/use_send';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { AutoClaimResetEvent, type WizardEvent } from '../auto_claim_events';
import { AutoClaimRefusedState } from '../auto_claim_state';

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

export const forgetClaim = () => void appHolders.find(AutoClaimBloc).add(new AutoClaimResetEvent());

export const cancelUnsavedClaim = () =>
  cancelWizard({
    message: 'Information you have entered has not been saved, and will be lost.\nDo you still want to cancel?',
    onConfirm: forgetClaim,
  });

export const cancelSavedClaim = (onConfirm?: () => void) =>
  cancelWizard({ ...savedClaimQuestion({ title: '', separator: '\n' }), onConfirm });
