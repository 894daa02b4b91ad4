import type { AccessibilityProps } from 'react-native';
import type { Description } from './described';

/** What a screen reader says of a form's control. */
export const described = ({ name, helpId, errorId, isRequired, errorText }: Description): AccessibilityProps =>
  ({
    'aria-label': name,
    'aria-required': isRequired,
    'aria-invalid': errorText !== undefined,
    'aria-describedby': [helpId, errorText && errorId].filter(Boolean).join(' ') || undefined,
  }) as AccessibilityProps;
