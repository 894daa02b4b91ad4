import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useSyncExternalStore } from 'react';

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

/** False around what a pager holds ready beside the page that it shows. */
export const InPager = createContext(true);
/** Whether the customer sees the page around this element, of the app and of the pager. */
export function usePageInView(): boolean {
  const isInPager = useContext(InPager);
  return usePageIsOpen() && isInPager;
}

/** Whether a page lies beneath the one around this element; undefined where there is no page. */
export const useCanGoBack = (): boolean | undefined => useContext(NavigationContext)?.canGoBack();

/** Tells, at any later time, whether the page around this element has left the stack. */
export function usePageIsGone(): () => boolean {
  const pages = useContext(NavigationContext);
  const page = useContext(NavigationRouteContext);
  return () => pages?.getState().routes.every(({ key }) => key !== page?.key) ?? false;
}

/** How many elements of each page want its swipe off. */
const againstSwipe = new WeakMap<object, number>();

/** Switches the iPhone's swipe back off for the page around this element, as long as the element stands. */
export function useWithoutSwipeBack() {
  const page = useContext(NavigationContext);
  useEffect(() => {
    if (!page) return;
    const count = (change: number) => {
      const against = (againstSwipe.get(page) ?? 0) + change;
      againstSwipe.set(page, against);
      page.setOptions({ gestureEnabled: against === 0 });
    };
    count(1);
    return () => count(-1);
  }, [page]);
}
