/** @jest-environment node */
import { screen } from '@testing-library/react-native';
import { navigator } from '../../../base/navigator';
import { PaymentMethod } from '../../services/billing/payment_method';
import { sandbox } from '../../services/test_sandbox';
import { generalMessage } from '../../settings';
import { confirm, openPage, press, see, type } from '../../testing/open_page';
import { billingPages } from '../pages';
import { sortedMethods } from './payment_method_bloc';

const openList = () => openPage(billingPages.pageOf('/paymentMethodsSavedList'));
/**
 * Takes the last PUT, so earlier calls do not matter. Without a PUT this throws and the test fails
 * here.
 */
const edited = () => sandbox.calls.findLast(({ method }) => method === 'PUT')!.body;

/**
 * Fills the list by count alone. The entries carry a type and nothing else, because the limits
 * depend on how many there are of each.
 */
function have({ cards, bankAccounts }: { cards: number; bankAccounts: number }) {
  const body = [...Array(cards).fill({ type: 'CARD' }), ...Array(bankAccounts).fill({ type: 'EFT' })];
  sandbox.answer('/payment-methods', { body });
}

test('the preferred method comes first, then cards, each type from the highest id down', () => {
  // The first word of each id doubles as its type, so 'EFT 3' is a bank account. It is the
  // preferred one and leads although 'EFT 5' has a higher id; then come cards 4 and 2, and at last
  // accounts 5 and 1.
  const methods = ['EFT 1', 'CARD 2', 'EFT 3', 'CARD 4', 'EFT 5'].map(
    id => new PaymentMethod({ id, type: id.split(' ')[0], preferred: id === 'EFT 3' }),
  );
  expect(sortedMethods(methods).map(({ id }) => id)).toEqual(['EFT 3', 'CARD 4', 'CARD 2', 'EFT 5', 'EFT 1']);
});

// An untouched field and an emptied one must differ: undefined keeps the stored 'Louise', while an
// empty entry clears the middle name.
test.each([
  [undefined, 'Louise'],
  ['K', 'K'],
  ['', ''],
])(
  'with the initial typed as %j a bank account keeps its numbers and gets the middle name %j',
  async (typed, middleName) => {
    await openList();
    await press('Edit Checking 789');
    // Undefined skips the typing altogether, since typing an empty text is the third case.
    if (typed !== undefined) await type(/^Middle/, typed);
    // The spaces around the city are there to be trimmed: the body below must hold 'Peoria'.
    await type(/^City/, ' Peoria ');
    await confirm('Submit');
    await see('Success!');
    expect(edited()).toMatchObject({
      id: 'QELT-5100372',
      preferred: false,
      bankRoutingNumber: '071199993',
      bankAccountNumber: 'ENC-0b6e2a51-6789',
      bankAccountType: 'CHECKING',
      payer: { middleName, city: 'Peoria' },
    });
  },
);

test('an edit of a card sends no number, and the list is still there after it failed', async () => {
  // The stored last name has a question mark where the sent one must have an apostrophe, so the
  // edit also has to turn 'O?Brien' into "O'Brien".
  const payer = { firstName: 'Pat', lastName: 'O?Brien', postalCode: '62704' };
  sandbox.answer('/payment-methods', {
    body: [{ id: '1', type: 'CARD', brand: 'Visa', cardNumberLastFour: '0001', expirationDate: '07/2030', payer }],
  });
  // The failure has a code but no message to show, which is why the general message is expected.
  sandbox.answer('/payment-methods/1', { status: 400, body: { code: 7 } });
  await openList();
  await press('Edit Visa 0001');
  await confirm('Submit');
  await see(generalMessage);
  // The stored id is '1', yet the body must carry null for it, as it must for the card number that
  // was not entered again.
  expect(edited()).toMatchObject({
    id: null,
    brand: 'Visa',
    cardNumberEncrypted: null,
    expirationDate: '07/2030',
    payer: { lastName: "O'Brien" },
  });
  // The failed edit leaves its page open, so it takes a step back to reach the list.
  await press('OK');
  await navigator.back();
  await see('Add payment method');
});

