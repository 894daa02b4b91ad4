import { type ComponentProps, useEffect, useRef } from 'react';
import { usePageInView } from '../../base/place_in_stack';
import { speakOfNews } from '../../platform/accessibility/screen_reader';
import { Copy } from '../text/text';

/**
 * Has the text of an element with the role "status" or "alert" spoken once it is in view. Phones know no such roles, and
 * an iPhone no live regions.
 */
export function useSpoken(text: string | undefined) {
  const isInView = usePageInView();
  const spoken = useRef<string>(undefined);
  useEffect(() => {
    if (!isInView || spoken.current === text) return;
    spoken.current = text;
    if (text) speakOfNews(text);
  }, [isInView, text]);
}

/** A text that comes up because something went wrong. */
export function AlertText(copy: ComponentProps<typeof Copy>) {
  useSpoken(copy.text);
  return <Copy role="alert" {...copy} />;
}
