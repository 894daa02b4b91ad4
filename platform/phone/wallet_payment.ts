import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';

interface WalletModule {
  /** Fails when the phone has no wallet that can pay. */
  alternativePaymentIsSupported(): Promise<unknown>;
  /** Shows the wallet's sheet. The answer is a JSON text; the code of the error is "Cancel" when the customer closes it. */
  makePayment(request: object): Promise<string | undefined>;
}

/** The plug-in for the iPhone's wallet; a build may lack it. */
export const walletPayment = Platform.OS === 'ios' ? requireOptionalNativeModule<WalletModule>('alternate_pay') : null;
