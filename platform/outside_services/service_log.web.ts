import { EnvConfig } from '../../vostrell_mobile/env_config';

/** In a browser the local service takes what phones send to the outside services. A failure disturbs nobody. */
export function logToService(facility: string, entry: object): void {
  const send = async () => {
    const body = JSON.stringify({ facility, ...entry });
    await fetch(`${EnvConfig.apigee}/device/log`, { method: 'POST', body, keepalive: true });
  };
  send().catch(() => {});
}
