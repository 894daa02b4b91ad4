import { settings } from '../settings';
import { Util } from './util';

/** The feedback form; it is told the app's version and whatever else helps to understand the feedback. */
export function feedbackLink(details: Record<string, string> = {}, separator = ','): string {
  const variables = Object.entries({ appVersion: Util.getAppVersion(), ...details });
  const customVars = variables.map(([name, value]) => `${name}:'${value}'`).join(separator);
  return encodeURI(`${settings.web.feedback}?referer=${settings.web.app}&customVars={${customVars}}`);
}
