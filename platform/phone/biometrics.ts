import {
  AuthenticationType,
  authenticateAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';

export type BiometricKind = 'face' | 'fingerprint' | 'iris';

const kindOf: Record<AuthenticationType, BiometricKind> = {
  [AuthenticationType.FINGERPRINT]: 'fingerprint',
  [AuthenticationType.FACIAL_RECOGNITION]: 'face',
  [AuthenticationType.IRIS]: 'iris',
};

export const biometrics = {
  /** What the customer can use on this device; nothing until it is set up there. */
  async kinds(): Promise<readonly BiometricKind[]> {
    return (await isEnrolledAsync()) ? (await supportedAuthenticationTypesAsync()).map(type => kindOf[type]) : [];
  },

  /** Whether the app may ask without being told to. An iPhone would start to scan the customer's face. */
  mayAskAtOnce: Platform.OS === 'android',

  /** The device's own code doesn't count, and an iPhone must not offer it. */
  async confirm(reason: string): Promise<boolean> {
    const biometricsOnly = { disableDeviceFallback: true, fallbackLabel: '' };
    return (await authenticateAsync({ promptMessage: reason, ...biometricsOnly })).success;
  },
};
