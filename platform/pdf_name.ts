/** The file of a document with this title: no blanks, and nothing that leads a path elsewhere or hides the file. */
export function pdfName(title: string): string {
  const name = title.replace(/\s/g, '').replace(/[/\\\p{Cc}]|^\.+/gu, '-');
  return `${name || 'document'}.pdf`;
}
