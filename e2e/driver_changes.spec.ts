/*
 * Walks a customer through adding, editing and removing drivers on policies in several states, and
 * compares the screens with the requests recorded by the sandbox service. A change is opened on
 * the policy, filled in page by page, and ends by being submitted, cancelled or given up; the
 * number of open changes and the business events show which of these happened. The hook below
 * signs in before a test picks its state. The call record grows as a test proceeds, so assertions
 * either take the last body or fix the exact number of bodies.
 */
import type { Sandbox } from '../sandbox/server';
import { answer, choose, enter, heading, press, see } from './entries';
import { expect, test } from './fixtures';
import { addChild, changeDriver, enterLicense, enterPerson, openDrivers } from './flows/driver_changes';
import { bodies, businessEvents, openChanges } from './received';
import { startAs } from './steps';

const [camry, escape, miata] = ['2021 Toyota Camry', '2019 Ford Escape', '2017 Mazda Miata'];
/**
 * Open at the end and loose about the contact detail, which \S+ matches as one run without spaces.
 * The apostrophes are typographic, and straight ones would not match.
 */
const troubleText =
  /^We’re sorry we’re having trouble processing this change\. You may try again later or use \S+ to make/;

/** "driver>vehicle" of the assignments sent last; a star marks a principal driver, a plus an additional vehicle. */
const assigned = (service: Sandbox) =>
  bodies(service, 'PUT', /assignments$/)
    .at(-1)
    .vehicleDrivers.map(
      (entry: Record<string, unknown>) =>
        `${entry.driverId}>${entry.vehicleId}${entry.isPrimaryDriver ? '*' : ''}${entry.isPrimaryVehicle ? '' : '+'}`,
    );

test.beforeEach(async ({ page }) => {
  await startAs(page, 'carlamendez');
});

test('a child joins a policy in Texas', async ({ page, service }) => {
  await openDrivers(page, 'TX');
  await addChild(page, 'Leo');
  await see(page, 'Confirm policy change', 'Leo Mendez (Added)', 'New coverage cost', 'Coverage change');
  await see(page, /^Effective \d\d\/\d\d\/\d{4}$/);
  // The double click must issue the change once; the count of issue requests further down would be
  // 2 otherwise.
  await page.getByRole('button', { name: 'Submit' }).dblclick();
  await see(page, 'Success!', 'Your policy changes have been submitted.');
  // Back must not leave the success page, since the button pressed next belongs to it.
  await page.goBack();
  await press(page, 'Return to policy');

  await expect(page.getByRole('group', { name: 'Leo Mendez' })).toBeVisible();
  // toEqual fixes the entire body, including the explicit nulls for fields left blank. The two
  // spreads merely group the fields; the person is one flat object.
  expect(bodies(service, 'POST', /drivers$/)).toEqual([
    {
      state: 'TX',
      driver: {
        person: {
          ...{ firstName: 'Leo', lastName: 'Mendez', gender: 'M', maritalStatus: 'S', dateOfBirth: '2001-02-11' },
          ...{ middleName: null, prefix: null, suffix: null, ssn: null, age: null },
        },
        driverType: 'Driver',
        relationToPrimaryNamedInsured: 'Child',
        licenseNumber: 'B20931775',
        isInternationalLicense: false,
        licenseState: 'AZ',
        hasLicenseInSameStateForThreeYears: null,
        ageFirstLicensed: 17,
        isFinancialFilingRequired: false,
        isDomesticHelp: null,
      },
    },
  ]);
  expect(bodies(service, 'GET', /issue$/)).toHaveLength(1);
  expect(businessEvents(service)).toEqual(['SUCCESSFUL_POLICY_CHANGE: Added Driver (Leo Mendez)']);
});

