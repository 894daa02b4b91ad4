import type { ScrollView } from 'react-native';

/** A region with a control in it scrolls from there, and needs no stop of its own for the Tab key. */
export function allowKeyboardScroll(scroller: ScrollView | null): void {
  const region: HTMLElement | undefined = scroller?.getScrollableNode();
  if (!region) return;
  const overflows = region.scrollHeight > region.clientHeight || region.scrollWidth > region.clientWidth;
  if (overflows && !region.querySelector(reachable)) region.tabIndex = 0;
  else region.removeAttribute('tabindex');
}

const reachable = ':is(input, textarea, [tabindex="0"]):not([inert] *)';
