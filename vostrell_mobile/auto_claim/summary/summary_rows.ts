import { DateFormatter } from '../../../base/date_formatter';
import type { SummaryRow } from '../../../vostrell_ui/sections/summary_rows';
import { breakable } from '../../../vostrell_ui/text/text';
import { type ClaimLocation, formatLinearLocationAddress } from '../../claims/models/claim_location';
import { incidentCauses } from '../incident/incident_causes';
import type { AutoClaimCollision } from '../models/auto_claim_collision';
import type { AutoClaimData } from '../models/auto_claim_data';

const truth = (label: string, value: boolean | undefined): SummaryRow => ({
  label,
  value: value === undefined ? 'Not sure' : value ? 'Yes' : 'No',
});

const place = (label: string, location: ClaimLocation | undefined): SummaryRow => ({
  label,
  value: formatLinearLocationAddress(location),
  isLong: true,
});

/** 21:05:00 reads 9:05 PM. */
function clockTime(time = '') {
  const [, hours, minutes] = /^(\d\d?):(\d\d)/.exec(time) ?? [];
  return minutes && DateFormatter.format(new Date(2000, 0, 1, Number(hours), Number(minutes)), 'h:mm a');
}

export function dateTimeRows({ incidentDate = '', isInjured }: AutoClaimData): SummaryRow[] {
  const [date, time] = incidentDate.split(' ');
  return [
    { label: 'Incident date', value: DateFormatter.longDate(date), otherwise: '' },
    { label: 'Incident time', value: clockTime(time), otherwise: '' },
    truth('Injuries', isInjured),
  ];
}

export const incidentRows = (claim: AutoClaimData): SummaryRow[] => [
  { label: 'Cause of incident', value: incidentCauses.find(({ code }) => code === claim.incidentCause)?.text },
  { label: 'Description', value: claim.description, isLong: true },
  truth('Police notified', claim.policeNotified),
  { label: 'Police department', value: claim.policeDepartment },
  { label: 'Police report number', value: claim.policeReportNumber },
  place('Incident location', claim.location),
];

export function contactRows({ reporter }: AutoClaimData): SummaryRow[] {
  const phone = reporter?.phoneNumber;
  const hasKnownType = ['Home', 'Mobile', 'Work'].includes(phone?.type ?? '');
  return [
    { label: 'Reported by', value: reporter?.fullName, otherwise: '' },
    { label: 'Email', value: reporter?.email && breakable(reporter.email), otherwise: 'N/A' },
    ...(hasKnownType ? [{ label: `${phone?.type} phone`, value: phone?.withExtension, otherwise: 'N/A' }] : []),
    truth('Receive text alerts', reporter?.optInTextMessage),
  ];
}

export const vehicleRows = (claim: AutoClaimData): SummaryRow[] => [
  truth('Parked', claim.parked),
  truth('Occupied', claim.occupied),
  { label: 'Driver', value: claim.driver?.fullName },
  truth('Damage', claim.damaged),
  truth('Airbags deployed', claim.airbagDeployment),
  place('Vehicle location', claim.vehicleRegisteredAddress),
];

export const otherVehicleRows = (other: AutoClaimCollision): SummaryRow[] => [
  truth('Parked', other.parked),
  truth('Occupied', other.occupied),
  { label: 'Owner', value: other.ownerName },
  { label: 'Owner phone', value: other.owner?.phoneNumber?.number },
  truth('Damage', other.damaged),
  truth('Airbags deployed', other.airbagDeployment),
];

export const propertyRows = ({ owner, ownerName, location, damageDescription }: AutoClaimCollision): SummaryRow[] => [
  { label: 'Owner', value: owner?.type === 'PERSON' ? 'Individual' : 'Organization' },
  { label: 'Name', value: ownerName },
  { label: 'Owner phone', value: owner?.phoneNumber?.number && owner.phoneNumber.withExtension },
  place('Property location', location),
  { label: 'Description of damage', value: damageDescription, isLong: true },
];
