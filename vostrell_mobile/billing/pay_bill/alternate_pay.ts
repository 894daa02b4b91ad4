import { walletPayment } from '../../../platform/phone/wallet_payment';

interface ApplePayPaymentRequest {
  amount: string;
  payee: string;
  merchantId: string;
}

interface ApplePayPaymentResponse {
  /** 499 when the customer closed the wallet's sheet. */
  statusCode: 200 | 499 | 500;
  /** There whenever the status is 200. */
  paymentDataEncoded?: string;
  message?: string;
}

/** Payment with the phone's wallet. */
export const AlternatePay = {
  async isApplePaySupported(): Promise<boolean> {
    if (!walletPayment) return false;
    try {
      await walletPayment.alternativePaymentIsSupported();
      return true;
    } catch {
      return false;
    }
  },

  /** Waits for the customer as long as the sheet is open: a payment approved late is a payment. */
  async makePayment(request: ApplePayPaymentRequest): Promise<ApplePayPaymentResponse> {
    let answer: string | undefined;
    try {
      answer = await walletPayment?.makePayment(request);
    } catch (error) {
      const { code, message } = error as { code?: string; message: string };
      return { statusCode: code === 'Cancel' ? 499 : 500, message };
    }
    const { paymentDataEncoded } = JSON.parse(answer ?? '{}');
    return paymentDataEncoded ? { statusCode: 200, paymentDataEncoded } : { statusCode: 500 };
  },
};
