/** @jest-environment node */
import * as crashReporting from '../platform/outside_services/crash_reporting';
import { remoteConfig } from '../platform/outside_services/remote_config';
import { readEnvironmentFile } from '../platform/storage/environment_file';
import { EnvConfig } from './env_config';
import { launchFlag } from './globals';
import { startUp } from './start_up';

jest.mock('../platform/storage/environment_file', () => ({ readEnvironmentFile: jest.fn() }));
jest.mock('../platform/screen/fonts', () => ({ loadFonts: async () => Promise.reject(new Error('no font')) }));
const file = jest.mocked(readEnvironmentFile);
beforeEach(() => void (EnvConfig.yaml = undefined));

test('the app starts although its outside services fail or stay silent', async () => {
  jest.spyOn(crashReporting, 'startCrashReporting').mockRejectedValue(new Error('no reports'));
  jest.spyOn(remoteConfig, 'refresh').mockReturnValue(new Promise(() => {}));
  file.mockResolvedValue('APIGEE: https://gateway.example');
  await startUp([true]);
  expect([EnvConfig.apigee, launchFlag]).toEqual(['https://gateway.example', true]);
});

test.each(['', 'no table', '- a list', 'APIGEE: "cut o'])('the environment file %j stops it', async text => {
  file.mockResolvedValue(text);
  await expect(startUp()).rejects.toThrow();
});
