/*
 * Drives a browser through filing an auto claim and checks both what the page shows and what
 * reached the sandbox service. The tests start as one customer, and most use the flow helpers to
 * get to the summary or the damage page before they come to their own subject. From there they go
 * back in the browser's history, edit sections, or have the service answer with an error or a
 * delay. Recorded calls then show what was really sent: a POST opens the claim, and PUTs with
 * status SAVE or SUBMIT follow.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { inDays, slashed } from '../sandbox/data/days';
import type { Sandbox } from '../sandbox/server';
import { answer, heading, press } from './entries';
import { expect, test } from './fixtures';
import {
  confirmFiling,
  describeAutoIncident,
  enterLocation,
  markHood,
  openAutoClaim,
  reachAutoClaimSummary,
  reachDamagePage,
  reportAsCustomer,
  tapPanel,
} from './flows/auto_claim';
import { dragToSubmit, enterIncidentMoment, openClaims, startClaim } from './flows/claims';
import { callsTo } from './received';
import { startAs } from './steps';

/**
 * With this policy the summary can be submitted directly. The policies ending in 112 and 113, used
 * further down, lead on to services first.
 */
const withoutServices = { policyNumber: 'AU-8120111' };
/**
 * Path of the claim that a test opens first; the number is the same one the first test reads on
 * the confirmation page. Error and delay answers are attached to this path.
 */
const theClaim = '/claims/A0000101';

/**
 * Gives undefined as long as no PUT has arrived. That does no harm inside a poll, which tries
 * again, but a direct property access on the result would throw.
 */
const lastBody = (service: Sandbox) => callsTo(service, 'PUT', '/claims').at(-1)?.body;
/**
 * A string name matches as a case-insensitive substring, so a part of the button's label is
 * enough; pass a regular expression to tie it to the start.
 */
const section = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const row = (page: Page, label: string) => page.getByRole('listitem').filter({ hasText: label });

/**
 * Takes the headings in the order in which Back should bring them up. Waiting for each one keeps a
 * second goBack from starting before the previous page has been rendered, and it also proves the
 * order of the history.
 */
async function backFromSummary(page: Page, ...headings: string[]) {
  await heading(page, 'Claim summary').waitFor();
  for (const title of headings) {
    await page.goBack();
    await heading(page, title).waitFor();
  }
}

test('a claim without services is filed, and listed afterwards', async ({ page, service }) => {
  await startAs(page, 'ottokerr');
  await reachAutoClaimSummary(page, withoutServices);
  await expect(row(page, 'Incident time')).toContainText('9:05 PM');
  await dragToSubmit(page);
  await expect(page.getByText('Your claim number is A0000101')).toBeVisible();
  await expect(heading(page, 'Cy Dale')).toBeVisible();

  // Going back from the confirmation has to end on a page that still offers the way to the claims.
  await page.goBack();
  await press(page, 'Return to claims');
  // The exact match leaves out sentences that merely contain the number, and the visibility filter
  // leaves out hidden copies. A claim listed twice would give a count of 2.
  await expect(page.getByText('A0000101', { exact: true }).filter({ visible: true })).toHaveCount(1);
  await expect(page.getByText('Auto claim', { exact: true })).toBeVisible();

  // Comparing the whole list proves that a single claim was opened, with no further fields in its
  // body. The 9:05 PM of the summary is sent as 21:05:00 of yesterday.
  expect(callsTo(service, 'POST', '/claims').map(({ body }) => body)).toEqual([
    { type: 'AUTO', policyNumber: 'AU-8120111', timeOfLoss: `${slashed(inDays(-1))} 21:05:00` },
  ]);
  const bodies = callsTo(service, 'PUT', '/claims').map(({ body }) => body);
  // Three saves on the way and then the submission, so bodies[3] below is the submitted claim. A
  // lost or an additional save breaks this line.
  expect(bodies.map(({ status }) => status)).toEqual(['SAVE', 'SAVE', 'SAVE', 'SUBMIT']);
  // The test is for the key itself, so a body with an adjuster of null would fail too.
  expect(bodies.filter(body => 'adjuster' in body)).toEqual([]);
  // Fields not named here may differ, but arrays have to agree in length: one more entry in
  // damageLocations would fail.
  expect(bodies[3]).toMatchObject({
    injury: false,
    incidentCause: 'ANIMAL',
    location: null,
    reporter: { id: 'pc:1', email: 'otto.kerr@example.com', phoneNumber: { type: 'Mobile', preferred: true } },
    vehicle: { id: 'v:1', vin: 'JM3KFBDM5J0410263', ownershipType: 'LISTED' },
    vehicleRegisteredAddress: { id: 'adr:1', streetAddress: '54 Main Street' },
    damageLocations: ['HOOD'],
    initialImpactLocation: 'HOOD',
  });
});

