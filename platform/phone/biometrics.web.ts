export type BiometricKind = 'face' | 'fingerprint' | 'iris';

/** A browser keeps no fingerprint or face for the app. */
export const biometrics = {
  kinds: async (): Promise<readonly BiometricKind[]> => [],
  mayAskAtOnce: false,
  confirm: async (_reason: string): Promise<boolean> => false,
};
