import type { YesNoOrNotSure } from '../../../vostrell_ui/choices/yes_no';

/** Absent for "not sure", and for a question that was not asked. */
export const parseBoolFromYesNo = (answer: YesNoOrNotSure | undefined) =>
  answer === 'yes' ? true : answer === 'no' ? false : undefined;

/** The answer that a saved value came from. */
export const yesOrNo = (value: boolean | undefined) => (value === undefined ? undefined : value ? 'yes' : 'no');

/** The same where the question had to be answered and offered "Not Sure". */
export const yesNoOrNotSure = (value: boolean | undefined) => yesOrNo(value) ?? 'not sure';
