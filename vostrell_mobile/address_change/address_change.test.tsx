/** @jest-environment node */
import { screen, waitFor } from '@testing-library/react-native';
import { navigator } from '../../base/navigator';
import { inDays, iso } from '../../sandbox/data/days';
import { AutoPolicyDetails } from '../services/policy_details/auto_policy_details';
import { sandbox } from '../services/test_sandbox';
import { openPage, press, see, type } from '../testing/open_page';
import { acknowledge, callsTo, expectEvents, openChanges } from '../testing/policy_changes';
import { steps } from './steps';

const policyNumber = 'AU-7100145';
const place = { city: 'Decatur', state: 'IL' };
const trouble = /having trouble processing this change/;

beforeEach(async () => {
  const policyAddress = { addressId: 1, addressLine1: '52 Birch Lane', ...place, postalCode: '62521-3307' };
  const details = AutoPolicyDetails.fromJson({
    activeEnvironment: 'prod',
    policySummary: { policyNumber, policyAddress },
  });
  await openPage(steps.pageOf('/policyDetailsUpdateAddress', details), { userName: 'owenpark' });
  await type('Address (required)', '8 Orchard Court');
});

test('Back on the summary gives the change up, and reports that, only at "Yes"', async () => {
  await press('Continue');
  await see('8 Orchard Court, Decatur, IL 62521');
  expect(callsTo('PUT', '/mailing-address')[0].body).toEqual({
    policyAddress: {
      addressId: null,
      addressLine1: '8 Orchard Court',
      addressLine2: '',
      ...place,
      postalCode: '62521',
    },
    policyChangeRequest: { policyNumber, effectiveDate: iso(inDays(0)) },
  });

  for (const answer of ['No', 'Yes']) {
    expect(openChanges()).toHaveLength(1);
    void navigator.back();
    await press(answer);
  }
  await waitFor(() => expect(openChanges()).toEqual([]));
  await expectEvents(['POLICY_CHANGE_NOT_COMPLETED', 'Edit Address - Confirm and submit', '7001']);
});

test('a ZIP code that is too short is not sent', async () => {
  await type(/^Zip/, '62');
  await press('Continue');
  await screen.findByText('Please enter a five digit zip code', { includeHiddenElements: true });
  expect(callsTo('PUT', '/mailing-address')).toEqual([]);
});

test('a change that comes without a price is not shown, and is deleted', async () => {
  sandbox.answer('mailing-address', { body: { policyChangeId: '6999' } });
  await press('Continue');
  await acknowledge(trouble);
  await waitFor(() => expect(callsTo('DELETE', '/policy-changes/6999')).toHaveLength(1));
});

test('an answer without a change is a failure, as is a refused issue; both can be tried again', async () => {
  sandbox.answer('mailing-address', { body: {} });
  await press('Continue');
  await acknowledge(/may have gone through/);
  await press('Continue');
  sandbox.answer('/issue', { status: 400, body: { policyManagementPopUpMessage: 'Locked' } });
  await press('Submit');
  await acknowledge('Locked');
  await press('Submit');
  await see('Success!');
  await expectEvents(
    ['UNSUCCESSFUL_POLICY_CHANGE', 'Updated Address Information', null],
    ['UNSUCCESSFUL_POLICY_CHANGE', 'Updated Address Information', '7001'],
    ['SUCCESSFUL_POLICY_CHANGE', 'Updated Address Information', '7001'],
  );
});