test('other parties are added once, whatever Back does, and can be removed', async ({ page, service }) => {
  await startAs(page, 'ottokerr');
  await reachDamagePage(page, withoutServices);
  await markHood(page, 'Add another vehicle');

  await heading(page, 'Other vehicle details').waitFor();
  await page.getByRole('textbox', { name: 'Make' }).fill('Ford');
  await answer(page, 'Do you have the name', 'No');
  await answer(page, 'Do you know who was driving', "I don't know");
  // Kept as a list because its length, 3, is used again below to count the restored answers.
  const unsure = ['Was the vehicle parked?', 'Was the vehicle damaged?', 'Did the airbags deploy?'];
  for (const question of unsure) await answer(page, question, 'Not Sure');
  await answer(page, 'Do you have additional information', 'Add property damage');
  await press(page, 'Continue');
  // Walks back from the property page over the other vehicle to the damage page. The last title is
  // the goal, so no further Back follows it; the two Continues after the loop then pass the filled
  // pages again.
  for (const title of ['Property damage', 'Other vehicle details', "Your vehicle's damage"]) {
    await heading(page, title).waitFor();
    if (title !== "Your vehicle's damage") await page.goBack();
  }
  await press(page, 'Continue');
  await expect(page.getByRole('textbox', { name: 'Make' })).toHaveValue('Ford');
  await press(page, 'Continue');

  await answer(page, 'Is the property owner', 'Residential');
  await page.getByRole('textbox', { name: 'Last name' }).fill('Moss');
  await enterLocation(page, '410 Capitol Avenue, Springfield, IL 62701');
  await page.getByRole('textbox', { name: 'Briefly describe the damage.' }).fill('The fence is down.');
  await answer(page, 'Do you have additional information', 'Nothing to add');
  await press(page, 'Continue');

  // Goes back from the summary, presses Continue once on the page reached and expects one section
  // for each party. If passing a page again added its party a second time, the count would be 2.
  const continueAgainFrom = async (...pagesBack: string[]) => {
    await backFromSummary(page, ...pagesBack);
    await press(page, 'Continue');
    await expect(section(page, 'Other vehicle: Ford')).toHaveCount(1);
    await expect(section(page, /^Property damage/)).toHaveCount(1);
  };
  await continueAgainFrom('Property damage');
  await continueAgainFrom('Property damage', 'Other vehicle details');

  await press(page, 'Edit');
  // Three checked radios mean that every "Not Sure" given at the start has come back into the
  // form.
  await expect(page.getByRole('radio', { name: 'Not Sure', checked: true })).toHaveCount(unsure.length);
  await page.getByRole('textbox', { name: 'Make' }).fill('Kia');
  await press(page, 'Continue');
  // Back passes the details page, the summary and a details page once more. Continuing from that
  // older entry must keep Kia and not bring back the Ford typed in the first pass.
  await backFromSummary(page, 'Other vehicle details', 'Claim summary', 'Other vehicle details');
  await press(page, 'Continue');
  // A list with one pattern requires exactly one matching section, so a leftover Ford beside the
  // Kia would fail.
  await expect(section(page, /^Other vehicle/)).toHaveText([/Kia/]);

  await press(page, 'Remove');
  await expect(page.getByText('Are you sure you want to remove this vehicle from your claim?')).toBeVisible();
  await press(page, 'Yes');
  await expect(section(page, /^Other vehicle/)).toHaveCount(0);
  // Polled because the save may arrive after the section has gone from the page. The array must
  // have just this one entry, which shows that the vehicle was taken out and the property kept.
  // The typed address names no county, so Sangamon has to be added on the way.
  await expect
    .poll(() => lastBody(service))
    .toMatchObject({
      hasRemovedVehicleCollision: true,
      collisions: [{ type: 'FIXED_OBJECT', owner: { lastName: 'Moss' }, location: { county: 'Sangamon' } }],
    });
});

