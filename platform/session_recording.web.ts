/*
 * Sends the name of each operation to the service log instead of recording.
 */
import { logToService } from './service_log.web';

const log = (operation: string) => logToService('session-recording', { operation });

export const sessionRecording = {
  pause: () => log('pauseScreenRecording'),
  resume: () => log('resumeScreenRecording'),
};
