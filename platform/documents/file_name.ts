/** The text without what leads a path elsewhere or hides the file. */
export const fileName = (text: string): string => text.replace(/[/\\\p{Cc}]|^\.+/gu, '-');

/** The file of a document with this title; it has no blanks. */
export const pdfName = (title: string): string => `${fileName(title.replace(/\s/g, '')) || 'document'}.pdf`;
