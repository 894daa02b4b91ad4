/** @jest-environment node */
import { screen, waitFor } from '@testing-library/react-native';
import { ownerOf } from '../../../sandbox/repair_services/samples';
import type { Instead } from '../../../sandbox/switches';
import { sandbox } from '../../services/test_sandbox';
import { generalMessage } from '../../settings';
import { booked, claimsWereLoaded, tellClaim } from '../../testing/auto_claim';
import { confirm, openPage, press, see } from '../../testing/open_page';
import { steps } from '../steps';

// Jest lifts this call above the imports, so the pages load with a phone whose position is always
// unknown.
jest.mock('../../../platform/phone/places', () => ({ GeolocationProvider: { positionOf: async () => undefined } }));

async function openSummary(policy: string) {
  await tellClaim(policy);
  await openPage(steps.pageOf('/autoClaimSummary'), { userName: ownerOf(policy) });
}

/**
 * Leads through the choice of the repair network to its list of shops. An answer that the list
 * should get must be set before this is called.
 */
async function openShopList() {
  await openSummary('AU-8130101');
  await press('Continue');
  await press(/Repair Network/, 'radio');
  await press('Continue');
}

describe('the rental car', () => {
  const withVehicles = (vehicles: object[]) => ({ policy: { lobs: { personalAuto: { vehicles } } } });
  // The answer is set after the summary has opened and before "Continue", so that it meets the
  // request made on leaving the summary.
  const continueWith = async (body: Instead['body']) => {
    await openSummary('AU-8130103');
    sandbox.answer('/claims/', { method: 'GET', body });
    await press('Continue');
  };

  // Both rows must end in "not covered": in the first the policy lists only some other vehicle, in
  // the second the vehicle is there but Collision is its only coverage.
  test.each([
    ['another vehicle', { vIN: 'X' }],
    ['coverages without it', { vIN: '4T1BF1FK6HU382054', coverages: [{ name: 'Collision' }] }],
  ])('is not asked for where the policy lists %s, and the claim can be submitted', async (_, vehicle) => {
    await continueWith(withVehicles([vehicle]));
    await see(/a rental car can't be booked here/);
    // Arriving at the page must not submit anything by itself; the claim goes out only with the
    // confirmation below.
    expect(sandbox.calls.filter(({ body }) => body?.status === 'SUBMIT')).toEqual([]);
    await confirm('Submit claim');
    await see('Claim submitted');
  });

  // A policy that lists no vehicles at all is not taken as "not covered". The question is still
  // asked, and RentalLimits falls back to its advice without a dollar sign.
  test('has no amount where no limit is known', async () => {
    await continueWith({ policy: {} });
    await see(/^Do you need a rental car/);
    expect(screen.queryByText(/\$/)).toBeNull();
  });

  // An answer that cannot be used must stop with a message, and not pass for a policy without
  // coverage or without limits.
  test.each(['empty', 'broken'] as const)('is not offered after an answer that is %s', async body => {
    await continueWith(body);
    await see(/^We're having system trouble/);
  });
});

// The two answers are used in turn, the failure first and the shop for the second try. The street
// has a hyphen of its own, so cutting the display name at the first hyphen would leave "37" where
// "37-10 Main Street" is expected.
test('shops that failed to load come with a second try, each with its whole street', async () => {
  const shop = { shopName: 'Dent & Co', primaryAddress: { displayName: '37-10 Main Street - Flushing' } };
  sandbox.answer('repair-shops', { status: 503 });
  sandbox.answer('repair-shops', { body: { data: [shop] } });
  await openShopList();
  await see(generalMessage);
  await press('Try again');
  await see('37-10 Main Street');
});

describe('"Cancel" after a shop was booked', () => {
  // Books a shop, lets the claim's submission end as given, and then cancels from two pages
  // further back. The booking is counted before that, which proves that it stands although the
  // submission brought an error.
  async function cancelAfter(submission: Instead) {
    await openShopList();
    await press(/^1\. Keystone/);
    await press('No', 'radio');
    sandbox.answer('service-offerings', { delay: 1 });
    sandbox.answer('/claims/', { method: 'PUT', ...submission });
    await confirm('Submit claim');
    await press('OK');
    expect(booked()).toHaveLength(1);
    await press('Back');
    await press('Back');
    await press('Cancel');
  }

  // A 500 counts as a refusal, so the booking has no claim to belong to and is withdrawn. The
  // withdrawal runs on after the press, hence the wait.
  test('takes it back where the claim was refused', async () => {
    await cancelAfter({ status: 500 });
    await see(/will be lost/);
    await press('Yes');
    await waitFor(() => expect(booked()).toEqual([]));
  });

  // This answer is set only after the booking has succeeded, so it fails the withdrawal and not
  // the booking.
  test('says so where it cannot be taken back', async () => {
    await cancelAfter({ status: 500 });
    sandbox.answer('service-offerings', { status: 500 });
    await press('Yes');
    await see(/repair shop still stands/);
  });

  // The submission takes effect but the app sees a 504, so it cannot tell whether the claim
  // exists. Withdrawing the shop could strip a submitted claim of its repair, so the booking stays
  // and the claims are loaded again.
  test('keeps it where the claim may be submitted', async () => {
    await cancelAfter({ takesEffect: true, status: 504 });
    await see(/A0000101 may have gone through.*\s+Do you still want to cancel\?/);
    await press('Yes');
    await waitFor(() => expect(claimsWereLoaded()).toBe(true));
    expect(booked()).toHaveLength(1);
  });
});

describe('"Cancel" on the rental page, after the answer to a booking was lost', () => {
  // The booking takes effect while its answer is dropped, so the app can only say that it may have
  // gone through. That warning has to come first, whatever became of the claim itself.
  async function cancelAfter(submission: Instead) {
    await openSummary('AU-8130103');
    await press('Continue');
    await press('Yes', 'radio');
    await press('Home');
    sandbox.answer('service-offerings', { takesEffect: true, drop: true });
    sandbox.answer('/claims/', { method: 'PUT', ...submission });
    await confirm('Submit claim');
    await press('OK');
    await press('Cancel');
    await see(/your booking of the rental car may have gone through/);
  }

  test('says that a refused claim is saved', async () => {
    await cancelAfter({ status: 500 });
    await see(/has been saved/);
  });

  // Here both answers are lost, so a second warning, for the claim, follows the one for the car.
  test('repeats the warning for a claim that may be submitted, and loads the claims', async () => {
    await cancelAfter({ drop: true });
    await see(/A0000101 may have gone through/);
    await press('Yes');
    await waitFor(() => expect(claimsWereLoaded()).toBe(true));
  });
});
