import { AccessibilityInfo, type View } from 'react-native';

/** Has the screen reader speak the text. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** Has the screen reader go on from here. */
export const readFrom = (view: View) => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
