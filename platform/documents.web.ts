/*
 * Saves the bytes through a temporary link.
 */
import { pdfName } from './pdf_name';

/** A browser saves the document. */
export async function sharePdf(bytes: ArrayBuffer, title: string): Promise<void> {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([bytes], { type: 'application/pdf' }));
  link.download = pdfName(title);
  link.click();
  // The download may still read the address after the click returns.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
