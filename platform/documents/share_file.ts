import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

export interface SharedFile {
  name: string;
  mimeType: 'application/pdf' | 'image/png' | 'text/calendar';
  bytes: Uint8Array<ArrayBuffer>;
  /** What the other app is told that it gets. */
  title: string;
}

const folder = new Directory(Paths.cache, 'shared');

/** Offers the file to the phone's other apps. */
export async function shareFile({ name, mimeType, bytes, title }: SharedFile): Promise<void> {
  if (folder.exists) folder.delete(); // the one shared before may still have been in use until now
  folder.create();
  const file = new File(folder, name);
  file.write(bytes);
  const UTI = mimeType === 'application/pdf' ? 'com.adobe.pdf' : 'public.png';
  await shareAsync(file.uri, { mimeType, UTI, dialogTitle: title });
}
