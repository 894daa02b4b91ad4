import { navigator } from '../../base/navigator';
import { sessionRecording } from '../../platform/outside_services/session_recording';
import { sessionId } from '../globals';
import { settings } from '../settings';
import { isHiddenFromRecording } from './hidden_from_recording';
import { remoteSetting, whenRemoteSettingsRefreshed } from './remote_setting';
import { Reports } from './reports';

/** The remote configuration allows it, so pages are open before it starts: it is told what it has missed. */
export async function startSessionRecording() {
  await whenRemoteSettingsRefreshed();
  if (remoteSetting('feature_uxcam', ({ allowed }) => allowed === true)) {
    sessionRecording.start(settings.keys.uxcam);
    if (isHiddenFromRecording()) sessionRecording.occludeSensitiveScreen(true);
    if (navigator.top) sessionRecording.tagScreenName(navigator.top.screen);
  }
  Reports.fireUxcamEvent('session_start', { parameters: { vl_session_id: sessionId } });
}
