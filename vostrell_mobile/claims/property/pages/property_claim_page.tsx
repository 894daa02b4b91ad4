import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { cancelWizard } from '../../../common/elements/cancel_wizard';
import { WizardPage, type WizardPageProps } from '../../../common/pages/wizard_page';
import { loadClaims } from '../../claims_bloc';
import { type OnRecord, claimInDoubtQuestion, savedClaimQuestion } from '../../wizard/cancel_questions';
import type { PropertyClaimsBloc } from '../property_claims_bloc';

export const PropertyClaimPage = <Values,>(page: Omit<WizardPageProps<Values>, 'color'>) => (
  <WizardPage color={VLColors.teal} {...page} />
);

export const leaveUnsavedClaim = (bloc: PropertyClaimsBloc, title?: string) =>
  leave(bloc, {
    title,
    message: 'The information you have entered has not been saved, and will be lost. Do you still want to cancel?',
  });

export const leaveSavedClaim = (bloc: PropertyClaimsBloc, saved: OnRecord, title?: string) =>
  leave(bloc, savedClaimQuestion(saved, { title }));

/** A claim that may be submitted may be in the list now. */
function leave({ state }: PropertyClaimsBloc, usualQuestion: { title?: string; message: string }) {
  if (!state.mayBeSubmitted) return cancelWizard(usualQuestion);
  return cancelWizard({ ...claimInDoubtQuestion(state.claim?.claimNumber), onConfirm: loadClaims });
}