test('a child whose answer was lost joins once, and Cancel leaves no change open', async ({ page, service }) => {
  await openDrivers(page, 'TX');
  // The service carries out the request but its reply is dropped, so the driver is stored while
  // the app sees a failure. The argument says how many replies in a row are lost.
  const lose = (times: number) => service.answer('/drivers', { method: 'POST', takesEffect: true, drop: true, times });
  const warning = /may have gone through/;
  // Both the first attempt and the repeat lose their reply, so the app is cancelled while still
  // unsure. The change must nevertheless be closed on the service.
  lose(2);
  await addChild(page, 'Leo');
  await see(page, warning);
  await press(page, 'OK');
  await press(page, 'Continue');
  await see(page, warning);
  await press(page, 'OK');
  await press(page, 'Cancel');
  await press(page, 'Yes');
  // Closing the change runs on after the click, so the count is read repeatedly until it reaches
  // 0.
  await expect.poll(() => openChanges(service)).toBe(0);

  // Here the repeat gets its reply, though the first attempt already stored Leo. The count of 1 at
  // the end shows that the repeat added no second Leo.
  lose(1);
  await addChild(page, 'Leo');
  await press(page, 'OK');
  await press(page, 'Continue');
  await see(page, 'Leo Mendez (Added)');
  await press(page, 'Submit');
  await press(page, 'Return to policy');
  await expect(page.getByRole('group', { name: 'Leo Mendez' })).toHaveCount(1);
});

test('wrong entries are named, and Back and a refusal lose none', async ({ page, service }) => {
  await openDrivers(page, 'TX');
  await press(page, 'Add driver');
  await enterPerson(page, 'Leo', 'Refused');
  await choose(page, 'Marital status', 'Single');
  // With a birthday on January 1 the driver is 14 on whatever day of the year the test runs, for
  // example 01/01/2016 during 2030. This error and the short number must be reported together.
  await enter(page, 'Date of birth', `01/01/${new Date().getFullYear() - 14}`);
  await enter(page, 'Social security number', '12345');
  await press(page, 'Continue');
  await see(page, 'Driver must be of legal driving age', 'Social security number must be 9 digits');
  await enter(page, 'Date of birth', '02/11/2001');
  await enter(page, 'Social security number', '123456789');
  await press(page, 'Continue');

  // Focus has to move to the heading of the new page. The visibility filter is needed because
  // covered pages keep their headings in the document.
  await expect(heading(page, 'Add a driver').filter({ visible: true })).toBeFocused();
  await enterLicense(page);
  await choose(page, 'Relationship to policy holder', 'Employee');
  await answer(page, 'domestic help', 'No');
  await see(page, /^If relationship to policy holder is employee, domestic help must be selected as yes/);
  await page.keyboard.press('Escape');
  await answer(page, 'financial responsibility filing', 'Yes');
  await see(page, 'If financial responsibility filing is required, please contact an agent or representative.');
  // This Back leaves the licence questions on screen, as they are answered again below without
  // another Continue. Both rejected answers must have been cleared, so no radio is checked.
  await press(page, 'Back');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);

  await answer(page, 'financial responsibility filing', 'No');
  await answer(page, 'domestic help', 'Yes');
  await press(page, 'Continue');
  await see(page, 'We cannot insure this driver. Please call your agent.');
  await press(page, 'OK');
  // Returns from the licence page to the person page, where the last name is first emptied and
  // then replaced to get past the refusal.
  await page.goBack();
  await enter(page, 'Last name', '');
  await press(page, 'Continue');
  await see(page, 'Field Required');
  await enter(page, 'Last name', 'Ortiz');
  // The driver is now 16 throughout the year, so the first-licensed age kept from the earlier
  // visit no longer fits. Entering 16 is accepted. Nothing else on the licence page is typed
  // again.
  await enter(page, 'Date of birth', `01/01/${new Date().getFullYear() - 16}`);
  await press(page, 'Continue');
  await see(page, 'Relationship to policy holder');
  await press(page, 'Continue');
  await see(page, 'Age first licensed must be more than 15 and less than your age');
  await enter(page, "Age this driver first obtained a U.S. driver's license", '16');
  await press(page, 'Continue');
  await see(page, 'Leo Ortiz (Added)');
  // Takes the last request, since the refused attempt may have left one too. The number, licence
  // and answer entered before the refusal must arrive unchanged.
  expect(bodies(service, 'POST', /drivers$/).at(-1).driver).toMatchObject({
    person: { ssn: '123456789' },
    licenseNumber: 'B20931775',
    isDomesticHelp: true,
  });
  // Searching the serialized log bodies finds the two numbers at whatever depth they might appear;
  // personal numbers must stay out of the log.
  expect(JSON.stringify(bodies(service, 'POST', /log$/))).not.toMatch(/123456789|B20931775/);

  // Going back from the confirmation page asks first, and Yes drops the change. The event below
  // names the page on which it was abandoned.
  await page.goBack();
  await press(page, 'Yes');
  await see(page, 'Add driver');
  await expect.poll(() => openChanges(service)).toBe(0);
  expect(businessEvents(service)).toEqual(['POLICY_CHANGE_NOT_COMPLETED: Add a Driver - Confirm and submit']);
});

