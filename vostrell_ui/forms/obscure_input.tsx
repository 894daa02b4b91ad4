/*
 * Keeps the flag that says whether the text is hidden and flips it with the end button; the
 * `obscured` prop seeds it once, so a later change of that prop has no effect.
 */
import { useState } from 'react';
import { VLTextInput, type VLTextInputProps } from './text_input';

interface VLObscureInputProps extends VLTextInputProps {
  /** Whether the text starts hidden. */
  obscured: boolean;
  onToggle?(obscured: boolean): void;
}

/** A password or another secret, which the customer may look at. */
export function VLObscureInput({ obscured: startsObscured, onToggle, ...input }: VLObscureInputProps) {
  const [obscured, setObscured] = useState(startsObscured);
  return (
    <VLTextInput
      {...input}
      isTrimmed={false}
      obscureText={obscured}
      autocorrect={false}
      enableSuggestions={false}
      buttonIcon={obscured ? 'hidden' : 'shown'}
      buttonIconSemanticLabel={obscured ? 'Display password' : 'Hide password'}
      iconOnTap={() => {
        setObscured(!obscured);
        // Receives the new state; `obscured` still holds the old one in this render.
        onToggle?.(!obscured);
      }}
    />
  );
}
