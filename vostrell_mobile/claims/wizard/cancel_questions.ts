import { mayBeSubmittedWarning } from './lost_answers';

/** What the service has of the customer's answers. */
const onRecord = {
  everything: 'Information gathered to this point has been saved.',
  earlierPages: 'Information from earlier pages has been saved. Changes on this page will be lost.',
  allButServices: 'Your claim information has been saved. Services are requested only when you submit the claim.',
  notTheLatest: 'Your latest changes have not been saved.',
};
export type OnRecord = keyof typeof onRecord;

interface Wording {
  /** "Unsaved Changes" unless given; empty for none. */
  title?: string;
  /** What stands between the two sentences. */
  separator?: ' ' | '\n';
}

/** Asked before a claim that the service has on record is left; for `cancelWizard`. */
export const savedClaimQuestion = (saved: OnRecord, { title, separator = ' ' }: Wording = {}) => ({
  title,
  message: `Your claim has been submitted and we will follow up with you soon.${separator}${onRecord[saved]}`,
  confirmText: 'OK',
  cancelText: 'GO BACK',
});

/** Takes the place of every other question once the answer to a submission was lost. */
export const claimInDoubtQuestion = (claimNumber?: string) => ({
  title: '',
  message: `${mayBeSubmittedWarning(claimNumber)}\nDo you still want to cancel?`,
});
