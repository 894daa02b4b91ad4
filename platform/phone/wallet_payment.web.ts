/** Stands in for a phone's wallet when the address ends in "?wallet", and approves every payment. */
export const walletPayment = {
  async alternativePaymentIsSupported(): Promise<unknown> {
    if (!new URLSearchParams(location.search).has('wallet')) throw new Error('This browser has no wallet');
    return true;
  },
  async makePayment(request: object): Promise<string | undefined> {
    return JSON.stringify({ paymentDataEncoded: btoa(JSON.stringify(request)) });
  },
};
