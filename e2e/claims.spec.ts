/*
 * Drives the claims screens in a browser and then checks what the sandbox service received. Tests
 * walk the pages through the shared flow helpers, assert on visible text, and near the end compare
 * the recorded request bodies with what was entered. The service fixture plays two parts: its call
 * record is the evidence of what was filed, and its answer method stages failures for a path.
 * Steps within a test build on one another, because drafts saved by earlier pages are counted at
 * the end.
 */
import type { Page } from '@playwright/test';
import { inDays, slashed } from '../sandbox/data/days';
import type { Sandbox } from '../sandbox/server';
import { answer, heading, press } from './entries';
import { expect, test } from './fixtures';
import {
  describeIncident,
  dragToSubmit,
  enterIncidentMoment,
  nameReporter,
  openClaims,
  openPropertyClaim,
  startClaim,
} from './flows/claims';
import { openApp, signIn, signOut, startAs } from './steps';

const summaryRows = (page: Page) => page.getByRole('listitem');
/**
 * Returns the bodies in the order the calls were made, so at(-1) is the latest one. The path test
 * is a substring match, which takes in both the claims list and the paths below it.
 */
const sentClaims = (service: Sandbox, method: string) =>
  service.calls.filter(call => call.method === method && call.path.includes('/claims')).map(({ body }) => body);

async function openClaimsOf(page: Page, userName: string) {
  await startAs(page, userName);
  await openClaims(page);
}

test('customers see their claims, that there are none, or that the list is out of reach', async ({ page, service }) => {
  await openClaimsOf(page, 'annfield');
  // The array form demands exactly these three items in this order. Labels and values run together
  // in the patterns because the text of neighbouring elements is joined without a separator.
  await expect(page.getByRole('listitem')).toHaveText([
    /Auto claimClaim number0000063Incident date\w+ \d+/,
    /Property claimClaim number0000042Incident date/,
    /Glass claimClaim number0000017Incident date/,
  ]);

  await signOut(page);
  await signIn(page, 'ritamoss');
  await openClaims(page);
  await expect(heading(page, 'No claims here.')).toBeVisible();

  // No times is given, and the failure is spent on one request: the first Refresh meets the 500,
  // the second one below gets the normal empty list again.
  service.answer('/claims', { status: 500 });
  await press(page, 'Refresh');
  await expect(heading(page, "This can't be right.")).toBeVisible();
  // A failed list must not take the other ways out with it, so these buttons have to stay on
  // screen and not merely exist in the document.
  for (const name of ['Start a claim', 'Roadside assistance', 'Accident Checklist'])
    await expect(page.getByRole('button', { name, exact: true }).last()).toBeInViewport();
  await press(page, 'Refresh');
  await expect(heading(page, 'No claims here.')).toBeVisible();
});

test('a customer with several policies chooses the one to file on', async ({ page }) => {
  await openClaimsOf(page, 'annfield');
  await startClaim(page);
  await expect(heading(page, 'File a claim')).toBeVisible();
  await expect(page.getByRole('radiogroup', { name: 'Select your policy' }).getByRole('radio')).toHaveCount(2);
  // Continue without a choice has to be refused; the policy is picked only after the message has
  // been seen.
  await press(page, 'Continue');
  await expect(page.getByText('Field Required')).toBeVisible();

  await page.getByRole('radiogroup').getByText('HO-8120101').click();
  await press(page, 'Continue');
  await expect(heading(page, "Let's get started")).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Track a claim' })).toBeVisible();
});

