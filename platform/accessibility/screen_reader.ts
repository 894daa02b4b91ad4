import { AccessibilityInfo, type Text, type TextInput, type View } from 'react-native';

/** Has the screen reader speak the text. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** Has the screen reader speak what came into view; whatever it says about the new page waits. */
export const speakOfNews = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { priority: 'high' });

/** Has the screen reader go on from here. What it returns takes that back. */
export function readFrom(view: View | Text | TextInput | null) {
  // At once, it would overtake the view, which the phone has yet to build.
  const timer = setTimeout(() => view && AccessibilityInfo.sendAccessibilityEvent(view, 'focus'));
  return () => clearTimeout(timer);
}

/** Has the customer go on here, when what they were at has made way for it. */
export const leadTo = readFrom;

/** Props of the text or button from which the screen reader goes on when it appears. */
export const readFirst = { accessible: true, ref: readFrom };
