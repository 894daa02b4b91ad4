/**
 * Tells that there is no pull gesture in a browser.
 */
export const hasPullGesture = false;
