import { validateAmount } from './validate_amount';

const currentBill = { remainingMinimumDue: 50, minPayAmount: 25, maxPayAmount: 200_000 };
const sap = { isSapBillingAccount: true, currentBill };
const warned = { relatedPolicies: [{ policyStatus: 'Active' }, { policyStatus: 'CancelWarned' }], currentBill };
const misplacedComma = 'Use a comma only before the cents';
test.each([
  ['0.99', undefined, undefined, 'Enter amount greater than 1.00'],
  ['', undefined, undefined, 'Enter amount greater than 1.00'],
  ['ten', undefined, undefined, 'Enter amount greater than 1.00'],
  ['0,99', undefined, undefined, 'Enter amount greater than 1.00'],
  ['1,200', undefined, undefined, misplacedComma],
  ['1,200,50', undefined, undefined, misplacedComma],
  ['12,,5', undefined, undefined, misplacedComma],
  ['12,50.5', undefined, undefined, misplacedComma],
  ['9,999.99', undefined, 'EFT', undefined],
  ['10000', undefined, 'EFT', 'Enter amount less than 10000.00'],
  ['49.99', warned, undefined, ' Pay at least 50.00'],
  ['50', warned, undefined, undefined],
  ['24', sap, 'EFT', ' Pay at least 25.00'],
  ['25', sap, 'EFT', undefined],
  ['10000', sap, 'CARD', 'Enter amount less than 10000.00'],
  ['99999.99', sap, 'EFT', undefined],
  ['100000', sap, 'EFT', 'Enter amount less than 100000.00'],
  ['200001', sap, 'EFT', ' Pay at most 200000.00'],
  ['5', { isSapBillingAccount: true }, 'EFT', undefined],
])('a payment of %s', (amount, account, type, message) => expect(validateAmount(account, type)(amount)).toBe(message));
