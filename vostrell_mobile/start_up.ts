import { load } from 'js-yaml';
import { reportBlocErrorsTo } from '../base/bloc';
import { reportError, startCrashReporting } from '../platform/outside_services/crash_reporting';
import { uniqueId } from '../platform/phone/unique_id';
import { loadFonts } from '../platform/screen/fonts';
import { forgetEarlierInstallation } from '../platform/storage/earlier_installation';
import { readEnvironmentFile } from '../platform/storage/environment_file';
import { refreshRemoteSettings } from './common/remote_setting';
import { EnvConfig } from './env_config';
import { beginLaunch } from './globals';
import { lastingSettings } from './services/app_settings';
import { tokenStore } from './services/client/token_store';

const hour = 3600;

/** Prepares what every page needs. Only a missing environment file keeps the app from starting. */
export async function startUp(launchArguments: readonly unknown[] = []): Promise<void> {
  beginLaunch({ sessionId: uniqueId(), launchFlag: launchArguments[0] === true });
  reportBlocErrorsTo(reportError);
  void tokenStore.clear(); // the app always starts signed out; later writes wait in line behind this one
  await Promise.all([
    forgetEarlierInstallation(lastingSettings).catch(reportError), // before anything reads them
    readEnvironment().then(() => void refreshRemoteSettings(hour)), // no page waits for the network
    loadFonts().catch(reportError),
    startCrashReporting().catch(reportError),
  ]);
}

async function readEnvironment() {
  if (EnvConfig.yaml) return;
  const values: unknown = load(await readEnvironmentFile());
  if (typeof values !== 'object' || values === null || Array.isArray(values)) {
    throw new TypeError('The environment file is not a table of values');
  }
  EnvConfig.yaml = values as Record<string, unknown>;
}
