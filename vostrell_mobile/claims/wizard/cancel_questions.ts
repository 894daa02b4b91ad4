import { mayBeSubmittedWarning } from './lost_answers';

interface Wording {
  /** "Unsaved Changes" unless given; empty for none. */
  title?: string;
  /** What stands between the two sentences. */
  separator?: ' ' | '\n';
}

/** Asked before a claim that the service has on record is left; for `cancelWizard`. */
export const savedClaimQuestion = ({ title, separator = ' ' }: Wording = {}) => ({
  title,
  message: `Your claim has been submitted and we will follow up with you soon.${separator}Information gathered to this point has been saved.`,
  confirmText: 'OK',
  cancelText: 'GO BACK',
});

/** Takes the place of every other question once the answer to a submission was lost. */
export const claimInDoubtQuestion = (claimNumber?: string) => ({
  title: '',
  message: `${mayBeSubmittedWarning(claimNumber)}\nDo you still want to cancel?`,
});
