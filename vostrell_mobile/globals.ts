/** What holds for one launch of the app. Start-up sets it, everything else reads it. */
export let sessionId = '';
export let launchFlag = false;

export function beginLaunch(launch: { sessionId: string; launchFlag: boolean }) {
  ({ sessionId, launchFlag } = launch);
}
