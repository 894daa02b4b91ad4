import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { pdfName } from './pdf_name';

const folder = new Directory(Paths.cache, 'shared');

/** Offers the document to the phone's other apps. */
export async function sharePdf(bytes: ArrayBuffer, title: string): Promise<void> {
  if (folder.exists) folder.delete(); // the one shared before may still have been in use until now
  folder.create();
  const file = new File(folder, pdfName(title));
  file.write(new Uint8Array(bytes));
  await shareAsync(file.uri, { mimeType: 'application/pdf', UTI: 'com.adobe.pdf', dialogTitle: title });
}
