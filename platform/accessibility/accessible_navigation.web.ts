import type { MouseEvent } from 'react';
import type { ViewProps } from 'react-native';

/** A page cannot know. */
export const useAccessibleNavigation = () => false;

/** A click that comes from a keyboard or a screen reader counts no presses. */
export const pressedWithoutTouch = (press: () => void) =>
  ({ tabIndex: 0, onClick: (event: MouseEvent) => event.detail === 0 && press() }) as ViewProps;
