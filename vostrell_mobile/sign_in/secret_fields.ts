import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { sessionRecording } from '../../platform/session_recording';

let hiding = 0;

/** Hides the screen from session recording until every caller has called the function that it got back. */
function hideFromRecording(): () => void {
  if (hiding++ === 0) sessionRecording.occludeSensitiveScreen(true);
  return () => {
    if (--hiding === 0) sessionRecording.occludeSensitiveScreen(false);
  };
}

/** Keeps the page out of session recording as long as `hidden` holds and the page is on top. */
export function useHiddenFromRecording(hidden = true) {
  const isHiding = useIsFocused() && hidden;
  useEffect(() => (isHiding ? hideFromRecording() : undefined), [isHiding]);
}

/**
 * For a field that takes a secret: `<VLObscureInput name="password" {...useSecretField()} />`. Nothing is recorded
 * while the field has the focus or shows its text; `shown` for one that begins in clear.
 */
export function useSecretField({ shown = false } = {}) {
  const [isFocused, setFocused] = useState(false);
  const [isShown, setShown] = useState(shown);
  useHiddenFromRecording(isFocused || isShown);
  return {
    onFocus: () => setFocused(true),
    onBlur: () => setFocused(false),
    onToggle: (obscured: boolean) => setShown(!obscured),
  };
}
