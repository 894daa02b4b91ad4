/** @jest-environment node */
import { act } from '@testing-library/react-native';
import { navigator } from '../../../base/navigator';
import { sandbox } from '../../services/test_sandbox';
import { openPage, press, see } from '../../testing/open_page';
import { RsaBloc } from '../rsa_bloc';
import { steps } from '../steps';

/**
 * The pattern looks only for the doubt and the phone number, so the wording between them may
 * change without breaking this test.
 */
const warning = /may have gone through.* 1-800-555-0123/;

test('the doubt of a lost answer outlasts a refusal, and ends with the flow', async () => {
  await openPage(steps.pageOf('/rsaSummary', new RsaBloc({})), { userName: 'graceholt' });
  // Both failures hit the same bloc: first the answer is dropped, then the service refuses with
  // 500. The same warning is expected each time, so a refusal must not clear the doubt that the
  // drop left.
  for (const instead of [{ drop: true }, { status: 500 }]) {
    sandbox.answer('claim-services/roadside', instead);
    await press('Submit Request');
    await see(warning);
    await press('OK');
  }
  await act(async () => void navigator.back());
  await see(warning);
  await press('GO BACK');
  await press('Cancel');
  await see(warning);
  await press('OK');

  // Entering the flow anew ends the doubt: Cancel then asks the ordinary question about lost data.
  await act(async () => void steps.open('/rsaPolicySelect', { agreements: [], rsaMap: {} }));
  await press('Cancel');
  await see(/all data will be lost/);
});
