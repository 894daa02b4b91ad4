/** @jest-environment node */
import { DateFormatter } from '../../../base/date_formatter';
import { MobileException } from '../client/exceptions';
import { DocumentDataProvider } from '../documents/document_data_provider';
import { EncryptionRepository } from '../payment_cards/encryption_repository';
import { nulls, sandbox, sent, signIn } from '../test_sandbox';
import { BillingDocuments } from './billing_documents';
import { BillingProvider } from './billing_provider';
import { Payer } from './payer';
import { BankPaymentMethodAddRequest, PaymentMethodCardRequest } from './payment_method_requests';

const payer = new Payer({ firstName: 'Margaret', lastName: 'Allen', postalCode: '62704' });
const payerBody = {
  ...payer,
  ...nulls('middleName fullName addressLine1 addressLine2 city state phone emailAddress'),
};

let ecn: string;
beforeEach(async () => {
  ecn = (await signIn()).identity!.user!.ecn!;
});
const accounts = async () => (await BillingProvider.retrieveBillingAccounts(ecn)).billingAccounts!;

test('a bill is paid with a saved method; a later payment can be cancelled', async () => {
  const [{ accountNumber, currentBill }] = await accounts();
  const later = DateFormatter.format(DateFormatter.daysLater(new Date(), 2), 'yyyy-MM-dd');
  const payment = await BillingProvider.makePayment({
    ecn,
    accountNumber,
    amount: '1,100.5',
    paymentDate: later,
    paymentMethodId: 'QELT-SAP-5100371',
    description: 'Visa',
    productName: 'Auto',
  });
  expect(payment.statusCode).toBe(201);
  expect(sent().call).toBe(`POST customers/${ecn}/billing-accounts/${accountNumber}/payments`);
  expect(sent().body).toEqual({
    type: 'Installment',
    amount: 1100.5,
    paymentDate: later,
    productName: 'Auto',
    paymentMethod: {
      type: 'SAVED',
      id: 'QELT-SAP-5100371',
      description: 'Visa',
      preferred: false,
      ...nulls('brand cardNumberLastFour expirationDate bankRoutingNumber bankAccountNumber bankAccountType'),
      ...nulls('bankAccountNumberEncrypted bankAccountNumberMasked orderId paymentData payer displayOrder'),
    },
  });

  const [{ currentBill: scheduled }] = await accounts();
  expect(scheduled).toMatchObject({ remainingMinimumDue: 142.35, scheduledPayments: [{ amount: 1100.5 }] });
  const cancelled = await BillingProvider.cancelPayment({
    ecn,
    accountNumber,
    paymentId: scheduled!.scheduledPayments[0].id,
  });
  expect(cancelled).toMatchObject({ statusCode: 204, method: undefined });
  expect((await accounts())[0].currentBill).toEqual(currentBill);
});

test('a wallet pays at once', async () => {
  const [{ accountNumber }] = await accounts();
  const { statusCode } = await BillingProvider.applePayPayment({
    ecn,
    accountNumber,
    amount: '142.35',
    payer,
    paymentData: 'sealed',
  });
  expect(statusCode).toBe(201);
  expect(sent().body).toMatchObject({
    paymentDate: null,
    productName: null,
    paymentMethod: {
      type: 'DIGITAL_WALLET_ORBITAL',
      description: 'Apple Pay',
      paymentData: 'sealed',
      payer: payerBody,
    },
  });
  expect((await accounts())[0].currentBill!.paid).toBe(true);
  const { paymentHistoryList } = await BillingProvider.getPaymentHistory({ ecn, accountNumber });
  expect(paymentHistoryList!.map(({ amount }) => amount)).toEqual([142.35, 142.35, 138.1]);
});

test('an amount that cannot be read is not sent', async () => {
  sandbox.calls.length = 0;
  await expect(BillingProvider.makePayment({ ecn, accountNumber: '1', amount: '12.5.0' })).rejects.toThrow(TypeError);
  expect(sandbox.calls).toEqual([]);
});

