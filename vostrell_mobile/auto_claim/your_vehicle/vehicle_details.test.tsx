/** @jest-environment node */
import { act, screen } from '@testing-library/react-native';
import { appHolders } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { ClaimPhoneNumber } from '../../claims/models/claim_contact';
import { openPage, press, see, signInAs, type } from '../../testing/open_page';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { CreateAutoClaimFnol, SaveContactDetails } from '../auto_claim_events';
import { steps } from '../steps';

const bloc = appHolders.find(AutoClaimBloc);
const personNamed = (name: string) =>
  bloc.state.autoClaimFnol.policyContacts.find(({ fullName }) => fullName === name)!;

const mobile = new ClaimPhoneNumber({ number: '217-555-0101', type: 'Mobile' });
const work = new ClaimPhoneNumber({ number: '217-555-0999', type: 'Work', phoneExtension: '12' });
const report = (name: string, phoneNumber: ClaimPhoneNumber) =>
  bloc.submit(new SaveContactDetails(personNamed(name).copyWith({ phoneNumber })));

const typed = '217-555-0777';

test.each([
  { driver: 'Bob Field', reporter: 'Bob Field', shown: work.number, extension: '12' },
  { driver: 'Bob Field', reporter: 'Ann Field', shown: '' },
  { driver: 'Bob Field', typed, reporter: 'Bob Field', shown: typed },
  { driver: 'Ann Field', typed, reporter: 'Ann Field', shown: typed },
])('Bob reports; after Back it is %j', async ({ driver, typed, reporter, shown, extension }) => {
  await signInAs('annfield');
  const loss = { policyNumber: 'AU-8120101', timeOfLoss: '03/15/2021 21:05:00', isInjured: false };
  await bloc.submit(new CreateAutoClaimFnol(loss));
  await report('Bob Field', mobile);
  await openPage(steps.pageOf('/autoClaimYourVehicle'), { userName: 'annfield' });
  await press(driver, 'radio');
  await see('Phone number');
  if (typed) await type(/^Phone number/, typed);
  await act(async () => navigator.pop());
  await report(reporter, work);
  await act(async () => void navigator.push(steps.pageOf('/autoClaimYourVehicle')));
  await see('Your vehicle');

  expect(screen.getByLabelText(/^Phone number/)).toHaveDisplayValue(shown!);
  expect(screen.queryByLabelText(/^Extension/)?.props.value).toBe(extension);
});
