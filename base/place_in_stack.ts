import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the page around this element is the one on top. A dialog belongs to no page and is always open. */
export function usePageIsOpen(): boolean {
  const page = useContext(NavigationContext);
  return useSyncExternalStore(
    changed => {
      const ends = [page?.addListener('focus', changed), page?.addListener('blur', changed)];
      return () => ends.forEach(end => end?.());
    },
    () => page?.isFocused() ?? true,
  );
}

/** Whether a page lies beneath the one around this element; undefined where there is no page. */
export const useCanGoBack = (): boolean | undefined => useContext(NavigationContext)?.canGoBack();

/** Tells, at any later time, whether the page around this element has left the stack. */
export function usePageIsGone(): () => boolean {
  const pages = useContext(NavigationContext);
  const page = useContext(NavigationRouteContext);
  return () => pages?.getState().routes.every(({ key }) => key !== page?.key) ?? false;
}
