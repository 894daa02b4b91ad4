/**
 * A closed set of strings, checked at compile time and gone at run time.
 */
export type BiometricKind = 'face' | 'fingerprint' | 'iris';
