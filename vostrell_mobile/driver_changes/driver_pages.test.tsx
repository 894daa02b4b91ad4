/** @jest-environment node */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { navigator } from '../../base/navigator';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { EmploymentInfo, type Person } from '../services/policies/person';
import type { Driver } from '../services/policy_details/driver';
import { sandbox } from '../services/test_sandbox';
import { openPage, press, see, signInAs, type } from '../testing/open_page';
import { CreatePolicyChange, DriverBloc } from './driver_bloc';
import type { DriverChange } from './driver_change';
import { steps } from './navigation/steps';
import { ann, bob, changeOf, cy, discountOf } from './test_changes';

type Step = '/driverInfo' | '/addEditDriverDiscounts' | '/maritalStatusInteraction';

/** Opens a page of a change that has come so far. */
async function open(step: Step, change: DriverChange) {
  // The order matters: the user is signed in before the bloc is made, and the change is submitted
  // before the page is built, since the page reads its driver from the bloc when it fills in its
  // fields.
  await signInAs('carlamendez');
  const bloc = new DriverBloc();
  await bloc.submit(new CreatePolicyChange({ policyNumber: 'AU-TX-8201', ...change }, '2030-01-15'));
  await openPage(steps.pageOf(step, bloc), { userName: 'carlamendez' });
}

/**
 * Matches the props of the page heading, to tell which element received the accessibility focus.
 */
const newHeading = expect.objectContaining({ role: 'heading', children: 'Edit a driver' });

/** Jest also finds the pages of the driver's data that are hidden. */
const continueFrom = (step: 'personal' | 'license' | 'employment') =>
  act(async () => {
    // The hidden pages keep their buttons, so the position picks the right one: license is at
    // index 1, the second Continue. This holds while the pages before it stay mounted in this
    // order.
    const place = ['personal', 'license', 'employment'].indexOf(step);
    fireEvent.press(screen.getAllByRole('button', { name: 'Continue' })[place]);
  });

test("a second driver has the first one's status, locked, and is born already", async () => {
  // The partner is added within a REMOVE_DRIVER flow, so the status comes from bob and the birth
  // date is checked against today, not against the driving age.
  await open('/driverInfo', changeOf('REMOVE_DRIVER', { driver: bob, partnerChoice: 'ADD_ANOTHER' }));
  expect(await see('Married')).toHaveStyle({ color: VLColors.neutralCool3 });
  await type(/^Date of birth/, '01/02/2091');
  await continueFrom('personal');
  await screen.findByLabelText(/^Date of birth.*not be greater than today/s);
});

/** Opens the edit of a driver whose record has these too. */
async function openEdit(onFile: Partial<Driver>, person: Partial<Person> = {}, policyState = 'TX') {
  // The overrides are spread last and so win over these defaults, even where they are explicitly
  // undefined. A person given in onFile would replace the one built here as a whole.
  const driver = cy.copyWith({
    isFinancialFilingRequired: false,
    ageFirstLicensed: 18,
    licenseState: 'TX',
    licenseNumber: 'X7654321',
    person: cy.person?.copyWith({ lastName: 'Lee', gender: 'M', dateOfBirth: '1960-01-02', ...person }),
    ...onFile,
  });
  await open('/driverInfo', changeOf('EDIT_DRIVER', { driver, policyState }));
}

async function sentEdit() {
  await see('Confirm policy change');
  // Called after the confirmation page has appeared, when the request has been made. The path ends
  // in the id of the edited driver; without such a call the result is undefined.
  return sandbox.calls.find(({ path }) => path.endsWith('drivers/3'))?.body.driver;
}