test('a method that cannot be removed stays in the list', async () => {
  // This answers the request about one method. The list itself still has to load, or there would
  // be no 'Visa 4418' to delete.
  sandbox.answer('/payment-methods/', { status: 409, body: { message: 'A payment is scheduled with it.' } });
  await openList();
  await press('Delete Visa 4418');
  await press('Yes');
  await see('A payment is scheduled with it.');
  await press('OK');
  await see('Visa 4418');
});

/**
 * Enters the card that later tests look for as 'Visa 1111'. Its last four digits and its
 * expiration, 07/2030, are what a card in the list has to share to look like it.
 */
async function addCard() {
  await press('Add payment method');
  await type(/^Card number/, '4111111111111111');
  await type(/^Expiration date/, '0730');
  await type(/^Zip Code/, '61602');
  await confirm('Submit');
}

/**
 * Fills in a bank account under the tab named by `kind`. The list shows its last three digits, so
 * 55012345 turns up as 'Checking 345' or 'Savings 345', depending on the tab.
 */
async function addBankAccount(kind = 'Checking') {
  await press('Add payment method');
  await press(kind, 'tab');
  await type(/^Middle/, 'K');
  await type(/^Address/, '52 Alder Street');
  await type(/^City/, 'Peoria');
  // The state picker is opened and closed with Done, without choosing a row, so the form takes
  // what the picker offers at first.
  await press(/^State/, 'combobox');
  await press('Done');
  await type(/^Zip Code/, '61602');
  await type(/^Routing number/, '071199993');
  await type(/^Account number/, '55012345');
  await confirm('Submit');
}

test('a new bank account is sent with its middle initial', async () => {
  await openList();
  await addBankAccount();
  await see('Success!');
  expect(sandbox.calls.findLast(({ method }) => method === 'POST')!.body.payer.middleName).toBe('K');
});

