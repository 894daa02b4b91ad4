import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useSyncExternalStore } from 'react';
import { sessionRecording } from '../../platform/session_recording';

let hiding = 0;

/** Hides the screen until everyone who hid it has called the function that they got back. */
function hideFromRecording() {
  if (++hiding === 1) sessionRecording.occludeSensitiveScreen(true);
  return () => {
    if (--hiding === 0) sessionRecording.occludeSensitiveScreen(false);
  };
}

/** Keeps the screen out of session recordings as long as `active` holds and the page around is the open one. */
export function useHiddenFromRecording(active = true) {
  const page = useContext(NavigationContext); // a dialog has none
  const isOpen = useSyncExternalStore(
    changed => {
      const ends = [page?.addListener('focus', changed), page?.addListener('blur', changed)];
      return () => ends.forEach(end => end?.());
    },
    () => page?.isFocused() ?? true,
  );
  const hides = active && isOpen;
  useEffect(() => (hides ? hideFromRecording() : undefined), [hides]);
}
