import BarcodeScanning from '@react-native-ml-kit/barcode-scanning';
import { NativeModules } from 'react-native';

/** A build for the iPhone simulator leaves the reader out. */
export const canReadBarcodes = () => Boolean(NativeModules.BarcodeScanning);

/** What the barcodes in a picture say, of whatever format they are. They are read on the device. */
export async function readBarcodes(uri: string): Promise<string[]> {
  const barcodes = await BarcodeScanning.scan(uri);
  return barcodes.map(({ value }) => value);
}
