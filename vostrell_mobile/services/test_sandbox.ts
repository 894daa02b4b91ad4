import { sampleCustomers } from '../../sandbox/data/customers';
import { samplePassword } from '../../sandbox/data/sample';
import { type Sandbox, startSandbox } from '../../sandbox/server';
import { passcode } from '../../sandbox/state/passcodes';
import { EnvConfig } from '../env_config';
import { deviceDetails } from './identity/device_info_provider';
import { IdentitiesProvider } from './identity/identities_provider';
import { OtpsProvider } from './identity/otps_provider';

/**
 * The local service, for the tests of the file that imports it; each finds it as new. Such a file needs Jest's
 * environment "node".
 */
export let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
  EnvConfig.yaml = {
    APIGEE: `${sandbox.url}/api`,
    APIGEE_PCI: `${sandbox.url}/pci`,
    PLACE_SEARCH: `${sandbox.url}/place-search`,
    clientId: 'client',
  };
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

/** The last call that the service got. */
export function sent() {
  const { method, path, body, headers } = sandbox.calls.at(-1)!;
  return { call: `${method} ${decodeURIComponent(path.replace(/.*\/v1\//, ''))}`, body, headers };
}

/** For the entries of a body that say nothing: their names, with blanks between. */
export const nulls = (keys: string) => Object.fromEntries(keys.split(' ').map(key => [key, null]));

/** Signs in on a new device; unless said otherwise, the customer who has every kind of policy and bill. */
export async function signIn(userName = sampleCustomers[0].userName, password = samplePassword) {
  const print = await deviceDetails();
  const { identity } = await IdentitiesProvider.grabIdentityWithCredentials({
    deviceDetails: print,
    userName,
    password,
  });
  await OtpsProvider.generateMfaPassCode({ contactType: 'phone_number', userName });
  return IdentitiesProvider.submitOneTimePassCode(passcode, identity?.device, identity);
}