test('wind damage is reported step by step, and what the summary shows is submitted', async ({ page, service }) => {
  await openClaimsOf(page, 'annfield');
  await startClaim(page, 'HO-8120101');
  await answer(page, 'Do any of these apply to your claim?', 'Yes');
  await expect(page.getByText('Please call 1-800-555-0123.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Call' })).toBeVisible();

  await answer(page, 'Do any of these apply to your claim?', 'No');
  // inDays(1) is tomorrow, which must be refused. The second call leaves the date out and so takes
  // the helper's default, which the summary later shows as yesterday.
  await enterIncidentMoment(page, '2:05 PM', slashed(inDays(1)));
  await press(page, 'Continue');
  await expect(page.getByText('Date and time must be in the past')).toBeVisible();
  await enterIncidentMoment(page, '2:05 PM');
  await press(page, 'Continue');

  await describeIncident(page, 'Wind damage', 'The storm lifted the roof.');
  await page.getByRole('button', { name: /^Home/ }).click();
  // A double click must count as one step. A surplus save would lengthen the list of PUT bodies
  // compared at the end and fail the test there.
  await page.getByRole('button', { name: 'Continue' }).dblclick();
  await nameReporter(page, 'Bob Field');

  await answer(page, 'Was your home or another building', 'Yes');
  await page.getByRole('checkbox', { name: 'Roof' }).click();
  await page.getByRole('checkbox', { name: 'Gutters' }).click();
  await answer(page, 'Do you have structural roof damage beyond missing or damaged roofing material?', 'Yes');
  for (const question of ['another structure', 'vehicle or boat', 'food spoiled', 'other loss']) {
    await answer(page, question, 'No');
  }
  await press(page, 'Continue');

  await expect(heading(page, 'Additional details')).toBeVisible();
  await press(page, 'Cancel');
  await expect(page.getByText('Information from earlier pages has been saved.')).toBeVisible();
  // This assertion does not retry, so it has to come after the wait for the saved message. It
  // shows that cancelling keeps the draft, with the locations in the order they were ticked.
  expect(sentClaims(service, 'PUT').at(-1)).toMatchObject({ status: 'SAVE', damageLocations: ['ROOF', 'GUTTERS'] });
  await press(page, 'GO BACK');
  await answer(page, 'Did a tree cause damage?', 'No');
  await answer(page, 'Have you arranged for a contractor', 'Yes');
  await page.getByRole('textbox', { name: 'Contractor name/phone number' }).fill('Top Roofing');
  // The page is left by Back, not by Continue, and the contractor typed so far must still be there
  // on return.
  await press(page, 'Back');
  await press(page, 'Continue');
  await expect(page.getByRole('textbox', { name: 'Contractor name/phone number' })).toHaveValue('Top Roofing');
  await answer(page, 'Have you received an estimate?', 'Yes');
  // The typed 1250 is followed to two places: the summary shows it as $1,250.00, and the submitted
  // body carries the number 1250.
  await page.getByRole('textbox', { name: 'Total amount of repair estimate' }).fill('1250');
  await answer(page, 'Have all the repairs been completed?', 'No');
  await press(page, 'Continue');

  // Exactly two rows may be exposed at first, so the other sections must keep theirs hidden until
  // their button is clicked.
  await expect(summaryRows(page)).toHaveText(['Time2:05 PM', `Date${slashed(inDays(-1))}`]);
  await page.getByRole('button', { name: 'Your property details' }).click();
  // Unlike toHaveText, toContainText with an array tolerates further rows in between, as long as
  // the expected ones appear in this order.
  await expect(summaryRows(page)).toContainText(['Damage detailsRoof, Gutters', 'Roof structural damage?Yes']);
  await page.getByRole('button', { name: 'Your additional details' }).click();
  await expect(summaryRows(page)).toContainText(['Estimate amount$1,250.00']);
  await expect(page.getByText('Drag to submit claim')).toBeVisible();
  await dragToSubmit(page);

  await expect(page.getByText('Your claim number is P0000101')).toBeVisible();
  await expect(page.getByText('Cy Dale')).toBeVisible();
  // Going back after submission must not reopen the finished form; the confirmation has to remain.
  await page.goBack();
  await expect(heading(page, 'Claim submitted')).toBeVisible();
  await press(page, 'Return to Claims');
  await expect(page.getByRole('listitem').first()).toHaveText(
    /Property claimClaim numberP0000101Incident dateYesterday/,
  );

  // The 2:05 PM entered on the form travels as 14:05:00, joined to yesterday's date by a space.
  const timeOfLoss = `${slashed(inDays(-1))} 14:05:00`;
  // toEqual permits one creating request with just these three fields; the remaining details
  // travel in the PUT bodies below.
  expect(sentClaims(service, 'POST')).toEqual([{ policyNumber: 'HO-8120101', timeOfLoss, type: 'PROPERTY' }]);
  // toMatchObject ignores extra fields in an entry but not extra entries, so there must be four
  // saves followed by a single submit.
  expect(sentClaims(service, 'PUT')).toMatchObject([
    { status: 'SAVE' },
    { status: 'SAVE' },
    { status: 'SAVE' },
    { status: 'SAVE' },
    {
      status: 'SUBMIT',
      incidentCause: 'WIND',
      description: 'The storm lifted the roof.',
      location: { id: 'adr:1', streetAddress: '12 Main Street' },
      reporter: { id: 'pc:2', email: 'me@example.com', phoneNumber: { number: '217-555-0101', type: 'Mobile' } },
      damageLocations: ['ROOF', 'GUTTERS'],
      roofStructuralDamage: true,
      repairEstimate: 1250,
    },
  ]);
});

