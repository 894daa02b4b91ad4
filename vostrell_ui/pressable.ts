import { onKeys } from '../platform/accessibility/keys';

/** Props of what is chosen or ticked by a press; browsers press it with Enter, but not with the space bar. */
export const pressable = (act: () => void) => ({ onPress: act, ...onKeys({ ' ': act }) });