test('Back to the first page keeps the open claim and all entries', async ({ page, service }) => {
  await startAs(page, 'ottokerr');
  await reachDamagePage(page, withoutServices);
  // The trunk is marked but Continue is not pressed, so the check at the end covers an entry that
  // was left by Back.
  await tapPanel(page, 'Trunk');
  for (const title of ['Your vehicle', 'Contact information', 'Incident details', "We hope you're OK"]) {
    await page.goBack();
    await heading(page, title).waitFor();
  }
  // One answer is changed on the way forward, so the last save must carry the new value next to
  // the old description.
  await answer(page, 'Was anyone injured?', 'Yes');
  await press(page, 'Continue');
  await expect(page.getByRole('textbox', { name: 'Describe what happened.' })).toHaveValue('A deer ran into the road.');
  await press(page, 'Continue');
  await heading(page, 'Contact information').waitFor();
  await confirmFiling(page);
  await heading(page, 'Your vehicle').waitFor();
  await press(page, 'Continue');
  await expect(page.getByRole('checkbox', { name: 'Trunk' })).toBeChecked();
  // Passing the first pages a second time has to update the open claim; a second POST would mean a
  // second claim.
  expect(callsTo(service, 'POST', '/claims')).toHaveLength(1);
  expect(lastBody(service)).toMatchObject({ injury: true, description: 'A deer ran into the road.' });
});

test('Back to a step of the first pass shows what an edit has saved', async ({ page, service }) => {
  const entry = (name: string) => page.getByRole('textbox', { name });
  // Waiting for a single Edit button makes sure that the press belongs to the section just opened.
  const edit = async (title: string) => {
    await section(page, title).click();
    await expect(page.getByRole('button', { name: 'Edit' })).toHaveCount(1);
    await press(page, 'Edit');
  };
  const [summary, damage, vehicle] = ['Claim summary', "Your vehicle's damage", 'Your vehicle'];
  await startAs(page, 'ottokerr');
  await reachAutoClaimSummary(page, withoutServices);
  await edit('Incident details');
  await entry('Describe what happened.').fill('It was an elk.');
  await press(page, 'Continue');
  await edit('Your vehicle: 2018 Mazda CX-5');
  await entry('mileage').fill('81000');
  await press(page, 'Continue');
  await tapPanel(page, 'Trunk');
  await press(page, 'Continue');

  // After the summary at which the vehicle edit began, the next Back has to show the damage page
  // of the first pass, not the incident page edited before. The trunk was added later, yet this
  // older page must show it.
  await backFromSummary(page, damage, vehicle, summary, damage);
  await expect(page.getByRole('checkbox', { name: 'Trunk' })).toBeChecked();
  await press(page, 'Continue');
  await backFromSummary(page, damage, vehicle);
  await expect(entry('mileage')).toHaveValue('81000');
  await press(page, 'Continue');
  await heading(page, damage).waitFor();
  await press(page, 'Continue');
  // Continue on the incident page sends what its form holds. Had this page of the first pass kept
  // the old text, it would overwrite the elk, which the last body checks.
  await backFromSummary(page, damage, vehicle, 'Contact information', 'Incident details');
  await press(page, 'Continue');
  await heading(page, 'Contact information').waitFor();
  await confirmFiling(page);
  // With the summary reached before, confirming the contact leads straight back to it. In the
  // preceding test, which had not got that far, the same step led to the vehicle page.
  await heading(page, summary).waitFor();
  expect(lastBody(service)).toMatchObject({
    description: 'It was an elk.',
    vehicle: { mileage: '81000' },
    damageLocations: ['HOOD', 'TRUNK'],
  });
});

