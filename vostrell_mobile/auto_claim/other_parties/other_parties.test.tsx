/** @jest-environment node */
import { fireEvent, screen } from '@testing-library/react-native';
import { appHolders } from '../../../base/bloc_react';
import { openPage, press, see, type } from '../../testing/open_page';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { steps } from '../steps';

test('the owner is no longer the driver once their name is gone', async () => {
  await openPage(steps.pageOf('/autoClaimOtherVehiclesRoute'));
  // More than one question can offer a "Yes"; the first match is the one about the owner's name.
  const [ownerIsKnown] = await screen.findAllByRole('radio', { name: 'Yes' });
  fireEvent.press(ownerIsKnown);
  await press('Individual', 'radio');
  await type(/Owner's last name/, 'Moss');
  await press('Moss', 'radio');

  // The empty name has to come in between: it withdraws the owner from the drivers and clears the
  // choice. Typing "Reed" then brings the option back unchecked. A direct change from one name to
  // another would keep the choice.
  await type(/Owner's last name/, '');
  await type(/Owner's last name/, 'Reed');
  expect(screen.getByRole('radio', { name: 'Reed' })).not.toBeChecked();
});

test('another kind of owner starts without a phone, and "Skip" drops the entries', async () => {
  await openPage(steps.pageOf('/autoClaimPropertyDamage'));
  await press('Organization / Company', 'radio');
  await type(/^Phone number/, '2175550199');
  await press('Residential', 'radio');
  // Going to Residential and back changes the type twice, and each change empties the phones of
  // both kinds of owner.
  await press('Organization / Company', 'radio');
  expect(screen.getByLabelText(/^Phone number/)).toHaveDisplayValue('');

  await press('Skip');
  await see('Claim summary');
  expect(appHolders.find(AutoClaimBloc).state.autoClaimData).toMatchObject({
    hasSkippedFixedObjectCollision: true,
    fixedObjectCollision: undefined,
  });
});
