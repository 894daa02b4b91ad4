/**
 * Builds a one-page PDF as a string: it lays out the text operators, wraps them in five numbered
 * objects and indexes those by offset. Offsets and the stream length are string lengths, so they
 * match bytes only while the text is ASCII.
 */
const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** A PDF of one page with these lines of ASCII text, the first one as its title. */
export function pdf([title, ...lines]: string[]): string {
  const text = [
    `BT /F1 20 Tf 72 720 Td (${escaped(title)}) Tj /F1 12 Tf 0 -14 Td`,
    ...lines.map(line => `0 -20 Td (${escaped(line)}) Tj`),
    'ET',
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Taken before the object is appended, so it marks where the object starts: the first one
    // begins at 9, right after the header line.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  return `${file}${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}
