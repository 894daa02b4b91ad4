import { Asset } from 'expo-asset';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

/** Left to itself, the library fetches its reader from a stranger's server. */
const overrides = { locateFile: () => Asset.fromModule(reader).uri };

export const canReadBarcodes = () => true;

export async function readBarcodes(uri: string): Promise<string[]> {
  const { BarcodeDetector, prepareZXingModule } = await import('barcode-detector/ponyfill');
  prepareZXingModule({ overrides });
  const picture = await (await fetch(uri)).blob();
  const barcodes = await new BarcodeDetector().detect(picture);
  return barcodes.map(({ rawValue }) => rawValue);
}