describe('after a lost answer', () => {
  // The change is made but its answer does not arrive, so the app has to find out from the list
  // what became of it.
  const lost = { drop: true, takesEffect: true };
  const warning = /your change may have gone through/;

  // Three kinds of answer leave the result open: none, one that cannot be read, and one with an
  // unexpected body. The change took effect each time, so finding the method in the list turns the
  // doubt into a success.
  test.each([
    ['Visa 1111', lost, addCard],
    ['Visa 1111', { body: 'broken' as const, takesEffect: true }, addCard],
    ['Visa 1111', { body: { id: 7 }, takesEffect: true }, addCard],
    ['Checking 345', lost, addBankAccount],
  ])('%s, saved with %j, is a success', async (name, answer, add) => {
    sandbox.answer('/payment-methods', { method: 'POST', ...answer });
    await openList();
    await add();
    await see('Success!');
    await see(name);
  });

  // The old card has the same last digits and expiration as the one being added, and the POST has
  // no effect. Both list answers are equal, so a match that was there from the start must lead to
  // the warning.
  test('a card that was in the list before is not taken for the new one', async () => {
    const body = [{ id: 'SAP-1', type: 'CARD', cardNumberLastFour: '1111', expirationDate: '07/2030' }];
    sandbox.answer('/payment-methods', { method: 'GET', body, times: 2 });
    sandbox.answer('/payment-methods', { method: 'POST', drop: true });
    await openList();
    await addCard();
    await see(warning);
  });

  // Entering the same card again must update the one that did arrive, which gives POST and then
  // PUT. A savings account with the number of the checking account is another method, which gives
  // two POSTs.
  test.each([
    ['Visa 1111', 'Visa 1111', 'PUT', addCard, addCard],
    ['Checking 345', 'Savings 345', 'POST', addBankAccount, () => addBankAccount('Savings')],
  ])(
    '%s shows once its page is left; %s is entered then, and sent with %s',
    async (name, next, method, add, addNext) => {
      await openList();
      await see('Visa 4418');
      // These answers are set once the first list is on screen. Any sooner, the dropped GET would
      // hit the opening load instead of the check that follows the lost POST.
      sandbox.answer('/payment-methods', { method: 'POST', ...lost });
      sandbox.answer('/payment-methods', { method: 'GET', drop: true });
      await add();
      await see(warning);
      await press('OK');
      await press('Cancel');
      await see(name);
      await addNext();
      await see('Success!');
      await see(next);
      // Reads are left out, so what remains is the order of the changes.
      const changes = sandbox.calls.filter(call => call.method !== 'GET' && call.path.includes('/payment-methods'));
      expect(changes.map(call => call.method)).toEqual(['POST', method]);
    },
  );

  // While the list cannot be read, a second submit must not post again, since that could save the
  // method twice. Once it can be read, the method is either found there or sent again.
  test.each([
    ['Visa 1111', true, addCard],
    ['Checking 345', true, addBankAccount],
    ['Checking 345', false, addBankAccount],
  ])('%s (arrived: %s) is sent again only once the list shows that it is missing', async (name, takesEffect, add) => {
    // Counts the requests to add a method, leaving out those for a single method, whose path goes
    // on after the name.
    const posts = () => sandbox.calls.filter(call => call.method === 'POST' && call.path.endsWith('/payment-methods'));
    async function tryAgain() {
      await see(warning);
      await press('OK');
      await confirm('Submit');
    }
    await openList();
    await see('Visa 4418');
    sandbox.answer('/payment-methods', { method: 'POST', drop: true, takesEffect });
    // Two reads fail: the check after the lost POST and the one at the first retry. The second
    // retry is the first to get a list.
    sandbox.answer('/payment-methods', { method: 'GET', drop: true, times: 2 });
    await add();
    await tryAgain();
    await see(warning);
    // The first retry ended in the warning again without a second POST.
    expect(posts()).toHaveLength(1);

    await tryAgain();
    await see('Success!');
    await see(name);
    // If the first POST took effect, the list shows the method and one POST is enough. If it did
    // not, the second retry sends another, which makes two.
    expect(posts()).toHaveLength(takesEffect ? 1 : 2);
  });

  test('an edit warns, and the list is loaded anew once its page is left', async () => {
    sandbox.answer('/payment-methods/', lost);
    await openList();
    await press('Edit Visa 4418');
    await confirm('Submit');
    await see(warning);
    await press('OK');
    // The new list has to be in place before Cancel, because leaving the page sets off the load.
    // It holds a card that was not there before, so seeing it proves that the list was read again.
    sandbox.answer('/payment-methods', { method: 'GET', body: [{ type: 'CARD', brand: 'Visa 0001' }] });
    await press('Cancel');
    await see(/Visa 0001/);
  });

  test('a removal warns, and the list shows what is left', async () => {
    // The removal is carried out although its answer is dropped, so the reloaded list must lack
    // the card while the bank account remains.
    sandbox.answer('/payment-methods/', lost);
    await openList();
    await press('Delete Visa 4418');
    await press('Yes');
    await see(warning);
    await press('OK');
    await see('Checking 789');
    expect(screen.queryByText('Visa 4418')).toBeNull();
  });
});

describe('at the limit', () => {
  const tooManyAccounts = 'Remove one bank account before you add another. Only 10 bank accounts can be saved.';

  // With no room for either type the message is the one about bank accounts, and the list stays
  // the top page.
  test('of both types nothing opens', async () => {
    have({ cards: 10, bankAccounts: 10 });
    await openList();
    await press('Add payment method');
    await see(tooManyAccounts);
    expect(navigator.top?.name).toBe('/paymentMethodsSavedList');
  });

  // Three cards leave room for more, so the page does open. It is choosing a bank tab that brings
  // up the message, and OK leads back to the list.
  test('of bank accounts their tabs close the page', async () => {
    have({ cards: 3, bankAccounts: 10 });
    await openList();
    await press('Add payment method');
    await press('Savings', 'tab');
    await see(tooManyAccounts);
    await press('OK');
    expect(navigator.top?.name).toBe('/paymentMethodsSavedList');
  });

  // The reverse case keeps the page open: after the warning it shows the bank account form, and
  // the card field is gone.
  test('of cards the page warns, and takes a bank account', async () => {
    have({ cards: 10, bankAccounts: 3 });
    await openList();
    await press('Add payment method');
    await see(/Only 10 credit \/ debit cards can be saved/);
    await press('OK');
    await see('Checking account');
    expect(screen.queryByText('Card number')).toBeNull();
  });
});
