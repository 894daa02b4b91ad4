import { useEffect } from 'react';
import { usePageIsOpen } from '../../base/place_in_stack';
import { sessionRecording } from '../../platform/outside_services/session_recording';

let hiding = 0;
export const isHiddenFromRecording = () => hiding > 0;

/** Hides the screen until everyone who hid it has called the function that they got back. */
function hideFromRecording() {
  if (++hiding === 1) sessionRecording.occludeSensitiveScreen(true);
  return () => {
    if (--hiding === 0) sessionRecording.occludeSensitiveScreen(false);
  };
}

/** Keeps the screen out of session recordings as long as `active` holds and the page around is the open one. */
export function useHiddenFromRecording(active = true) {
  const hides = usePageIsOpen() && active;
  useEffect(() => (hides ? hideFromRecording() : undefined), [hides]);
}
