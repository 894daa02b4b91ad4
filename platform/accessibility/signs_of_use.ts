import { useEffect } from 'react';
import { BackHandler, type ViewProps } from 'react-native';

/**
 * Props of the root, through which `react` hears of every use of the app. TalkBack, switches and keyboards touch
 * nothing: they click, move the focus and change what stands in a field.
 */
export function useSignsOfUse(react: () => void): ViewProps {
  useEffect(() => {
    const back = BackHandler.addEventListener('hardwareBackPress', () => void react());
    return () => back.remove();
  }, [react]);
  return {
    onTouchStartCapture: react,
    onClickCapture: react,
    onFocusCapture: react,
    onChangeCapture: react,
  } as ViewProps;
}
