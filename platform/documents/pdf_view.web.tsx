/*
 * Shows the bytes in a frame by an object URL, revoked on unmount.
 */
import { useEffect, useState } from 'react';

/** A browser shows documents by itself. */
export function PdfView({ bytes }: { bytes: ArrayBuffer }) {
  // Made at the first render only; later bytes do not replace it.
  const [address] = useState(() => URL.createObjectURL(new Blob([bytes], { type: 'application/pdf' })));
  useEffect(() => () => URL.revokeObjectURL(address), [address]);
  return <iframe title="Document" src={address} style={{ flex: 1, border: 'none' }} />;
}