test('a bank account and a card are saved, the card encrypted', async () => {
  const bank = { bankRoutingNumber: '071199993', bankAccountNumber: '123456789', bankAccountType: 'SAVINGS' };
  const saved = await BillingProvider.savePaymentMethod(ecn, new BankPaymentMethodAddRequest({ ...bank, payer }));
  expect(saved).toMatchObject({ statusCode: 200, method: { displayedInfo: 'Savings 789' } });
  expect(sent().body).toEqual({ ...bank, id: null, preferred: null, type: 'EFT', payer: payerBody });

  const card = await EncryptionRepository.encryptBankcard(typedCard);
  const request = { expirationDate: '07/2029', cvv: '', id: '', payer };
  const { method } = await BillingProvider.savePaymentMethod(
    ecn,
    PaymentMethodCardRequest.constructWithEncryptedCard(card, request),
  );
  expect(method?.displayedInfo).toBe('AmEx 0005');
  expect(sent().body).toEqual({
    id: null,
    preferred: false,
    type: 'CARD',
    brand: 'American Express',
    cardNumberEncrypted: card.encryptedCardNumber,
    cardNumberLastFour: '0005',
    sessionKey: card.sessionKey,
    fingerPrint: card.recipientCertificateFingerPrint,
    profileId: card.profileRefNum,
    expirationDate: '07/2029',
    cvv: '',
    payer: payerBody,
  });

  expect(await BillingProvider.deletePaymentMethod({ ecn, id: method!.id })).toMatchObject({ statusCode: 204 });
  expect((await BillingProvider.retrievePaymentMethods(ecn)).methods).toHaveLength(3);
});

test('automatic payment starts, pauses and ends', async () => {
  const [{ accountNumber }] = await accounts();
  const bank = new BankPaymentMethodAddRequest({ bankRoutingNumber: '071199993', bankAccountNumber: '1234', payer });
  const plan = async () => (await accounts())[0].payPlan;
  await BillingProvider.saveAutomaticPayment({ ecn, accountNumber }, bank);
  expect(await plan()).toMatchObject({ hasAutoPay: true, effective: true, suspended: false });
  await BillingProvider.suspendAutomaticPayment({ ecn, accountNumber });
  expect([sent().body, (await plan()).suspended]).toEqual([{}, true]);
  await BillingProvider.removeAutomaticPayment({ ecn, accountNumber });
  expect((await plan()).isDirectBilled).toBe(true);
  expect(await BillingProvider.editAutomaticPayment({ ecn, accountNumber }, bank)).toMatchObject({ statusCode: 404 });
});

test('documents come newest first; one that is missing is a failure', async () => {
  const [{ accountNumber }] = await accounts();
  const { documents } = await BillingProvider.getBillingDocuments({ ecn, accountNumber });
  const ids = ['NOTE-2291841', 'BILL-2291840', 'BILL-2274402', 'BILL-2250117'];
  expect(documents!.map(({ documentId }) => documentId)).toEqual(ids);
  const pdf = await DocumentDataProvider.fetchMobiusDocument(documents![0]);
  expect(new TextDecoder().decode(pdf.slice(0, 5))).toBe('%PDF-');
  const lost = new BillingDocuments({ documentId: 'BILL-2250117' });
  await expect(DocumentDataProvider.fetchMobiusDocument(lost)).rejects.toMatchObject({ statusCode: 404 });
});

const typedCard = {
  billingZip: '62704',
  cardholderName: 'Margaret Allen',
  cardNumber: '378282246310005',
  cardType: 'American Express',
  expiryMonth: '07',
  expiryYear: '2029',
};

describe('a card', () => {
  test('is encrypted, then known to the processor, however the answer is wrapped', async () => {
    const cards = [
      await EncryptionRepository.encryptBankcard(typedCard),
      await EncryptionRepository.encryptBankcard(typedCard),
    ];
    for (const card of cards) expect(card).toMatchObject({ last4Digits: '0005', profileRefNum: expect.any(String) });
    expect(sandbox.calls.at(-2)!.body).toEqual({
      cardType: 'American Express',
      cardNumber: '378282246310005',
      expiryMonth: '07',
      expiryYear: '2029',
    });
    expect(sandbox.calls.at(-1)!.body).toEqual({
      cardholderName: 'Margaret Allen',
      billingZIP: '62704',
      accountType: 'CC',
      accountNumber: '378282246310005',
      expirationDate: '202907',
      ...nulls('billingAddress1 billingAddress2 billingCity billingState billingCountryCode'),
    });
  });

  test.each([
    ['encrypt', { status: 400, body: { message: 'No such card.' } }, 'No such card.'],
    ['encrypt', { body: {} }, undefined],
    ['profiles', { body: { statusMessage: 'Card declined.' } }, 'Card declined.'],
  ])('ends at the first step without a value: %s answers %j', async (step, answer, message) => {
    sandbox.answer(step, answer);
    const error = await EncryptionRepository.encryptBankcard(typedCard).catch(error => error);
    expect(error).toBeInstanceOf(MobileException);
    expect(error.messages.message).toBe(message);
    expect(sandbox.calls.at(-1)!.path).toContain(step);
  });
});
