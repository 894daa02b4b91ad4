/**
 * Tells pages in a browser that pulling down refreshes nothing.
 */
export const hasPullGesture = false;
