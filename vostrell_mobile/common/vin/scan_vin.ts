import { canReadBarcodes, readBarcodes } from '../../../platform/phone/barcodes';
import { CameraAccessDenied, takePicture } from '../../../platform/phone/camera';

export type ScanFailure = 'cameraDenied' | 'scanFailed';
type VinScanResult = { vin: string } | { failure: ScanFailure | 'notAvailable' };

/** Reads the VIN from a photo of its barcode; nothing when the customer takes none. */
export async function scanVin(): Promise<VinScanResult | undefined> {
  if (!canReadBarcodes()) return { failure: 'notAvailable' };
  try {
    const picture = await takePicture();
    if (!picture) return undefined;
    const vin = vinIn(theOneOf(await readBarcodes(picture.uri)));
    return vin ? { vin } : { failure: 'scanFailed' };
  } catch (error) {
    return { failure: error instanceof CameraAccessDenied ? 'cameraDenied' : 'scanFailed' };
  }
}

/** Of two good barcodes nobody knows which is the VIN. A reader may list its own complaint first. */
function theOneOf([first, second]: string[]): string | undefined {
  if (first?.includes('errorCode')) return second;
  return second === undefined ? first : undefined;
}

/** Takes off what scanners add around the 17 characters. */
function vinIn(barcode = ''): string {
  const [start, end] = { 18: [1, 18], 19: [1, 18], 20: [2, 19] }[barcode.length] ?? [0];
  return barcode.slice(start, end).toUpperCase();
}
