import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { type LinkOptions, launchURL } from './links';
import { phoneDigits } from './phone_digits';

/** Numbers from the service often come without the country's 1. */
export function phoneLink(phone: string) {
  const digits = phoneDigits(phone);
  if (digits === '911') return 'tel:911';
  return digits.length === 10 ? `tel:+1${digits}` : `tel:+${phone.replace(/[^\d-]/g, '')}`;
}

/** Hands the number to the phone, and tells whether that worked. A device that cannot call shows the number. */
export async function callNumber(phone: string, options?: LinkOptions): Promise<boolean> {
  try {
    await launchURL(phoneLink(phone), options);
    return true;
  } catch {
    void showAlert({ message: `Could not call ${phone}` });
    return false;
  }
}
