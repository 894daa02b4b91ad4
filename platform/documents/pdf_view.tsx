import { File, Paths } from 'expo-file-system';
import { useEffect, useState } from 'react';
import PdfRendererView from 'react-native-pdf-renderer';
import { uniqueId } from '../phone/unique_id';

/** A document to read. Its file lasts as long as the view, and no other view shares it. */
export function PdfView({ bytes }: { bytes: ArrayBuffer }) {
  const [file] = useState(() => {
    const written = new File(Paths.cache, `${uniqueId()}.pdf`);
    written.write(new Uint8Array(bytes));
    return written;
  });
  useEffect(() => () => file.delete(), [file]);
  return <PdfRendererView source={file.uri} />;
}
