import { requireOptionalNativeModule } from 'expo';

interface WalletModule {
  /** Fails when the phone has no wallet that can pay. */
  alternativePaymentIsSupported(): Promise<unknown>;
  /** Shows the wallet's sheet. The answer is a JSON text; the code of the error is "Cancel" when the customer closes it. */
  makePayment(request: object): Promise<string | undefined>;
}

/** The plug-in for the phone's wallet; a build may lack it. */
export const walletPayment = requireOptionalNativeModule<WalletModule>('alternate_pay');
