import { AccessibilityInfo } from 'react-native';

/** Has the screen reader speak the text. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
