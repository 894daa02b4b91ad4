import { Model, at, number, object, only, or, text } from '../../../base/model';

/** The device print that is sent with every sign-in, passcode and token refresh. */
export class DeviceDetails extends Model({
  osName: text,
  osVersion: text,
  osId: text,
  model: text,
  modelId: text,
  deviceName: text,
  viewport: text,
  languages: text,
  rsaSdkKey: text,
  rsaSdkVersion: text,
  emulator: number,
  compromised: number,
  timestamp: text,
}) {}

const unavailableDetails = new DeviceDetails({ deviceName: 'unavailable' });

export class Device extends Model({
  deviceDetails: or(
    object(() => DeviceDetails),
    unavailableDetails,
  ),
  /** What the service gave this device to be remembered by. */
  deviceToken: text,
  transactionId: text,
  sessionId: text,
  channel: text,
}) {
  /** The device print alone. */
  toPrintJson() {
    return only(this.toJson(), 'deviceDetails');
  }
}

/** The device print under the names of the device-risk plug-in. */
export class DevicePrint extends Model({
  osName: at('DeviceSystemName', text),
  osVersion: at('DeviceSystemVersion', text),
  osId: at('OS_ID', text),
  model: at('DeviceModel', text),
  modelId: at('HardwareID', text),
  deviceName: at('DeviceName', text),
  viewport: at('ScreenSize', text),
  languages: at('Languages', text),
  rsaSdkKey: at('RSA_ApplicationKey', text),
  rsaSdkVersion: at('SDK_VERSION', text),
  emulator: at('Emulator', number),
  compromised: at('Compromised', number),
  timestamp: at('TIMESTAMP', text),
}) {}
