/*
 * Passes each call on to UXCam. Without its native module the recorder is undefined, and the
 * optional chaining turns every call into nothing, so callers need no check of their own.
 */
import { NativeModules } from 'react-native';
import UXCam from 'react-native-ux-cam';

/** A build without the recording service records nothing. */
const recorder: typeof UXCam | undefined = NativeModules.RNUxcam && UXCam;

export const sessionRecording = {
  // The opt-in comes first, so that it already holds for the session that starts next.
  start(appKey: string): void {
    recorder?.optIntoSchematicRecordings();
    recorder?.startWithConfiguration({ userAppKey: appKey });
  },
  tagScreenName: (name: string): void => recorder?.tagScreenName(name),
  logEvent: (name: string, parameters?: object): void => recorder?.logEvent(name, parameters ?? null),
  setUserProperty: (name: string, value: string): void => recorder?.setUserProperty(name, value),
  setUserIdentity: (identity: string): void => recorder?.setUserIdentity(identity),
  occludeSensitiveScreen: (hide: boolean): void => recorder?.occludeSensitiveScreen(hide),
};
