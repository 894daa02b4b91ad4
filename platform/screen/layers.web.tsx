import { type CSSProperties, type KeyboardEvent, type ReactNode, useLayoutEffect, useRef } from 'react';

export const Beneath = ({ covered, children }: { covered: boolean; children: ReactNode }) => (
  <div inert={covered} style={page}>
    {children}
  </div>
);

/** Where the focus was on the page, for a layer that took it from one that has gone since. It keeps no closed page. */
let focusedOnPage: WeakRef<HTMLElement> | undefined;

/** Has the focus as long as it stands, and gives it back. */
export function Above({ covered, onEscape, children }: { covered: boolean; onEscape(): void; children: ReactNode }) {
  const layer = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const focusedBefore = document.activeElement as HTMLElement;
    if (!focusedBefore.closest('[data-layer]')) focusedOnPage = new WeakRef(focusedBefore);
    layer.current?.focus();
    return () => {
      // The page beneath can take the focus only when it is no longer inert.
      setTimeout(() => (focusedBefore.isConnected ? focusedBefore : focusedOnPage?.deref())?.focus());
    };
  }, []);
  /** Asked first, since a text field keeps its keys to itself. */
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    onEscape();
  };
  return (
    <div ref={layer} data-layer inert={covered} tabIndex={-1} onKeyDownCapture={onKeyDown} style={overlay}>
      {children}
    </div>
  );
}

/** A page that comes back has the focus where it was; the browser took it from the hidden page. */
export function useKeptFocus(isOpen: boolean) {
  const focused = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (!isOpen) return;
    focused.current?.focus({ preventScroll: true });
    return () => void (focused.current = document.activeElement as HTMLElement);
  }, [isOpen]);
}

const column: CSSProperties = { display: 'flex', flexDirection: 'column' };
const page: CSSProperties = { ...column, flex: 1, minHeight: 0 };
const overlay: CSSProperties = { ...column, position: 'absolute', inset: 0, outline: 'none' };
