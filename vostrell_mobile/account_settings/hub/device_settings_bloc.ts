import { Bloc, Failure } from '../../../base/bloc';
import { Model, local } from '../../../base/model';
import { pushMessaging } from '../../../platform/outside_services/push_messaging';
import type { BiometricKind } from '../../../platform/phone/biometrics';
import { BioAuthProvider } from '../../common/biometrics/bio_auth_provider';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { PushNotificationProvider } from '../../services/push/push_notification_provider';
import { signedInCustomer } from '../../services/signed_in_customer';
import { generalMessage } from '../../settings';

export class LoadDeviceSettings {
  readonly kind = 'LoadDeviceSettings';
}
export class BioAuthEnroll {
  readonly kind = 'BioAuthEnroll';
}
export class BioAuthUnenroll {
  readonly kind = 'BioAuthUnenroll';
}
export class AccountSettingsEnablePushNotifications {
  readonly kind = 'AccountSettingsEnablePushNotifications';
}
export class AccountSettingsDisablePushNotifications {
  readonly kind = 'AccountSettingsDisablePushNotifications';
}
/** The customer may have changed the permission in the device's own settings. */
export class CheckNotificationPermission {
  readonly kind = 'CheckNotificationPermission';
}
type DeviceSettingsEvent =
  | LoadDeviceSettings
  | BioAuthEnroll
  | BioAuthUnenroll
  | AccountSettingsEnablePushNotifications
  | AccountSettingsDisablePushNotifications
  | CheckNotificationPermission;

class DeviceSettingsState extends Model({
  biometricKinds: local<readonly BiometricKind[]>(),
  bioAuthSwitchValue: local<boolean>(),
  /** Whether the device lets the app show notifications; absent until it has said so. */
  mayNotify: local<boolean>(),
  notificationSwitchValue: local<boolean>(),
}) {}

/** The switches that hold for this device alone. They stand apart from the account, so that its load holds none up. */
export class DeviceSettingsBloc extends Bloc<DeviceSettingsEvent, DeviceSettingsState> {
  get initialState() {
    return new DeviceSettingsState({});
  }

  async *mapEventToState(event: DeviceSettingsEvent) {
    if (event instanceof LoadDeviceSettings) yield* this.load();
    else if (event instanceof BioAuthEnroll) yield await this.switchBioAuth(true);
    else if (event instanceof BioAuthUnenroll) yield await this.switchBioAuth(false);
    else if (event instanceof AccountSettingsEnablePushNotifications) yield await this.switchPush(true);
    else if (event instanceof AccountSettingsDisablePushNotifications) yield await this.switchPush(false);
    else yield* this.checkPermission();
  }

  private async *load() {
    const biometrics = await this.orReport(BioAuthProvider.setup());
    const areTheirs = await BioAuthProvider.keepsCredentialsOf(signedInCustomer().user?.userName);
    yield new DeviceSettingsState({
      biometricKinds: biometrics?.listOfBiometric,
      bioAuthSwitchValue: biometrics?.bioAuthEnabled && areTheirs,
      mayNotify: await this.orReport(pushMessaging.isPermitted()),
      notificationSwitchValue: await PushNotificationProvider.isPushEnabled(),
    });
    // Catches up on a registration that failed before.
    yield await this.switchPush(await PushNotificationProvider.isWanted());
  }

  private async switchBioAuth(isOn: boolean) {
    const { user } = signedInCustomer();
    if (isOn && user) await BioAuthProvider.bioAuthEnrollment(user, { fromAccountSettings: true });
    else await BioAuthProvider.bioAuthUnenrollment();
    return this.state.copyWith({ bioAuthSwitchValue: isOn });
  }

  /** The switch stays where it was unless the service confirms. Either call is safe to repeat. */
  private async switchPush(isOn: boolean) {
    const { user } = signedInCustomer();
    const outcome = await (isOn ? PushNotificationProvider.switchOn(user) : PushNotificationProvider.switchOff(user));
    if (outcome === 'done') return this.state.copyWith({ notificationSwitchValue: isOn });
    const advice = `Please switch push notifications ${isOn ? 'on' : 'off'} again to be sure.`;
    return new Failure(outcome === 'unconfirmed' ? mayHaveGoneThrough('your change', advice) : generalMessage);
  }

  /** Who has just allowed notifications wants them. Merely coming back to the app switches nothing on. */
  private async *checkPermission() {
    const wasForbidden = this.state.mayNotify === false;
    const mayNotify = await pushMessaging.isPermitted();
    yield this.state.copyWith({ mayNotify });
    if (mayNotify && wasForbidden) yield await this.switchPush(true);
  }
}
