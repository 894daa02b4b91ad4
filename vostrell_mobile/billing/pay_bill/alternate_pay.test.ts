/*
 * Checks how AlternatePay turns what the phone's wallet does into an answer. The wallet is a mock,
 * and each case queues a single outcome for the next call, so the order of the lines matters.
 */
import { walletPayment } from '../../../platform/phone/wallet_payment';
import { AlternatePay } from './alternate_pay';

jest.mock('../../../platform/phone/wallet_payment', () => ({
  walletPayment: { alternativePaymentIsSupported: jest.fn(), makePayment: jest.fn() },
}));
const wallet = jest.mocked(walletPayment!);
const request = { amount: '12.50', payee: 'Vostrell', merchantId: 'merchant' };

test('the wallet is offered when the phone does not object', async () => {
  // Even false counts as support, since only a rejection says no.
  wallet.alternativePaymentIsSupported.mockResolvedValueOnce(false);
  expect(await AlternatePay.isApplePaySupported()).toBe(true);
  wallet.alternativePaymentIsSupported.mockRejectedValueOnce(new Error('no wallet'));
  expect(await AlternatePay.isApplePaySupported()).toBe(false);
});

test('only an answer with payment data is a payment', async () => {
  wallet.makePayment.mockResolvedValueOnce('{"paymentDataEncoded":"abc"}');
  expect(await AlternatePay.makePayment(request)).toEqual({ statusCode: 200, paymentDataEncoded: 'abc' });
  // A missing answer is parsed as '{}', so both cases end without payment data and give 500.
  for (const empty of [undefined, '{}']) {
    wallet.makePayment.mockResolvedValueOnce(empty);
    expect(await AlternatePay.makePayment(request)).toEqual({ statusCode: 500 });
  }
  // The code, not the message, tells a closed sheet (499) from a failure (500).
  wallet.makePayment.mockRejectedValueOnce(Object.assign(new Error('closed'), { code: 'Cancel' }));
  expect(await AlternatePay.makePayment(request)).toEqual({ statusCode: 499, message: 'closed' });
  wallet.makePayment.mockRejectedValueOnce(Object.assign(new Error('no network'), { code: 'Other' }));
  expect(await AlternatePay.makePayment(request)).toEqual({ statusCode: 500, message: 'no network' });
});
