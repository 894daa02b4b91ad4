import { packageInfo } from '../../platform/phone/package_info';
import { settings } from '../settings';

/** The feedback form; it is told the app's version and whatever else helps to understand the feedback. */
export function feedbackLink(details: Record<string, string> = {}, separator = ','): string {
  const variables = Object.entries({ appVersion: packageInfo().version, ...details });
  const customVars = variables.map(([name, value]) => `${name}:'${value}'`).join(separator);
  return encodeURI(`${settings.web.feedback}?referer=${settings.web.app}&customVars={${customVars}}`);
}
