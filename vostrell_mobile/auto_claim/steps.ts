import { pagesOf } from '../common/pages/pages_of';

export const steps = pagesOf('claims', {
  '/autoClaimGettingStarted': 'Claims Auto FNOL _ Intro',
  '/autoClaimIncidentDetails': 'Claims Auto FNOL _ Incident details',
  '/autoClaimContactDetails': 'Claims Auto FNOL _ Contact info',
  '/autoClaimYourVehicle': 'Claims Auto FNOL _ Vehicle 1',
  '/autoClaimVehiclesDamage': '/autoClaimVehiclesDamage',
  '/autoClaimOtherVehiclesRoute': 'Claims Auto FNOL _ Other vehicle',
  '/autoClaimPropertyDamage': 'Claims Auto FNOL _ Property',
  '/autoClaimSummary': 'Claims Auto FNOL _ Summary',
  '/autoClaimServiceUsersChoiceMNRIRoute': 'Claims Auto Service Offering Estimates and Repairs for MN RI states',
  '/autoClaimServiceTypeChoiceMNRIRoute': 'Claims Auto Service Offering Types for MN RI states',
  '/autoClaimServiceTypeInfoMNRIRoute': 'Claims Auto Service Offering Info for MN RI states',
  '/autoClaimServiceChoice': 'Claims Auto Service Offering _ Estimates and Repairs',
  '/autoClaimServiceShopList': 'Claims Auto FNOL _ Find a repair shop',
  '/autoClaimServiceBastrynShopSchedule': 'Claims Auto FNOL _ Schedule BASTRYN shop',
  '/autoClaimServiceDriveInShopAppointmentRoute': '/autoClaimServiceDriveInShopAppointmentRoute',
  '/autoClaimServiceDriveInShopAppointmentConfirmationRoute': 'Claims Auto FNOL _ Shop confirmation',
  '/autoClaimRentalVehicle': 'Claims Auto FNOL _ Rental Vehicle',
  '/autoClaimRentalDetails': 'Claims Auto FNOL _ Rental Details',
  '/autoClaimSuccessRoute': 'Claims Auto FNOL _ Success',
});
