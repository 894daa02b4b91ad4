import { useState } from 'react';
import { useHiddenFromRecording } from '../hidden_from_recording';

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
