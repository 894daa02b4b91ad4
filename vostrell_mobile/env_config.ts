/** The values of the environment file, `assets/env.prod.yaml`. Start-up fills them in; a wrong type is an error at first use. */
export class EnvConfig {
  static yaml?: Record<string, unknown>;

  static get prod() {
    return read<boolean>('PROD', 'boolean');
  }
  static get beta() {
    return read<boolean>('BETA', 'boolean');
  }
  static get apigee() {
    return read<string>('APIGEE', 'string');
  }
  static get apigeePci() {
    return read<string>('APIGEE_PCI', 'string');
  }
  static get placeSearch() {
    return read<string>('PLACE_SEARCH', 'string');
  }
  static get clientId() {
    return read<string>('clientId', 'string');
  }
  static get merchantId() {
    return read<string>('merchantId', 'string');
  }
  static get merchantIdOipa() {
    return read<string>('merchantIdOipa', 'string');
  }
}

function read<T>(key: string, type: 'boolean' | 'string'): T | undefined {
  const value = EnvConfig.yaml?.[key];
  if (value === undefined || value === null) return undefined;
  if (typeof value !== type) throw new TypeError(`The environment file has no ${type} under "${key}"`);
  return value as T;
}
