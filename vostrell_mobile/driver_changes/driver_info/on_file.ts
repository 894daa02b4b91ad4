import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { Validator } from '../../common/validators';

const grey = { color: VLColors.neutralCool3 };

/**
 * For a text that cannot be changed once the insurer has it. Nobody could correct it, so it is not checked either.
 * Spread it last.
 */
export const lockedText = (onFile: string | undefined) =>
  onFile ? { initialValue: onFile, enabled: false, style: grey, validator: undefined } : {};

/** The same for a choice from a list. */
export const lockedChoice = (onFile: string | undefined) =>
  onFile ? { initialValue: onFile, readOnly: true, style: grey } : {};

/** What the insurer has passes, as long as nobody changes it. */
export const unlessOnFile =
  (onFile: string | undefined, validator: Validator): Validator =>
  entry =>
    entry === onFile ? undefined : validator(entry);
