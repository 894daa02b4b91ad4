import { Platform } from 'react-native';
import type { BiometricKind } from '../../../platform/phone/biometrics';
import type { IconName } from '../../../vostrell_ui/icons';

const isApple = Platform.OS === 'ios';

const wording = (name: string, sensor: string, nextTime = name) => ({
  header: `${name} Login`,
  accountSettings: name,
  description: `You can use ${sensor} to log in to the Vostrell Mobile app. It's simple and secure.`,
  prompt: `Use ${nextTime} next time you log in?`,
});
const fingerprint = wording('Fingerprint', 'the fingerprint sensor on your phone', 'Fingerprint Login');
const touchId = wording('Touch ID', 'Touch ID');
const faceId = wording('Face ID', 'Face ID');

/** What the device's way to recognise the customer is called there. */
export function getBioAuthDescription([first]: readonly BiometricKind[]) {
  if (first !== 'fingerprint') return faceId;
  return isApple ? touchId : fingerprint;
}

export function biometricIcon([first]: readonly BiometricKind[]): { name: IconName; label: string } {
  if (!isApple || !first) return { name: 'fingerprint', label: 'Fingerprint icon' };
  return first === 'fingerprint'
    ? { name: 'fingerprint', label: 'Touch ID icon' }
    : { name: 'face', label: 'Face ID icon' };
}
