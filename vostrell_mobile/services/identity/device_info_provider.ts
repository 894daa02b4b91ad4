/*
 * Turns the phone's device print, a JSON text, into the model sent to the service.
 */
import { getDevicePrint } from '../../../platform/phone/device_print';
import { settings } from '../../settings';
import { DeviceDetails, DevicePrint } from './device';

export async function deviceDetails(): Promise<DeviceDetails> {
  const answer = await getDevicePrint({ googleAPIKey: settings.keys.devicePrint });
  // Both models share property names, so a spread renames the plug-in's entries. No print reads as
  // an empty object.
  return new DeviceDetails({ ...DevicePrint.fromJson(JSON.parse(answer ?? '{}')) });
}
