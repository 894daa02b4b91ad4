import { useEffect } from 'react';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { pushMessaging } from '../../../platform/outside_services/push_messaging';
import { onReturnToApp } from '../../../platform/phone/app_state';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { Copy } from '../../../vostrell_ui/text/text';
import { biometricIcon, getBioAuthDescription } from '../../common/biometrics/biometric_wording';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { Section } from '../section';
import {
  AccountSettingsDisablePushNotifications,
  AccountSettingsEnablePushNotifications,
  BioAuthEnroll,
  BioAuthUnenroll,
  CheckNotificationPermission,
  DeviceSettingsBloc,
} from './device_settings_bloc';
import { SwitchRow, pageName } from './setting_row';

const reportSwitch = (what: string, isOn: boolean) =>
  Reports.fireAnalyticsEvent(`Opted_${isOn ? 'in_to' : 'out_of'}_${what}`, { parameters: { page: pageName } });

/** Only on a device that can recognise the customer. */
export function BiometricSection() {
  const device = useBloc(DeviceSettingsBloc);
  const { biometricKinds, bioAuthSwitchValue } = useBlocState(device);
  const send = useSend(device);
  if (!biometricKinds?.length) return null;

  const kind = getBioAuthDescription(biometricKinds).accountSettings;
  const icon = biometricIcon(biometricKinds);
  async function turn(isOn: boolean) {
    await send(isOn ? new BioAuthEnroll() : new BioAuthUnenroll());
    reportSwitch(kind, isOn);
  }
  return (
    <Section title={kind} icon={icon.name} iconLabel={icon.label}>
      <SwitchRow text={`Use ${kind} to log in`} isOn={bioAuthSwitchValue === true} onChanged={turn} />
    </Section>
  );
}

export function PushSection() {
  const device = useBloc(DeviceSettingsBloc);
  const { mayNotify, notificationSwitchValue } = useBlocState(device);
  const send = useSend(device);
  useEffect(() => onReturnToApp(() => device.add(new CheckNotificationPermission())), [device]);

  async function turn(isOn: boolean) {
    await send(isOn ? new AccountSettingsEnablePushNotifications() : new AccountSettingsDisablePushNotifications());
    reportSwitch('Push', isOn);
  }
  async function askForPermission() {
    await pushMessaging.askForPermission();
    device.add(new CheckNotificationPermission());
  }
  return (
    <Section title="Push Notification" icon="notification">
      {mayNotify && (
        <SwitchRow text="Receive push notifications" isOn={notificationSwitchValue === true} onChanged={turn} />
      )}
      {mayNotify === false && (
        <>
          <Copy text="Oh no, push notifications are off." fontWeight="600" />
          <Copy text="Turn on notifications to receive important messages from Vostrell." />
          <VLOutlineButton text="Edit App Settings" onPressed={askForPermission} />
        </>
      )}
    </Section>
  );
}
