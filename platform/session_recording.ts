/*
 * Pauses and resumes the screen recording of the UXCam library.
 */
import RNUxcam from 'react-native-ux-cam';

export const sessionRecording = {
  pause: () => RNUxcam.pauseScreenRecording(),
  resume: () => RNUxcam.resumeScreenRecording(),
};
