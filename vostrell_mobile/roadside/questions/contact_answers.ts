import type { Driver } from '../../services/policy_details/driver';
import { ContactInfo, Name, NotificationPreferences, Profile, Requestor } from '../models/request_parts';
import type { RoadSideAssistanceRequest } from '../models/road_side_assistance_request';
import { SetContactInformation } from '../rsa_bloc';

export const otherPerson = 'other';

export interface ContactStepValues {
  /** A driver's identifier, or `otherPerson`. */
  reporter: string;
  firstName?: string;
  lastName?: string;
  email: string;
  phone: string;
  phoneType: string;
  phoneExtension?: string;
  preferredMode: string;
}

export function contactInformationEvent(
  { reporter, firstName, lastName, email, phone, phoneType, phoneExtension, preferredMode }: ContactStepValues,
  { drivers, saved }: { drivers: readonly Driver[]; saved: RoadSideAssistanceRequest },
) {
  const driver = drivers.find(({ driverId }) => String(driverId) === reporter);
  const name = driver ? nameOf(driver) : new Name({ firstName, lastName });
  return new SetContactInformation({
    reporter,
    otherFirstName: firstName ?? saved.otherFirstName,
    otherLastName: lastName ?? saved.otherLastName,
    requestor: new Requestor({ callbackNumber: phone, phoneExtension: phoneExtension || undefined, name }),
    profile: new Profile({ contactInfo: new ContactInfo({ phoneNumber: phone, phoneType }) }),
    notificationPreferences: new NotificationPreferences({
      emailId: email,
      preferredMode,
      primaryPhoneNumber: phone,
      textMessageNumber: preferredMode === 'SMS' ? phone : undefined,
    }),
  });
}

function nameOf({ driverDisplayName = '' }: Driver) {
  const words = driverDisplayName.trim().split(' ');
  return new Name({ firstName: words[0], lastName: words.at(-1) });
}