test('a customer in New York marries, and the spouse joins', async ({ page, service }) => {
  await openDrivers(page, 'NY');
  await changeDriver(page, 'Carla Mendez', 'Edit details');
  await choose(page, 'Marital status', 'Married');
  await see(page, /^This change creates an uneven number of married\/separated people on the policy\./);
  await press(page, 'Continue anyway');
  // The second tap lands where the next page has its own "Continue".
  await page.getByRole('button', { name: 'Continue' }).dblclick({ position: { x: 300, y: 20 }, delay: 50 });
  await see(page, "Driver's License number");
  // The edit is held back until the licence page is continued too. An early request here would
  // also mean that the second tap had gone through.
  expect(bodies(service, 'PUT', /drivers/)).toEqual([]);
  await press(page, 'Continue');

  await see(page, 'Please select one of the options');
  // Adding someone is the sole way offered to even out the number of married people here; the Ohio
  // test has a second option, to edit a driver.
  await expect(page.getByRole('radio')).toHaveText([/Add a new driver/]);
  await page.getByRole('radio').click();
  await press(page, 'Continue');
  await enterPerson(page, 'Victor');
  // The new driver is there to match Carla's marriage, so the marital status is preset and locked,
  // as is the relationship on the next page.
  await expect(page.getByRole('combobox', { name: 'Marital status', disabled: true })).toContainText('Married');
  await press(page, 'Continue');
  await enterLicense(page);
  await expect(page.getByRole('combobox', { name: 'Relationship', disabled: true })).toContainText('Spouse');
  await press(page, 'Continue');

  await see(page, 'Please pair additional vehicles on the policy with a driver.');
  // Fields work in both directions: one named after a driver chooses a vehicle, one named after a
  // vehicle chooses a driver. Giving the Miata to Victor must therefore fill in Victor's own
  // field.
  await choose(page, 'Carla Mendez', camry);
  await choose(page, miata, 'Victor Mendez');
  await expect(page.getByRole('combobox', { name: 'Victor Mendez' })).toContainText(miata);
  await choose(page, escape, 'Carla Mendez');
  await press(page, 'Continue');
  await see(page, 'Carla Mendez (Updated)', 'Victor Mendez (Added)');

  // Carla is driver 1 and Victor driver 2. Carla has the Camry (1>1), Victor the Miata (2>3), and
  // the Escape goes to Carla as an additional vehicle (1>2+).
  expect(assigned(service)).toEqual(['1>1', '2>3', '1>2+']);
  // Only the marital status was edited, yet the body must still carry the relationship and licence
  // number.
  expect(bodies(service, 'PUT', /drivers\/1$/)).toMatchObject([
    { driver: { relationToPrimaryNamedInsured: 'PrimaryNamedInsured', licenseNumber: 'D44179301' } },
  ]);
  expect(bodies(service, 'POST', /drivers$/)).toMatchObject([
    { driver: { relationToPrimaryNamedInsured: 'Spouse', person: { maritalStatus: 'M' } } },
  ]);

  // The next change knows nothing of the second driver.
  await press(page, 'Cancel');
  await press(page, 'Yes');
  await changeDriver(page, 'Carla Mendez', 'Edit details');
  await see(page, 'Edit a driver');
});

