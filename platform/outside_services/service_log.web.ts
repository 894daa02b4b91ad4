import { EnvConfig } from '../../vostrell_mobile/env_config';

/** In a browser the local service takes what phones send to the outside services. */
export function logToService(facility: string, entry: object): void {
  const body = JSON.stringify({ facility, ...entry });
  fetch(`${EnvConfig.apigee}/device/log`, { method: 'POST', body, keepalive: true }).catch(() => {});
}
