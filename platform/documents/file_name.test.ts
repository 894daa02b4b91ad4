/*
 * Runs pdfName on awkward titles; a leading ".." and the slash after it give one dash each.
 */
import { pdfName } from './file_name';

test.each([
  ['Policy Declarations 2026', 'PolicyDeclarations2026.pdf'],
  ['../Bill 05/15/2026', '--Bill05-15-2026.pdf'],
  ['a\\b\u0000\u0085c', 'a-b--c.pdf'],
  ['  ', 'document.pdf'],
])('the document %j is the file %s', (title, name) => expect(pdfName(title)).toBe(name));
