/** Stands in for a phone's wallet and approves every payment. */
export const walletPayment = {
  async alternativePaymentIsSupported(): Promise<unknown> {
    return true;
  },
  async makePayment(request: object): Promise<string | undefined> {
    return JSON.stringify({ paymentDataEncoded: btoa(JSON.stringify(request)) });
  },
};
