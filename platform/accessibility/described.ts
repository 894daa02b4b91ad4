import type { AccessibilityProps } from 'react-native';

export interface Description {
  name?: string;
  help?: string;
  /** The ids of the elements that show the help and the error. */
  helpId?: string;
  errorId: string;
  isRequired: boolean;
  /** Empty for an error without words. */
  errorText?: string;
}

/** What a screen reader says of a form's control. Phones have one text for all of it. */
export const described = ({ name, help, isRequired, errorText }: Description): AccessibilityProps => ({
  accessibilityLabel: [
    name,
    help,
    isRequired ? '(required)' : '(optional)',
    errorText !== undefined && `(error: ${errorText})`,
  ]
    .filter(Boolean)
    .join(' '),
});