test('a theft takes the short road, and an address that was taken back is not filed', async ({ page, service }) => {
  await openClaimsOf(page, 'ritamoss');
  await startClaim(page);
  await openPropertyClaim(page);
  await describeIncident(page, 'Theft', 'My bicycle is gone.');
  await answer(page, 'Were the police or fire departments notified?', 'No');
  await page.getByRole('textbox', { name: 'Where did the incident happen?' }).fill('15 Elm');
  await press(page, "15 Elm Street, O'Fallon, MO 63366");
  await press(page, 'Continue');
  await nameReporter(page, 'Rita Moss');

  // A theft goes from the reporter straight to the summary, without the property damage and
  // additional details pages of the wind claim. Hence there are three sections to expand below.
  await expect(heading(page, 'Claim summary')).toBeVisible();
  await expect(page.locator('[aria-expanded]:visible')).toHaveText([
    /^Date & time/,
    /^Incident details/,
    /^Contact details/,
  ]);
  await page.getByRole('button', { name: 'Incident details' }).click();
  await expect(summaryRows(page)).toContainText(['15 Elm Street']);
  await press(page, 'Edit');
  // Replaces the address chosen before. The two Continue presses then pass through the reporter
  // page again, where the email must have survived the edit.
  await press(page, "I don't know");
  await press(page, 'Continue');
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('me@example.com');
  await press(page, 'Continue');
  await page.getByRole('button', { name: 'Incident details' }).click();
  await expect(summaryRows(page)).toContainText(["Incident locationI don't know"]);

  // The reply to the submission is lost, so the app cannot know whether the claim arrived and has
  // to say so. The second attempt uses Enter on the button, which also shows that submitting works
  // without dragging.
  service.answer('/claims/', { drop: true });
  await dragToSubmit(page);
  await expect(page.getByText('your claim may have gone through')).toBeVisible();
  await press(page, 'OK');
  await page.getByRole('button', { name: 'Submit claim' }).press('Enter');
  await expect(heading(page, 'Claim submitted')).toBeVisible();

  const sent = sentClaims(service, 'PUT');
  // The first draft still holds the searched address, with a null id, whereas the home address in
  // the wind claim has the id adr:1. The submitted body must send an explicit null to clear that
  // earlier location.
  expect(sent[0].location).toMatchObject({ city: "O'Fallon", county: 'St. Charles', latitude: 38.8106, id: null });
  expect(sent.at(-1)).toMatchObject({ status: 'SUBMIT', incidentCause: 'THEFT', location: null });
});

test('the accident checklist guides a visitor, and leads a customer into a claim', async ({ page }) => {
  await openApp(page);
  await press(page, 'go to page 3');
  await press(page, 'Go to the Accident Checklist');
  // Continuing past a step marks it as done: three passes here give the three checked boxes in the
  // list view below.
  for (const step of ['Is anyone injured?', 'Your safety is important.', 'Report the accident']) {
    await expect(page.getByRole('heading', { name: step })).toBeVisible();
    await press(page, 'Continue');
  }
  await expect(page.getByRole('heading', { name: 'Other people involved' })).toBeInViewport({ ratio: 1 });
  await press(page, 'List view');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(3);
  await page.getByRole('checkbox', { name: 'Take photos of scene' }).click();
  await press(page, 'Guided view');
  // Ticking a step in the list moves the guided view, which returns on another heading than the
  // one it was left on. Ratio 1 requires the heading to be entirely in view.
  await expect(heading(page, 'Do not leave the scene')).toBeInViewport({ ratio: 1 });

  await press(page, 'go to page 5');
  // The wait has to be started before the click, or the file chooser could open before anything
  // listens for it. The download below is paired with setFiles for the same reason.
  const [camera] = await Promise.all([page.waitForEvent('filechooser'), page.getByText('Take photos now?').click()]);
  const [photo] = await Promise.all([
    page.waitForEvent('download'),
    camera.setFiles('sandbox/data/id_cards/corolla.png'),
  ]);
  expect(photo.suggestedFilename()).toBe('photo.png');

  await press(page, 'go to page 7');
  // The last page ends with Done for a visitor; after signing in, the same page offers Start a
  // claim.
  await press(page, 'Done');
  await press(page, 'go to page 2');
  await signIn(page, 'ritamoss');
  await openClaims(page);
  await page.getByRole('button', { name: 'Accident Checklist' }).click();
  await press(page, 'go to page 7');
  await press(page, 'Start a claim');
  await expect(heading(page, "Let's get started")).toBeVisible();
});
