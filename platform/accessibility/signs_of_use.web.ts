import { useEffect } from 'react';
import type { ViewProps } from 'react-native';

const signs = ['pointerdown', 'click', 'keydown', 'input', 'wheel', 'popstate'];

/** The window hears them, also while nothing of the app has the focus. */
export function useSignsOfUse(react: () => void): ViewProps {
  useEffect(() => {
    signs.forEach(sign => addEventListener(sign, react, { capture: true, passive: true }));
    return () => signs.forEach(sign => removeEventListener(sign, react, { capture: true }));
  }, [react]);
  return {};
}