test('a failed save of the contact loses nothing', async ({ page, service }) => {
  await startAs(page, 'ottokerr');
  await openClaims(page);
  await startClaim(page, withoutServices.policyNumber);
  await openAutoClaim(page);
  await describeAutoIncident(page);

  // Set after the claim has been opened, so that the failure hits the save of the contact. The
  // second confirmation below succeeds, so the error must be used up by then.
  service.answer(theClaim, { status: 500 });
  await reportAsCustomer(page);
  await expect(
    page.getByText("We're having system trouble. Sorry for the inconvenience. Try again or call us at 1-800-555-0147."),
  ).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('otto.kerr@example.com');
  // Confirms again without entering the contact anew, so the form must still be complete.
  await confirmFiling(page);
  await expect(heading(page, 'Your vehicle')).toBeVisible();
});

test('after a refused submission the damage is still marked, and a second drag files it', async ({ page, service }) => {
  await startAs(page, 'ottokerr');
  await reachAutoClaimSummary(page, withoutServices);
  // Prepared on the summary, right before the drag, so the submission is the call that gets the
  // 500.
  service.answer(theClaim, { status: 500 });
  await dragToSubmit(page);
  await expect(
    page.getByText(
      'Submission failed. You may not be connected to the Internet. Please check your connection and try again.',
    ),
  ).toBeVisible();
  await press(page, 'OK');

  await section(page, 'Your vehicle: 2018 Mazda CX-5').click();
  await press(page, 'Edit');
  await heading(page, 'Your vehicle').waitFor();
  await press(page, 'Continue');
  await expect(page.getByRole('checkbox', { name: 'Hood' })).toBeChecked();
  // The three additions use different ways in: a click on a checkbox, a tap on a panel and the
  // Space key.
  await page.getByRole('checkbox', { name: 'Glass Damage' }).click();
  await tapPanel(page, 'Trunk');
  await page.getByRole('checkbox', { name: 'Front Bumper' }).press('Space');
  await press(page, 'Continue');

  await heading(page, 'Claim summary').waitFor();
  await dragToSubmit(page);
  await expect(heading(page, 'Claim submitted')).toBeVisible();
  // The areas were marked as hood, glass, trunk and front bumper, so the sent order does not
  // follow the order of marking.
  expect(lastBody(service).damageLocations).toEqual(['FRONT_BUMPER', 'HOOD', 'TRUNK', 'GLASS']);
  // Polled because the reports may come in after the page has changed. "unsuccessful" contains
  // "successful", so the one pattern catches both events; calls without a body or an event do not
  // match it.
  await expect
    .poll(() => service.calls.map(({ body }) => body?.event).filter(event => /^autoclaim.*successful/.test(event)))
    .toEqual(['autoclaimunsuccessful', 'autoclaimsuccessful']);
});

test('the submission waits for a slow save in the background', async ({ page, service }) => {
  await startAs(page, 'ottokerr');
  await reachAutoClaimSummary(page, withoutServices);
  await section(page, 'Incident details').click();
  await press(page, 'Edit');
  await page.getByRole('textbox', { name: 'Describe what happened.' }).fill('It was an elk.');
  // Has to be set before Continue, because that press starts the save which is to be slow.
  service.answer(theClaim, { delay: 5000 });
  await press(page, 'Continue');
  await expect(row(page, 'Description')).toContainText('It was an elk.');
  // The summary already shows the new text while the save is still running, so leaving now must
  // bring the warning.
  await press(page, 'Cancel');
  await expect(page.getByText('Your latest changes have not been saved.')).toBeVisible();
  await press(page, 'GO BACK');

  await dragToSubmit(page);
  // The submission can start only when the delayed save is over, hence the longer timeout.
  await expect(heading(page, 'Claim submitted')).toBeVisible({ timeout: 15_000 });
  const [save, submit] = callsTo(service, 'PUT', '/claims').slice(-2);
  expect([save.body.status, submit.body.status]).toEqual(['SAVE', 'SUBMIT']);
  // The save is held for 5000 ms, and 100 ms are allowed for inexact timing. A submission sent
  // without waiting would follow much sooner.
  expect(submit.at - save.at).toBeGreaterThan(4900);
});

