import { Directory, File, Paths } from 'expo-file-system';
import Share from 'react-native-share';

export interface SharedFile {
  name: string;
  mimeType: 'application/pdf' | 'image/png' | 'text/calendar';
  bytes: Uint8Array<ArrayBuffer>;
  title: string;
  /** Goes along with the file. */
  text?: string;
}

const folder = new Directory(Paths.cache, 'shared');

/** Offers the file to the phone's other apps. */
export async function shareFile({ name, mimeType, bytes, title, text }: SharedFile): Promise<void> {
  if (folder.exists) folder.delete(); // the one shared before may still have been in use until now
  folder.create();
  const file = new File(folder, name);
  file.write(bytes);
  await Share.open({ url: file.uri, type: mimeType, title, message: text, failOnCancel: false });
}
