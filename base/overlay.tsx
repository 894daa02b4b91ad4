import { type ReactNode, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Above, Beneath } from '../platform/screen/layers';
import { Contained } from './contained';

interface Options {
  /** Whether a tap beside it, or Back, closes it. */
  dismissible?: boolean;
  /** Whether Back closes it although a tap beside it does not. */
  backCloses?: boolean;
  /** A notice lets the page beneath go on. */
  notice?: boolean;
  /** Where it stands; in the middle unless said otherwise. */
  at?: 'center' | 'bottom' | 'full';
  onClose?(): void;
}
interface Overlay extends Options {
  id: number;
  element: ReactNode;
  close(): boolean;
}
let overlays: readonly Overlay[] = [];
let nextId = 0;
const listeners = new Set<() => void>();
const set = (next: readonly Overlay[]) => {
  overlays = next;
  listeners.forEach(listener => listener());
};

const topOf = (shown: readonly Overlay[]) => shown.findLast(overlay => !overlay.notice);

/** Shows an element above every page; the returned function closes exactly this one and tells whether it still stood. */
export function showOverlay(element: ReactNode, options: Options = {}) {
  const id = nextId++;
  const close = () => {
    const stood = overlays.some(overlay => overlay.id === id);
    if (stood) {
      set(overlays.filter(overlay => overlay.id !== id));
      options.onClose?.();
    }
    return stood;
  };
  set([...overlays, { ...options, id, element, close }]);
  return close;
}

/** Which overlay takes the touches; none when they reach the page. */
export const overlayOnTop = (): number | undefined => topOf(overlays)?.id;

/** What Back does while something stands above the pages; false when nothing does. */
export function backOnOverlay(): boolean {
  const top = topOf(overlays);
  if (top?.backCloses ?? top?.dismissible) top?.close();
  return top !== undefined;
}

/** Clears the way for another start; open questions count as dismissed. */
export const closeOverlays = () => [...overlays].reverse().forEach(overlay => overlay.close());

/** Asks and resolves with the answer; undefined when the question was dismissed. */
export const ask = <T,>(build: (answer: (value?: T) => void) => ReactNode, options: Options = { dismissible: true }) =>
  new Promise<T | undefined>(resolve => {
    const answer = (value?: T) => {
      resolve(value);
      close();
    };
    const close = showOverlay(build(answer), { ...options, onClose: () => resolve(undefined) });
  });

/** Stands at the root, around the pages. Only what is on top can be reached. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const shown = useSyncExternalStore(
    changed => {
      listeners.add(changed);
      return () => listeners.delete(changed);
    },
    () => overlays,
  );
  const top = topOf(shown);
  return (
    <>
      <Beneath covered={top !== undefined}>{children}</Beneath>
      {shown.map(overlay =>
        overlay.notice ? (
          <View key={overlay.id} style={styles.notice} role="status" pointerEvents="box-none">
            <Contained onFailure={overlay.close}>{overlay.element}</Contained>
          </View>
        ) : (
          <Above key={overlay.id} covered={overlay !== top} onEscape={backOnOverlay}>
            <Pressable
              style={[StyleSheet.absoluteFill, styles.shade]}
              onPress={overlay.dismissible ? overlay.close : undefined}
              accessible={false}
              focusable={false}
              tabIndex={-1}
            />
            <View style={[styles.layer, styles[overlay.at ?? 'center']]} pointerEvents="box-none">
              <Contained onFailure={overlay.close}>{overlay.element}</Contained>
            </View>
          </Above>
        ),
      )}
    </>
  );
}

const styles = StyleSheet.create({
  shade: { backgroundColor: '#0006' },
  layer: { flex: 1 },
  center: { alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  full: {},
  notice: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
