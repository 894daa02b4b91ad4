import { requireOptionalNativeModule } from 'expo';

type ScanOptions = Readonly<Record<string, boolean>>;
interface CardScannerModule {
  scanCard(options: ScanOptions): Promise<{ cardNumber?: string } | undefined>;
}

/** The card scanner plug-in's answer; nothing when the build has no plug-in. */
export const scanCard: CardScannerModule['scanCard'] = async options =>
  requireOptionalNativeModule<CardScannerModule>('core_card_io')?.scanCard(options);
