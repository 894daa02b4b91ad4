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

  private detailsWithAllComments() {
    const { serviceDetails, locationAdditionalInfo: value } = this;
    if (value === undefined) return serviceDetails;
    return serviceDetails?.copyWith({ comments: [...serviceDetails.comments, new Comment({ value })] });
  }
}
