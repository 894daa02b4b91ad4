import { Platform } from 'react-native';
import { onKeys } from '../platform/accessibility/keys';

/** Props of what is chosen or ticked by a press; browsers press it with Enter, but not with the space bar. */
export const pressable = (act: () => void) => ({ onPress: act, ...onKeys({ ' ': act }) });

/** The style of what follows a finger; a browser would select text, or take the move for its own Back. */
export const draggable = {
  userSelect: 'none',
  cursor: 'pointer',
  ...Platform.select({ web: { touchAction: 'none' } }),
} as const;
