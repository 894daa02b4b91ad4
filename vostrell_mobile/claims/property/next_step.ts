import { type IncidentDetails, incidentWithoutPhysicalDamage } from './property_claim_answers';

export const stepAfterContact = (incident: IncidentDetails) =>
  incidentWithoutPhysicalDamage(incident) ? '/propertyClaimSummary' : '/propertyClaimAreasOfDamage';