test('California asks for the employer and for a principal driver', async ({ page, service }) => {
  await openDrivers(page, 'CA');
  await addChild(page, 'Leo');
  // Reads the newest log entry that has a hidden field, skipping other entries. It is polled
  // because the entry arrives some time after the page change: false while the employment page
  // shows, true after Back.
  const isHidden = () => bodies(service, 'POST', /log$/).findLast(entry => 'hidden' in entry).hidden;
  await see(page, 'Current employment');
  await expect.poll(isHidden).toBe(false);
  await press(page, 'Back');
  await expect.poll(isHidden).toBe(true);
  await press(page, 'Continue');
  await choose(page, 'Current employment', '12+ months (Student ONLY)');
  await choose(page, 'Length of time', '6-11 months');
  await enter(page, 'Address line 1', '1020 N St #4');
  await enter(page, 'City', 'Nowhere');
  await choose(page, 'State', 'CA');
  await enter(page, 'Zip', '95814');
  await press(page, 'Continue');
  await see(page, 'We’re sorry we’re unable to find the address. Please enter a new address and try again.');
  await press(page, 'OK');
  await enter(page, 'City', 'Sacramento');
  await press(page, 'Continue');
  await see(page, 'Please select one of the recommended options');
  await expect(page.getByRole('button', { name: /Sacramento/ })).toHaveCount(3);
  // Choosing a recommendation must copy its parts into the form, including the suite, which was
  // not typed.
  await page.getByRole('button', { name: /Suite 210/ }).click();
  await expect(page.getByRole('textbox', { name: 'Address line 2' })).toHaveValue(/Suite 210/);
  await expect(page.getByRole('button', { name: 'Clear' })).toHaveCount(0);
  await press(page, 'Continue');

  await choose(page, 'Carla Mendez', camry);
  await choose(page, 'Victor Mendez', escape);
  // Three drivers share two vehicles, so the Escape has both Victor and Leo. That is what brings
  // up the question for a principal driver.
  await choose(page, 'Leo Mendez', escape);
  await press(page, 'Continue');
  await see(page, 'Assign a principal driver for each vehicle that has multiple drivers.');
  await choose(page, escape, 'Victor Mendez');
  // The first save of the assignments fails with Victor as principal. The page must stay usable so
  // that Leo can be picked instead and the save repeated.
  service.answer('assignments', { status: 500, method: 'PUT' });
  await press(page, 'Continue');
  await see(page, troubleText);
  await press(page, 'OK');
  await choose(page, escape, 'Leo Mendez');
  await press(page, 'Continue');
  await see(page, 'Leo Mendez (Added)');

  // Leo, driver 3, bears the star for the Escape (3>2*) and Victor does not (2>2). Carla is marked
  // as principal of the Camry although nobody shares it.
  expect(assigned(service)).toEqual(['1>1*', '2>2', '3>2*']);
  expect(
    service.calls.filter(({ path }) => path.endsWith('validate-address')).map(({ query }) => query.address),
  ).toEqual(['1020 N St #4  Nowhere CA 95814', '1020 N St #4  Sacramento CA 95814']);
  // The visible choices must arrive as codes, and the street as the recommended N Street instead
  // of the typed N St.
  expect(bodies(service, 'POST', /drivers$/)[0].driver).toMatchObject({
    licenseNumber: 'B20931775',
    employmentInformation: {
      currentEmployment: 'GE12MoStudent_Ext',
      fullTimeEmployment: '6-11mo',
      employmentAddress: { addressLine1: '1020 N Street', state: 'CA', postalCode: '95814' },
    },
  });
});

test('the married spouse leaves a policy in Ohio', async ({ page, service }) => {
  await openDrivers(page, 'OH');
  await changeDriver(page, 'Victor Mendez', 'Remove');
  await see(page, "You're about to remove Victor Mendez from your policy.");
  await press(page, 'Continue');
  // Removing one of two spouses leaves Carla married alone, so the app asks for a second edit
  // before it goes on.
  await expect(page.getByRole('radio')).toHaveText([/Add a new driver/, /Edit an existing driver/]);
  await page.getByRole('radio', { name: 'Edit an existing driver' }).click();
  await answer(page, 'Select driver to edit?', 'Carla Mendez');
  await page.getByRole('combobox', { name: 'Marital status' }).click();
  // Coming from Married, exactly these two statuses may be offered.
  await expect(page.getByRole('option')).toHaveText(['Divorced', 'Widowed']);
  await page.getByRole('option', { name: 'Divorced' }).click();
  await press(page, 'Continue');
  await see(page, 'Victor Mendez (Removed)', 'Carla Mendez (Updated)');
  await press(page, 'Submit');
  await press(page, 'Return to policy');

  await expect(page.getByRole('group', { name: 'Carla Mendez' })).toContainText('Divorced');
  await expect(page.getByRole('group', { name: 'Victor Mendez' })).toHaveCount(0);
  // Both halves of the change are reported in one event, not in two.
  expect(businessEvents(service)).toEqual([
    'SUCCESSFUL_POLICY_CHANGE: Removed Driver (Victor Mendez), Updated Driver Details (Carla Mendez)',
  ]);
});

