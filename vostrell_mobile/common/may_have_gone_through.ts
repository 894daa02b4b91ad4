/** What the customer reads after a lost answer. The advice says what to check. */
export const mayHaveGoneThrough = (what: string, advice = '') =>
  `We didn't get a confirmation, but ${what} may have gone through. ${advice}`.trim();
