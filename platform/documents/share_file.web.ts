/*
 * Saves the bytes under the given name; the title and text go unused.
 */
import type { SharedFile } from './share_file';

/** A browser saves the file. */
export async function shareFile({ name, mimeType, bytes }: SharedFile): Promise<void> {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([bytes], { type: mimeType }));
  link.download = name;
  link.click();
  // A minute leaves the download time to read the blob.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
