/*
 * Words what the customer is told when a claim may have been started, saved or submitted all the
 * same. The last is a function because its text carries the claim number.
 */
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { settings } from '../../settings';

const phone = settings.phone.claimsAndRoadside;

export const mayBeOpened = mayHaveGoneThrough(
  'starting your claim',
  `Check your connection and try again. If your claims then list this incident twice, call us at ${phone}.`,
);

export const mayBeSaved = mayHaveGoneThrough(
  'saving this page',
  'Check your connection, then continue again to be sure.',
);

export const mayBeSubmittedWarning = (claimNumber?: string) =>
  mayHaveGoneThrough(
    `your claim ${claimNumber}`,
    `Before you start a new claim, check for our confirmation email or call us at ${phone}.`,
  );
