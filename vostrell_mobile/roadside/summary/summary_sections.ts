/*
 * Turns a roadside request into the titled sections of label and value rows that the summary page
 * renders. Each section also names the page on which its answers are edited. The functions only
 * read the request and tolerate missing parts, so a half-filled request still gives all three
 * sections, with values left out.
 */
import { joined } from '../../../base/joined';
import { toTitleCase } from '../../../base/title_case';
import type { SummaryRow } from '../../../vostrell_ui/sections/summary_rows';
import { breakable } from '../../../vostrell_ui/text/text';
import { dontKnow } from '../../common/places/placemark';
import type { RsaAddress } from '../../services/policies/policy_address';
import { locationTypeOf } from '../models/location_types';
import type { RoadSideAssistanceRequest } from '../models/road_side_assistance_request';

export interface Section {
  /**
   * RsaSummary uses the title as the React key, so no two sections may share one.
   */
  title: string;
  editOn: '/rsaGettingStarted' | '/rsaVehicleInfo' | '/rsaContactInformation';
  /** One without a value does not show. */
  rows: SummaryRow[];
}

/**
 * Only modes whose code differs from the shown text need an entry; contactRows shows any other
 * mode as it is.
 */
const modeNames: Record<string, string | undefined> = { SMS: 'Text', VoiceCall: 'Voice Call' };

/**
 * A missing address stays undefined instead of becoming an empty text, and vehicleRows relies on
 * that for its fallback. A full one takes two lines, such as "1 Main St" above "Springfield IL
 * 62701".
 */
const addressText = (address: RsaAddress | undefined) =>
  address && joined('\n', address.streetAddress1, joined(' ', address.city, address.state, address.zip));

export const summarySections = (request: RoadSideAssistanceRequest): Section[] => [
  { title: 'Location details', editOn: '/rsaGettingStarted', rows: locationRows(request) },
  { title: 'Vehicle details', editOn: '/rsaVehicleInfo', rows: vehicleRows(request) },
  { title: 'Contact details', editOn: '/rsaContactInformation', rows: contactRows(request) },
];

const locationRows = ({ disablementLocation: location, locationAdditionalInfo }: RoadSideAssistanceRequest) => [
  { label: 'Vehicle location', value: addressText(location?.address) },
  { label: 'Location type', value: locationTypeOf(location?.locationType)?.label },
  { label: 'Location information', value: locationAdditionalInfo },
];

function vehicleRows(request: RoadSideAssistanceRequest) {
  // Without a tow destination its row gets no value and does not show. With a destination but no
  // address, the dontKnow text stands in for the address, set off from the business name by a
  // blank line. Of the comments only the first is shown.
  const { vehicle, serviceDetails, towDestination: tow, disablementLocation, keysLocation } = request;
  return [
    { label: 'Vehicle', value: joined(' ', vehicle?.year, vehicle?.make, vehicle?.model) },
    { label: 'Disablement reason', value: serviceDetails?.vehicleProblem },
    { label: 'Disablement description', value: serviceDetails?.problemDescription },
    {
      label: 'Tow destination',
      value: tow && joined('\n\n', tow.destinationBusinessName, addressText(tow.rsaAddress) ?? dontKnow),
    },
    { label: 'Present with vehicle?', value: toTitleCase(disablementLocation?.customerAtLocation ?? '') },
    { label: 'Keys location', value: keysLocation },
    { label: 'Comments', value: serviceDetails?.comments[0]?.value },
  ];
}

function contactRows({ requestor, profile, notificationPreferences }: RoadSideAssistanceRequest) {
  const { phoneType, phoneNumber } = profile?.contactInfo ?? {};
  // The default makes the mode usable as a key of modeNames even when no preference is held.
  const { emailId, preferredMode = '' } = notificationPreferences ?? {};
  return [
    { label: 'Reported by', value: joined(' ', requestor?.name?.firstName, requestor?.name?.lastName) },
    { label: 'Email', value: emailId && breakable(emailId) },
    { label: `${phoneType} phone`, value: joined('\next ', phoneNumber, requestor?.phoneExtension) },
    { label: 'Notification preference', value: modeNames[preferredMode] ?? preferredMode },
  ];
}