test('where services are offered, the summary leads on to them instead of submitting', async ({ page }) => {
  await startAs(page, 'ottokerr');
  await reachAutoClaimSummary(page, { policyNumber: 'AU-8120112' });
  await expect(page.getByRole('button', { name: 'Submit claim' })).toHaveCount(0);
  await press(page, 'Continue');
  await expect(page.getByText('up to $40 per day / $1200 per accident')).toBeVisible();
});

test('a booked drive-in goes into the calendar from the last page', async ({ page }) => {
  await startAs(page, 'ottokerr');
  await reachAutoClaimSummary(page, { policyNumber: 'AU-8120113' });
  await press(page, 'Continue');
  await answer(page, 'Please select the shop type', 'Vostrell Drive-In');
  await press(page, 'Continue');
  // More than one button can carry this name; the last one in the document is meant.
  await page.getByRole('button', { name: 'Downtown Drive-In' }).last().click();
  await page.getByRole('combobox', { name: 'Online scheduling' }).click();
  await page.getByRole('option', { name: '1:30 p.m.' }).click();
  await press(page, 'Continue');
  await page.getByText('Appointment details').waitFor();
  await press(page, 'Continue');
  await answer(page, 'Do you need a rental car', 'No');
  await dragToSubmit(page);

  await expect(page.getByText("You've chosen to work with Downtown Drive-In.")).toBeVisible();
  // Listening starts before the press, or a quick download could be missed. The promise is awaited
  // later, since waiting here would block the press that triggers it.
  const download = page.waitForEvent('download');
  await press(page, 'Add to calendar');
  const file = await readFile(await (await download).path(), 'utf8');
  // Calendar files end their lines with CR and LF, so the line ending is part of the check.
  expect(file).toContain('SUMMARY:Appointment with Downtown Drive-In\r\n');
  // Checks the form alone: eight digits, T, six digits and the Z that marks UTC.
  expect(file).toMatch(/DTSTART:\d{8}T\d{6}Z\r\n/);
});

test('a moment that is still to come, or only half a time, opens no claim', async ({ page, service }) => {
  // Fixes the time of the browser, not that of the test process. setHours returns milliseconds,
  // which setSystemTime accepts.
  await page.clock.setSystemTime(inDays(0).setHours(10, 30, 0, 0));
  await startAs(page, 'ottokerr');
  await openClaims(page);
  await startClaim(page, withoutServices.policyNumber);
  await answer(page, 'Was anyone injured?', 'No');

  await page.clock.setSystemTime(inDays(0).setHours(10, 34, 0, 0));
  // At 10:34, 10:35 AM today is one minute too late. Tomorrow fails by its date although 9:05 AM
  // is an earlier time of day, and yesterday's 9:05 fails for the missing am or pm.
  for (const [days, time, message] of [
    [0, '10:35 AM', 'Time can not be greater than now'],
    [1, '9:05 AM', 'Date can not be greater than today'],
    [-1, '9:05', 'Enter valid time with am / pm'],
  ] as const) {
    await enterIncidentMoment(page, time, slashed(inDays(days)));
    await press(page, 'Continue');
    await expect(page.getByText(message)).toBeVisible();
  }
  // One check after the loop covers all three attempts.
  expect(callsTo(service, 'POST', '/claims')).toEqual([]);
});