test.describe('a new driver in Delaware who took a course', () => {
  // Runs after the outer hook, which has already signed in, and leaves both tests on the page with
  // the course questions filled in.
  test.beforeEach(async ({ page }) => {
    await openDrivers(page, 'DE');
    await addChild(page, 'Leo');
    await answer(page, '3.0 GPA', 'No');
    await answer(page, 'Has this driver completed an accident prevention course?', 'Yes');
    await enter(page, 'Course completion date', '03/15/2024');
    await answer(page, 'Has this driver completed an advanced accident prevention course?', 'No');
  });

  test('gets the discount, and the other of two like cars', async ({ page, service }) => {
    await press(page, 'Continue');
    await choose(page, 'Carla Mendez', camry, 0);
    // The two cars have the same name, so the position in the option list tells them apart.
    // Positions 0 and 1 must end up as vehicles 1 and 2.
    await choose(page, 'Leo Mendez', camry, 1);
    await press(page, 'Continue');
    await see(page, 'Discounts selected', 'Driver Training');
    // The question about the grade average was answered with No, so this discount must not be
    // listed beside the training one.
    await expect(page.getByText('Good Student')).toHaveCount(0);
    expect(assigned(service)).toEqual(['1>1', '2>2']);
  });

  test('goes on without it when it cannot be stored', async ({ page, service }) => {
    service.answer('eligible-discounts', { status: 500, method: 'PUT' });
    await press(page, 'Continue');
    await see(
      page,
      'We were unable to update this information. You may Cancel and try again or Continue without the update.',
    );
    await press(page, 'OK');
    await press(page, 'Continue');
    await see(page, 'Leo Mendez (Added)');
    // The second Continue must go on without trying to store the discounts again, so the failed
    // request stays the only one.
    expect(bodies(service, 'PUT', /eligible-discounts/)).toHaveLength(1);
  });
});

test('a change that cannot be rated is given up after the fourth retry', async ({ page, service }) => {
  // Infinity keeps the failure in place for the entire test, so no Refresh can succeed.
  service.answer('/rate', { status: 500, times: Infinity });
  await openDrivers(page, 'TX');
  await addChild(page, 'Leo');
  for (let calls = 1; calls <= 4; calls++) {
    // Waits for the new request before looking at the screen, because the error heading of the
    // previous round could still be showing. The first round counts the rating that ran without a
    // Refresh; the fourth Refresh leads to the final message.
    await expect.poll(() => bodies(service, 'PATCH', /rate$/).length).toBe(calls);
    await see(page, "This can't be right.");
    await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
    await press(page, 'Refresh');
  }
  await see(page, troubleText);
  await press(page, 'OK');
  await see(page, 'Add driver');
  // Giving up must also close the change on the service and report it as unsuccessful.
  await expect.poll(() => openChanges(service)).toBe(0);
  await expect.poll(() => businessEvents(service)).toEqual(['UNSUCCESSFUL_POLICY_CHANGE: Added Driver (Leo Mendez)']);
});

test('what is on file keeps nobody from an edit, and a failed issue can be tried again', async ({ page, service }) => {
  await openDrivers(page, 'TX');
  await changeDriver(page, 'Nina Mendez', 'Edit details');
  await expect(page.getByRole('textbox', { name: 'First name' })).not.toBeEditable();
  await enter(page, 'Last name', 'Park');
  await press(page, 'Continue');
  // A masked number, as opposed to the full one entered next, has to be refused when it is typed
  // in.
  await enter(page, "Driver's License number", '*****9999');
  await press(page, 'Continue');
  await see(page, 'Enter the full license number');
  await enter(page, "Driver's License number", 'D44179999');
  await press(page, 'Continue');
  await see(page, 'Nina Park (Updated)');
  // The issue request loses its reply once. Refresh must repeat it and reach the success page
  // without the driver being entered again.
  service.answer('/issue', { drop: true, method: 'GET' });
  await press(page, 'Submit');
  await see(page, "This can't be right.");
  await press(page, 'Refresh');
  await see(page, 'Success!');
  // A first-licensed age of 15 goes through although the form asks new drivers for more than 15: a
  // value already on file must not block an unrelated edit.
  expect(bodies(service, 'PUT', /drivers\/3$/)).toMatchObject([
    { driver: { ageFirstLicensed: 15, licenseNumber: 'D44179999', relationToPrimaryNamedInsured: 'Child' } },
  ]);
});
