import { mayHaveGoneThrough } from '../common/may_have_gone_through';
import { MobileException, isOutcomeUnknown, isRefusal } from '../services/client/exceptions';
import { generalMessage, settings } from '../settings';

export const generalChangeMessage = `We’re sorry we’re having trouble processing this change. You may try again later or use ${settings.web.name} to make this update.`;

/** What the customer reads after the answer to "Submit" was lost. */
export const unconfirmedMessage = (advice: string) => mayHaveGoneThrough('your change', advice);

/** The same after a step before it. */
export const answerLostMessage = mayHaveGoneThrough(
  'this step',
  'Please try again, and check the summary before you submit. Your policy doesn’t change until then.',
);

/** What the customer reads about a step before "Submit" that failed. */
export const stepFailureMessage = (error: unknown, fixed?: string) =>
  isOutcomeUnknown(error) ? answerLostMessage : changeFailureMessage(error, fixed);

/** What the customer reads about a failed change: the service's own words where it has some. Never empty. */
export function changeFailureMessage(error: unknown, fixed = generalChangeMessage): string {
  const reason = isRefusal(error) ? writtenByService(error.body.message) : undefined; // an outage's is for engineers
  return popUpMessageOf(error) ?? reason ?? fixed;
}

/** The text that the service wrote for the customer, where a failure has one. */
export const popUpMessageOf = (error: unknown): string | undefined =>
  error instanceof MobileException ? writtenByService(error.body.policyManagementPopUpMessage) : undefined;

/** The client fills in the general message where no answer came. */
const writtenByService = (text: unknown) =>
  typeof text === 'string' && text.trim() !== '' && text !== generalMessage ? text : undefined;
