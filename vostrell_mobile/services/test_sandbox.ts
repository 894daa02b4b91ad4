import { type Sandbox, startSandbox } from '../../sandbox/server';
import { EnvConfig } from '../env_config';

/**
 * The local service, for the tests of the file that imports it; each finds it as new. Such a file needs Jest's
 * environment "node".
 */
export let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
  EnvConfig.yaml = { APIGEE: `${sandbox.url}/api`, APIGEE_PCI: `${sandbox.url}/pci`, clientId: 'client' };
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());
