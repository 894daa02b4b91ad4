/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';
import { Failure } from '../../../base/bloc';
import { EnvConfig } from '../../env_config';
import { BillingAccount } from '../../services/billing/billing_account';
import { PaymentMethod } from '../../services/billing/payment_method';
import { sandbox } from '../../services/test_sandbox';
import { generalMessage } from '../../settings';
import { signInAs } from '../../testing/open_page';
import { AlternatePay } from './alternate_pay';
import { PayWithSavedMethod, PayWithWallet, PaymentBloc } from './payment_bloc';

jest.mock('./alternate_pay');
const wallet = jest.mocked(AlternatePay);

const accountOf = (type: string) => new BillingAccount({ accountNumber: '8801447190', type });
const method = new PaymentMethod({ id: 'QELT-5100372', type: 'EFT' });
const savedMethodPayment = (type = 'PERSONAL') =>
  new PayWithSavedMethod(accountOf(type), { amount: '20.00', method, paymentDate: '01/05/2020' });
const payments = () => sandbox.calls.filter(({ path }) => path.endsWith('/payments')).map(({ body }) => body);

async function outcomeOf(event: PayWithSavedMethod | PayWithWallet) {
  const bloc = new PaymentBloc();
  const outcome = await bloc.submit(event);
  return outcome instanceof Failure ? outcome.message : bloc.state;
}
const notNow = "We aren't able to process payments now. Please try again later.";
const warning = expect.stringContaining('may have gone through');

beforeEach(async () => {
  await signInAs();
  wallet.isApplePaySupported.mockResolvedValue(true);
  Object.assign(EnvConfig.yaml!, { merchantId: 'usual', merchantIdOipa: 'second' });
});

test.each([
  [{ status: 201, body: { amount: 'a lot' } }, 'paid'],
  [{ status: 400, body: { code: 7 } }, generalMessage],
  [{ status: 500 }, notNow],
  [{ status: 504 }, warning],
  [{ body: 'html' as const }, warning],
  [{ drop: true }, warning],
])('after the answer %j the payment is not repeated, and ends in %j', async (answer, outcome) => {
  sandbox.answer('/payments', answer);
  expect(await outcomeOf(savedMethodPayment('VADUVEVOZ'))).toEqual(outcome);
  expect(payments()).toMatchObject([{ productName: 'Life' }]);
});

test.each([
  ['PERSONAL', 200, 'usual', 'paid', 1],
  ['SAP', 499, 'second', 'idle', 0],
  ['SAP', 500, 'second', notNow, 0],
] as const)('the wallet for an account of type %s answers %d', async (type, statusCode, merchantId, outcome, calls) => {
  wallet.makePayment.mockResolvedValue({ statusCode, paymentDataEncoded: 'sealed' });
  expect(await outcomeOf(new PayWithWallet(accountOf(type), '12.5'))).toBe(outcome);
  expect(wallet.makePayment).toHaveBeenLastCalledWith({ amount: '12.5', payee: 'Vostrell', merchantId });
  expect(payments()).toHaveLength(calls);
});

test("a wallet payment's lost answer is remembered for its account alone, until sign-out", async () => {
  wallet.makePayment.mockResolvedValue({ statusCode: 200, paymentDataEncoded: 'sealed' });
  sandbox.answer('/payments', { drop: true });
  const account = accountOf('PERSONAL');
  const bloc = new PaymentBloc();
  expect(await bloc.submit(new PayWithWallet(account, '20'))).toMatchObject({ message: warning });
  expect(bloc.state).toBe('idle');
  expect(bloc.mayHavePaid(account)).toBe(true);
  expect(bloc.mayHavePaid(account.copyWith({ accountNumber: '8801512038' }))).toBe(false);
  bloc.logout();
  expect(bloc.mayHavePaid(account)).toBe(false);
});

test('while the wallet pays, no other payment is taken', async () => {
  wallet.makePayment.mockResolvedValue({ statusCode: 200, paymentDataEncoded: 'sealed' });
  sandbox.answer('/payments', { delay: 1000 });
  const bloc = new PaymentBloc();
  const first = bloc.submit(new PayWithWallet(accountOf('PERSONAL'), '20'));
  await waitFor(() => expect(payments()).toHaveLength(1));
  await Promise.all([first, bloc.submit(savedMethodPayment())]);
  expect(payments()).toHaveLength(1);
});
