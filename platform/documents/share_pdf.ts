/*
 * Names the document after its title and hands shareFile a view of its bytes, not a copy.
 */
import { pdfName } from './file_name';
import { shareFile } from './share_file';

export const sharePdf = (bytes: ArrayBuffer, title: string): Promise<void> =>
  shareFile({ name: pdfName(title), mimeType: 'application/pdf', bytes: new Uint8Array(bytes), title });
