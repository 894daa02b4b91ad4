/** Whether pulling a page down can refresh it. */
export const hasPullGesture = true;
