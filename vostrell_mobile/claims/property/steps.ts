/*
 * Pairs the route of each property claim page, from intro to success, with its screen name;
 * `openClaimWizard` takes the wizard's first page from the resulting table.
 */
import { pagesOf } from '../../common/pages/pages_of';

export const steps = pagesOf('claims', {
  '/propertyClaimGettingStarted': 'Claims Property FNOL _ Intro',
  '/propertyClaimIncidentDetails': 'Claims Property FNOL _ Incident details',
  '/propertyClaimContactInformation': 'Claims Property FNOL _ Contact info',
  '/propertyClaimAreasOfDamage': 'Claims Property FNOL _ Areas of damage',
  '/propertyClaimAdditionalDetails': 'Claims Property FNOL _ Additional details',
  '/propertyClaimSummary': 'Claims Property FNOL _ Summary',
  '/propertyClaimSubmittedSuccess': 'Claims Property FNOL _ Success',
});
