import { type Json, Model, local } from '../../../base/model';
import type { RsaAddress } from '../../services/policies/policy_address';
import {
  Comment,
  type DisablementLocation,
  type NotificationPreferences,
  type Profile,
  type Requestor,
  type RsaVehicle,
  type ServiceDetails,
  type TowDestination,
} from './request_parts';

const keysLabel = 'Location of keys - ';
/** With its label it fits into one comment, which holds 1,000 characters. */
export const keysLocationLength = 1000 - keysLabel.length;

/** All that the customer has answered so far. */
export class RoadSideAssistanceRequest extends Model({
  /** As it is shown. */
  policyNumber: local<string>(),
  policyAddress: local<RsaAddress>(),

  disablementLocation: local<DisablementLocation>(),
  locationAdditionalInfo: local<string>(),

  /** The vehicle's place on the policy, or "Other". */
  vehicleChoice: local<string>(),
  vehicle: local<RsaVehicle>(),
  /** The vehicle that was typed in last, in case the customer comes back to it. */
  otherVehicle: local<RsaVehicle>(),
  serviceDetails: local<ServiceDetails>(),
  towDestination: local<TowDestination>(),
  keysLocation: local<string>(),

  /** The identifier of the chosen driver, or "other". */
  reporter: local<string>(),
  otherFirstName: local<string>(),
  otherLastName: local<string>(),
  requestor: local<Requestor>(),
  profile: local<Profile>(),
  notificationPreferences: local<NotificationPreferences>(),

  /** The answer to a try was lost. A later one that is refused does not settle it. */
  mayBeSent: local<boolean>(),
}) {
  toJson(): Json {
    const { disablementLocation, notificationPreferences, requestor, vehicle, towDestination } = this;
    const parts = {
      disablementLocation,
      notificationPreferences,
      profile: this.profileOfPolicy(),
      requestor,
      serviceDetails: this.detailsWithAllComments(),
      vehicle,
      ...(towDestination?.destinationBusinessName !== undefined && { towDestination }),
    };
    return Object.fromEntries(Object.entries(parts).map(([key, part]) => [key, part?.toJson() ?? null]));
  }

  private profileOfPolicy() {
    return this.profile?.copyWith({
      contactInfo: this.profile.contactInfo?.copyWith({ address: this.policyAddress }),
      insurancePolicyNumber: this.policyNumber,
      name: this.requestor?.name,
    });
  }

  /** The comments are told apart by their places: the problem, the location, the keys. */
  private detailsWithAllComments() {
    const { serviceDetails, locationAdditionalInfo, keysLocation } = this;
    if (locationAdditionalInfo === undefined && !keysLocation) return serviceDetails;
    const comments = [serviceDetails?.comments[0]?.value, locationAdditionalInfo];
    if (keysLocation) comments.push(keysLabel + keysLocation);
    return serviceDetails?.copyWith({ comments: comments.map(value => new Comment({ value })) });
  }
}
