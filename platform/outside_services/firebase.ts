import { getApps } from '@react-native-firebase/app';

/** Firebase needs the app's own service files; a build without them runs without Firebase. */
export const hasFirebase = () => getApps().length > 0;
