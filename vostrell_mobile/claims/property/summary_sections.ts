/*
 * Turns the state of the property claim wizard into the titled sections of its summary.
 * `summarySections` hands each part of the answers to a row builder of its own, and the builders
 * make their rows through `row`, `yesNo` and `long`. An unanswered question still gets a row, with
 * an undefined value, so the builders need no checks of their own for it. Nothing here changes the
 * state.
 */
import { currency } from '../../../base/amounts';
import type { RouteOf } from '../../../base/routes';
import { toTitleCase } from '../../../base/title_case';
import type { SummaryRow } from '../../../vostrell_ui/sections/summary_rows';
import { dontKnow } from '../../common/places/placemark';
import type { ClaimContact } from '../models/claim_contact';
import type { ClaimLocation } from '../models/claim_location';
import {
  type AdditionalDetails,
  type AreasOfDamage,
  type IncidentDetails,
  incidentWithoutPhysicalDamage,
  repairEstimate,
} from './property_claim_answers';
import type { PropertyClaimsState } from './property_claims_bloc';

interface Section {
  title: string;
  /** The page that asked. */
  editOn?: RouteOf<'claims'>;
  /** One without a value does not show. */
  rows: SummaryRow[];
  note?: string;
}

export function summarySections({ moment, incident, reporter, areas, additional }: PropertyClaimsState): Section[] {
  // Built in every case but used only when the incident did physical damage: the summary then has
  // five sections, otherwise three.
  const damage: Section[] = [
    { title: 'Your property details', editOn: '/propertyClaimAreasOfDamage', rows: areaRows(areas) },
    { title: 'Your additional details', editOn: '/propertyClaimAdditionalDetails', rows: additionalRows(additional) },
  ];
  // The first section has no `editOn`, so its note tells the customer how the time can still be
  // changed.
  return [
    {
      title: 'Date & time',
      rows: [row('Time', moment.time), row('Date', moment.date)],
      note: 'If the time or date is incorrect, your claims associate can change it when they follow up with you.',
    },
    { title: 'Incident details', editOn: '/propertyClaimIncidentDetails', rows: incidentRows(incident) },
    { title: 'Contact details', editOn: '/propertyClaimContactInformation', rows: contactRows(reporter) },
    ...(incidentWithoutPhysicalDamage(incident) ? [] : damage),
  ];
}

const row = (label: string, value?: string): SummaryRow => ({ label, value });
/**
 * Answers are strings, not booleans, so a "no" is a value like any other and its row stays
 * visible.
 */
const yesNo = (label: string, answer?: string) => row(label, toTitleCase(answer));
const long = (label: string, value?: string): SummaryRow => ({ label, value, isLong: true });

/**
 * The location is taken out of the answers because it is an object that `inTwoLines` must format;
 * the other rows read plain texts or descriptions.
 */
const incidentRows = ({ claimLocation, ...incident }: IncidentDetails) => [
  row('Cause of incident', incident.incidentCause?.description),
  long('Description of incident', incident.describeWhatHappened),
  row('Source of water damage', incident.incidentCauseFromWater?.description),
  long('Description of other water damage', incident.otherWaterDamage),
  yesNo('Water off', incident.isTheWaterTurnedOff),
  yesNo('Roof damaged', incident.isTheRoofDamaged),
  yesNo('Police notified', incident.isPoliceOrFireDepartmentsNotified),
  row('Police/Fire department', incident.policeDepartment),
  row('Report number', incident.policeReportNumber),
  long('Incident location', inTwoLines(claimLocation)),
];

/**
 * A missing place gives the `dontKnow` text instead of undefined, so the location row shows even
 * then. A full one reads "1 Elm St," on the first line and "Dover, DE 19901" on the second.
 */
const inTwoLines = (place?: ClaimLocation) =>
  place ? `${place.streetAddress},\n${place.city}, ${place.state} ${place.zipCode}` : dontKnow;

/**
 * Without a phone the number is undefined along with its type, so the row with the incomplete
 * label stays hidden. The row on text alerts is there only for a mobile phone, as
 * `ReporterContactFields` asks for that consent only then; a box left unticked reads "No".
 */
function contactRows(reporter?: ClaimContact) {
  const phone = reporter?.phoneNumber;
  return [
    row('Reported by', reporter?.fullName),
    long('Email', reporter?.email),
    row(`${phone?.type} phone`, phone?.withExtension),
    ...(phone?.type === 'Mobile' ? [row('Receive text alerts', reporter?.optInTextMessage ? 'Yes' : 'No')] : []),
  ];
}

/**
 * Damaged places are joined into one text, such as "Roof, Garage"; an absent list stays undefined.
 */
const areaRows = (areas: AreasOfDamage) => [
  yesNo('Home or building damaged?', areas.homeDamaged),
  long('Damage details', areas.damageLocations?.map(({ description }) => description).join(', ')),
  yesNo('Roof structural damage?', areas.roofStructuralDamage),
  yesNo('Secondary structural damage?', areas.secondaryStructuralDamage),
  yesNo('Personal property loss?', areas.personalPropertyLoss),
  yesNo('Vehicle or boat damaged?', areas.vehicleDamage),
  yesNo('Identity theft?', areas.identityTheftOccurred),
  yesNo('Food spoiled?', areas.foodSpoiled),
  long('Food spoilage details', areas.foodSpoiledDescription),
  yesNo('Other damage?', areas.isOtherDamage),
  long('Other loss or damage details', areas.otherDamageDescription),
];

function additionalRows(additional: AdditionalDetails) {
  // Compared with undefined below rather than tested for truth, so that an estimate of 0 still
  // counts as an amount and is formatted.
  const estimate = repairEstimate(additional);
  return [
    yesNo('Tree caused damage?', additional.isTreeCauseDamage),
    yesNo('Tree on building or blocking access?', additional.isTreeFallOnBuilding),
    yesNo('Arranged contractor/repairs?', additional.isContractorOrRepairArranged),
    row('Contractor information', additional.contractorNameOrPhoneNumber),
    yesNo('Estimate received?', additional.isEstimateReceived),
    row('Estimate amount', estimate === undefined ? undefined : currency(estimate)),
    yesNo('Repairs completed?', additional.isRepairCompleted),
  ];
}
