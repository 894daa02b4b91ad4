/** @jest-environment node */
import { setTimeout as pause } from 'node:timers/promises';
import { Failure } from '../../../../base/bloc';
import { appHolders } from '../../../../base/bloc_react';
import type { Instead } from '../../../../sandbox/switches';
import { ClaimLocation } from '../../../claims/models/claim_location';
import { sandbox } from '../../../services/test_sandbox';
import { generalMessage } from '../../../settings';
import { booked, tellClaim } from '../../../testing/auto_claim';
import { AutoClaimBloc } from '../../auto_claim_bloc';
import { SubmitClaim } from '../../auto_claim_events';
import { RepairShopAddress } from '../models/repair_shop';
import {
  ChooseServiceType,
  KeepRentalAnswer,
  KeepRepairAnswer,
  ResetServiceChoices,
  SearchShops,
} from './services_events';

/**
 * The tests share this one bloc, so each of them starts by telling it a claim.
 */
const bloc = appHolders.find(AutoClaimBloc);
/**
 * Reads the state at the moment of the call, so it must be called after the event whose result is
 * wanted.
 */
const shops = () => bloc.state.repair?.repairShops ?? [];
const lancaster = new ClaimLocation({ streetAddress: '120 Duke Street', city: 'Lancaster', state: 'PA' });
const pickUp = new RepairShopAddress({ addressLine1: '300 Locust Street', postalCode: '17101' });
/**
 * Lets the booking through and fails the claim after it. The path of the offerings contains
 * /claims/ too, so they get an answer of their own beside the 500.
 */
const failClaimSubmit = () => {
  sandbox.answer('service-offerings', { delay: 1 });
  sandbox.answer('/claims/', { status: 500 });
};

/**
 * The first submit has to finish before the second is built, because its search fills the list
 * from which the shop is taken.
 */
async function pickNetworkShop() {
  await bloc.submit(new ChooseServiceType('bastrynAuto'));
  await bloc.submit(new KeepRepairAnswer({ serviceProvider: shops()[0] }));
}

describe('the search for shops', () => {
  beforeEach(() => tellClaim('AU-8130102'));

  test('a part of the place that is not known goes out empty', async () => {
    await bloc.submit(new SearchShops('driveIn', new ClaimLocation({ city: 'Saint Paul' })));
    const query = { streetAddress: '', city: 'Saint Paul', state: '', country: '', type: 'driveIn' };
    expect(sandbox.calls.at(-1)?.query).toEqual(query);
    expect(shops()).toHaveLength(3);
  });

  // The search is not awaited and its answer takes 100 ms, so the second choice is made while the
  // first is still under way.
  test('does not swallow the choice of a customer who has gone back meanwhile', async () => {
    sandbox.answer('repair-shops', { delay: 100 });
    void bloc.submit(new SearchShops('bastrynAuto', lancaster));
    await bloc.submit(new ChooseServiceType('decideLater'));
    expect(bloc.state.repair?.type).toBe('decideLater');
  });

  // The columns are the answer, the expected failure message and the number of shops left. A good
  // answer replaces the nine shops found before, with none or one here, while a failure keeps all
  // nine. Only the 400 speaks about the place; a 401 gets the general message.
  test.each<[string, Instead, string | RegExp | undefined, number]>([
    ['no shops', { body: {} }, undefined, 0],
    ['a whole latitude', { body: { data: [{ primaryAddress: { latitude: 40 } }] } }, undefined, 1],
    ['a refusal', { status: 400 }, /^No repair shops available/, 9],
    ['a refused token', { status: 401 }, generalMessage, 9],
    ['an empty body', { body: 'empty' }, generalMessage, 9],
    ['a wrong type', { body: { data: [{ shopName: 7 }] } }, generalMessage, 9],
    ['a web page', { body: 'html' }, generalMessage, 9],
  ])('answered with %s', async (_, answer, failure, count) => {
    // Gives the search something to lose: a list of nine and a picked shop.
    await pickNetworkShop();
    sandbox.answer('repair-shops', answer);
    const outcome = await bloc.submit(new SearchShops('bastrynAuto', lancaster));
    // An undefined failure passes through the && and so demands that no Failure came.
    expect(outcome instanceof Failure ? outcome.message : undefined).toEqual(failure && expect.stringMatching(failure));
    expect(shops()).toHaveLength(count);
    // Holds in each row, since even a failed search starts a new choice without the picked shop.
    expect(bloc.state.repair?.serviceProvider).toBeUndefined();
  });
});

