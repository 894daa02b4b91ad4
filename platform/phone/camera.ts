import { CameraType, launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';

export interface Picture {
  /** A file of the app on a phone, an object address in a browser. */
  uri: string;
}

export class CameraAccessDenied extends Error {
  readonly code = 'camera_access_denied';

  constructor() {
    super('The customer did not allow camera access.');
  }
}

/** One photo from the rear camera, in full size; nothing when the customer cancels. A browser asks for a file. */
export async function takePicture(): Promise<Picture | undefined> {
  if (!(await requestCameraPermissionsAsync()).granted) throw new CameraAccessDenied();
  const { assets } = await launchCameraAsync({ cameraType: CameraType.back, quality: 1 });
  return assets?.[0];
}
