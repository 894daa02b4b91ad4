import { parse } from 'yaml';
import { reportBlocErrorsTo } from '../base/bloc';
import { reportError, startCrashReporting } from '../platform/outside_services/crash_reporting';
import { uniqueId } from '../platform/phone/unique_id';
import { loadFonts } from '../platform/screen/fonts';
import { readEnvironmentFile } from '../platform/storage/environment_file';
import { refreshRemoteSettings } from './common/remote_setting';
import { EnvConfig } from './env_config';
import { beginLaunch } from './globals';
import { tokenStore } from './services/client/token_store';

const hour = 3600;

/** Prepares what every page needs. Only a missing environment file keeps the app from starting. */
export async function startUp(launchArguments: readonly unknown[] = []): Promise<void> {
  beginLaunch({ sessionId: uniqueId(), launchFlag: launchArguments[0] === true });
  reportBlocErrorsTo(reportError);
  await readEnvironment();
  await Promise.all([
    loadFonts().catch(reportError),
    startCrashReporting().catch(reportError),
    refreshRemoteConfig(),
    tokenStore.clear(), // the app always starts signed out
  ]);
}

/** Where the network is weak the app starts with the values held before: a saved ID card cannot wait. */
const refreshRemoteConfig = () =>
  Promise.race([refreshRemoteSettings(hour), new Promise(resolve => setTimeout(resolve, 1000))]);

async function readEnvironment() {
  if (EnvConfig.yaml) return;
  const values: unknown = parse(await readEnvironmentFile());
  if (typeof values !== 'object' || values === null || Array.isArray(values)) {
    throw new TypeError('The environment file is not a table of values');
  }
  EnvConfig.yaml = values as Record<string, unknown>;
}