describe('the submit', () => {
  test.each([
    [undefined, '300 Locust Street', 'pick up from home'],
    [lancaster, '120 Duke Street', 'pick up from the given location'],
  ])('has the tow start where the vehicle is', async (vehicleRegisteredAddress, addressLine1, description) => {
    await tellClaim('AU-8130102', vehicleRegisteredAddress);
    await pickNetworkShop();
    await bloc.submit(new KeepRepairAnswer({ permissionToTow: true }));
    await bloc.submit(new KeepRentalAnswer(true, pickUp));
    await bloc.submit(new SubmitClaim('withServices'));

    // The order is that in which the offerings are built: repair, tow, rental.
    const [shop, tow, rental] = booked()!;
    expect(shop).toMatchObject({ type: 'bastrynAuto', policyNumber: 'AU-8130102' });
    // Needs its own check, because toMatchObject ignores additional keys.
    expect(shop.serviceProvider.primaryAddress).not.toHaveProperty('hexID');
    // toEqual rejects additional keys with a value, so this also pins that the tow has no
    // policyNumber.
    expect(tow).toEqual({
      type: 'secondaryTow',
      pickupAddress: expect.objectContaining({ addressLine1 }),
      pickupAddressDescription: description,
      destinationAddress: shop.serviceProvider.primaryAddress,
      destinationAddressDescription: 'BASTRYN Shop',
      destinationContactPoint: '717-555-0160',
      permissionToTow: true,
    });
    expect(rental).toEqual({ type: 'rentalCar', preferredAddress: pickUp.toJson(), policyNumber: 'AU-8130102' });
  });

  test('sends the claim although the services were refused', async () => {
    await tellClaim('AU-8130102');
    await pickNetworkShop();
    // A 500 is still an answer, so the outcome is 'refused' and not 'unknown'.
    sandbox.answer('service-offerings', { status: 500 });
    expect(await bloc.submit(new SubmitClaim('withServices'))).toHaveProperty('state');
    expect(bloc.state.booking?.outcome).toBe('refused');
  });

  test('of the claim alone books nothing, but takes back what a failed try has booked', async () => {
    await tellClaim('AU-8130102');
    sandbox.answer('/claims/', { status: 500 });
    await bloc.submit(new SubmitClaim('claimAlone'));
    // Undefined means that no list was sent at all, unlike the empty list at the end of this test.
    expect(booked()).toBeUndefined();

    // No repair was chosen, so the rental car is the one offering booked below.
    await bloc.submit(new KeepRentalAnswer(true, pickUp));
    failClaimSubmit();
    expect(await bloc.submit(new SubmitClaim('withServices'))).toBeInstanceOf(Failure);
    expect(booked()).toHaveLength(1);

    // The booking left by the failed try makes this submit send an empty list before the claim.
    expect(await bloc.submit(new SubmitClaim('claimAlone'))).toHaveProperty('state');
    expect(booked()).toEqual([]);
  });

  test('books no shop that was picked before the customer went back to the summary', async () => {
    await tellClaim('AU-8130102');
    await pickNetworkShop();
    await bloc.submit(new ResetServiceChoices());
    await bloc.submit(new SubmitClaim('withServices'));
    // The submit still sends a list, but nothing is left to put in it.
    expect(booked()).toEqual([]);
  });

  test('stops at sign-out, between the services and the claim', async () => {
    await tellClaim('AU-8130102');
    sandbox.answer('service-offerings', { delay: 200 });
    // Calls add up over time, so only those after this mark are compared.
    const earlier = sandbox.calls.length;
    void bloc.submit(new SubmitClaim('withServices'));
    await pause(100);
    bloc.logout();
    // The booking is answered at 200 ms and the sign-out comes at 100 ms; waiting until about 500
    // ms leaves time for a claim call to show up, if one were made.
    await pause(400);
    expect(sandbox.calls.slice(earlier).map(({ path }) => path.split('/').at(-1))).toEqual(['service-offerings']);
  });
});
