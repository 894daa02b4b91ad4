/*
 * Gives each policy route its page name; the discount page takes its name from the discount it is
 * opened with.
 */
import { pagesOf } from '../common/pages/pages_of';

export const policyDetailsPages = pagesOf('policies', {
  '/policyDetails': 'Auto Policy Details',
  '/propertyPolicyDetails': 'Property Policy Details',
  '/retirementPolicyDetails': 'Retirement Plan Details',
  '/vehicleDetails': 'View Vehicle Details',
  '/discountDetails': ({ name }) => name,
  '/policyDetailsDocumentsList': 'View Policy Documents List',
});
