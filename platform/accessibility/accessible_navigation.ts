import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform, type ViewProps } from 'react-native';

/** Whether a screen reader guides the customer. */
export function useAccessibleNavigation(): boolean {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsOn);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    return () => subscription.remove();
  }, []);
  return isOn;
}

/** Props of an element that a touch alone does not press, but a keyboard or a switch does. */
export const pressedWithoutTouch = (press: () => void) =>
  ({
    accessible: true,
    focusable: true,
    onClick: press,
    // Android clicks without it, and a click counts as a use of the app, which an action does not.
    ...(Platform.OS === 'ios' && {
      onAccessibilityTap: press,
      accessibilityActions: [{ name: 'activate' }],
      onAccessibilityAction: press,
    }),
  }) as ViewProps;
