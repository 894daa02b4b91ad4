/** @jest-environment node */
import { screen } from '@testing-library/react-native';
import { navigator } from '../../../base/navigator';
import { takePicture } from '../../../platform/phone/camera';
import { saveToGallery } from '../../../platform/phone/gallery';
import { links } from '../../../platform/phone/links';
import { Reports } from '../../common/reports';
import { generalMessage } from '../../settings';
import { openPage, press, see } from '../../testing/open_page';
import { claimsPages } from '../pages';

jest.mock('../../../platform/phone/camera', () => ({ takePicture: jest.fn() }));
jest.mock('../../../platform/phone/gallery', () => ({ saveToGallery: jest.fn() }));

beforeEach(() => openPage(claimsPages.pageOf('/accidentalDots')));
// Puts back the spied methods, so that calls counted in one test do not show up in the next.
afterEach(() => jest.restoreAllMocks());

test('reports each page that the customer comes to, and offers the buttons that it has', async () => {
  const report = jest.spyOn(Reports, 'fireAnalyticsEvent');
  // The pattern spans the whole text, so the heading "Start a claim." with its full stop does not
  // count as a button.
  const offered = () => screen.queryAllByText(/^(Back|Continue|Start a claim)$/).map(({ props }) => props.children);
  expect(offered()).toEqual(['Continue']);
  await press('go to page 5');
  expect(offered()).toEqual(['Back', 'Continue']);
  await press('List view');
  expect(offered()).toEqual(['Start a claim']);
  await press('go to page 1');

  // Compares the whole list of calls, so one report too many fails as well. The opening page is
  // absent, the jump to page 5 reports just the page it lands on, and coming back from the list to
  // page 1 counts as an arrival.
  expect(report.mock.calls).toEqual([
    ['Accident_Checklist_Take_pictures', { parameters: { page: 'Accident Checklist - Take pictures' } }],
    ['Accident_Checklist_List_view', { parameters: { page: 'Accident Checklist - List view' } }],
    ['Accident_Checklist_Is_anyone_injured', { parameters: { page: 'Accident Checklist - Is anyone injured' } }],
  ]);
});

test('a photo that the phone refuses to save is not lost in silence', async () => {
  jest.mocked(takePicture).mockResolvedValue({ uri: 'file:///accident.jpg' });
  // The picture itself succeeds, so the failure can come from the saving alone.
  jest.mocked(saveToGallery).mockRejectedValue(new Error('no permission'));
  await press('go to page 5');
  await press('Take photos now?');
  await see(/^Your photo could not be saved/);
});

test('no claim opens while the policies are not loaded', async () => {
  await press('List view');
  await press('Start a claim');
  await see(generalMessage);
  // The message must leave the customer on the checklist, with no claim page on top of it.
  expect(navigator.top?.name).toBe('/accidentalDots');
});

test('the emergency number goes to the phone without a country code', async () => {
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  await press('Call 911');
  expect(open.mock.calls).toEqual([['tel:911']]);
});
