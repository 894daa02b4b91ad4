import { EnvConfig } from '../../vostrell_mobile/env_config';

let values: Record<string, string> = {};

/** In a browser the values come from the local service. */
export const remoteConfig = {
  async refresh(_maxAge: number): Promise<void> {
    const response = await fetch(`${EnvConfig.apigee}/device/remote-config`, { signal: AbortSignal.timeout(5000) });
    if (response.ok) values = await response.json();
  },
  getString: (key: string): string => values[key] ?? '',
};