test('an edit erases neither a suffix nor a relationship that the app does not know', async () => {
  // Neither value has a text in the app's code tables. The suffix must come through untouched,
  // while the relationship starts empty and has to be chosen before the license page lets the
  // customer go on.
  await openEdit({ displayRelationToPNI: 'Parent' }, { suffix: 'esq' });
  // Set up before Continue, to catch the focus event of the page change. Comparing the whole list
  // of calls also proves that the focus moved exactly once.
  const goOn = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  await continueFrom('personal');
  await waitFor(() => expect(goOn.mock.calls).toEqual([[expect.objectContaining({ props: newHeading }), 'focus']]));
  await continueFrom('license');
  await press(/^Relationship.*Field Required/s, 'combobox');
  await press('Other', 'option');
  await continueFrom('license');
  expect(await sentEdit()).toMatchObject({
    person: { suffix: 'esq' },
    relationToPrimaryNamedInsured: 'Other',
    licenseNumber: 'X7654321',
  });
});

test('a suffix can be taken back, and a filing on file be chosen again', async () => {
  await openEdit({ isFinancialFilingRequired: true });
  // Picks II and then None, so the suffix sent must be null and not the first choice.
  for (const suffix of ['II', 'None']) {
    await press(/^Suffix/, 'combobox');
    await press(suffix, 'option');
  }
  await continueFrom('personal');
  // Going to No and back to Yes would refer a new filing to an agent; with one on record the
  // message must stay away.
  await press('No', 'radio');
  await press('Yes', 'radio');
  expect(screen.queryByText(/please contact an agent/)).toBeNull();
  await continueFrom('license');
  expect(await sentEdit()).toMatchObject({ person: { suffix: null }, isFinancialFilingRequired: true });
});

test('an edit checks nothing that is on file, and asks for no U.S. license where there is a foreign one', async () => {
  // With no number, state or age on record, these required questions would stop the license page
  // if the license were not international. They must then reach the service as null, not as the
  // text International.
  const foreign = { isInternationalLicense: true, licenseNumber: undefined, licenseState: undefined };
  const employmentInformation = EmploymentInfo.fromJson({
    currentEmployment: 'GE12MoNotInclStudent_Ext',
    fullTimeEmployment: 'GE_12mo',
    employmentAddress: { addressLine1: '1 Elm St', city: 'Nowhere', state: 'CA', postalCode: '958144405' },
  });
  // The name Muñoz must pass because it equals the record. Unlike the two edits above, this one
  // also goes through the employment page before the confirmation.
  await openEdit({ ...foreign, ageFirstLicensed: undefined, employmentInformation }, { lastName: 'Muñoz' }, 'CA');
  await continueFrom('personal');
  await continueFrom('license');
  await continueFrom('employment');
  expect(await sentEdit()).toMatchObject({
    person: { lastName: 'Muñoz' },
    isInternationalLicense: true,
    licenseNumber: null,
    licenseState: null,
    ageFirstLicensed: null,
    employmentInformation: { employmentAddress: { city: 'Nowhere' } },
  });
});

test('a course date that is no date says so', async () => {
  const driver = cy.copyWith({ eligibleDiscounts: [discountOf('DriverTraining', 'true')] });
  await open('/addEditDriverDiscounts', changeOf('EDIT_DRIVER', { driver }));
  // There is no month 13 and no day 45, so the entry has the shape of a date without being one.
  await type(/^Course completion date/, '13/45/2020');
  await press('Continue');
  await screen.findByLabelText(/Enter correct date/);
});

test('a sole driver who is widowed gets on to the review, and not back to the license', async () => {
  // The change lists ann as the policy's one driver, so nobody is left to edit or remove for the
  // uneven status.
  const widowed = { driver: ann, policyDrivers: [ann], unevenMaritalStatus: 'Widowed' };
  await open('/maritalStatusInteraction', changeOf('EDIT_DRIVER', widowed));
  await see(/^There is no other driver/);
  // Going back asks about unsaved changes first. Answering No keeps the page open, and Continue
  // must then lead forward.
  await act(async () => void navigator.back());
  await see('Unsaved Changes');
  await press('No');
  await press('Continue');
  await waitFor(() => expect(navigator.top?.name).toBe('/driverReview'));
});
