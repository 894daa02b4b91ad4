import { appHolders } from '../../base/bloc_react';
import { navigator, page } from '../../base/navigator';
import { Argument, type RouteOf } from '../../base/routes';
import { AutoClaimBloc } from './auto_claim_bloc';
import { SummaryPageViewedEvent } from './auto_claim_events';

export const summaryScreen = 'Claims Auto FNOL _ Summary';
export const successScreen = 'Claims Auto FNOL _ Success';
export const serviceScreens = {
  choice: 'Claims Auto Service Offering _ Estimates and Repairs',
  usersChoiceMNRI: 'Claims Auto Service Offering Estimates and Repairs for MN RI states',
  typeChoiceMNRI: 'Claims Auto Service Offering Types for MN RI states',
  typeInfoMNRI: 'Claims Auto Service Offering Info for MN RI states',
  networkShop: 'Claims Auto FNOL _ Schedule BASTRYN shop',
  rental: 'Claims Auto FNOL _ Rental Vehicle',
};

const pages = {
  'IncidentDetails-Page': () => new Argument('/autoClaimIncidentDetails', 'Claims Auto FNOL _ Incident details'),
  'ContactDetails-Page': () => new Argument('/autoClaimContactDetails', 'Claims Auto FNOL _ Contact info'),
  'VehicleDetails-Page': () => new Argument('/autoClaimYourVehicle', 'Claims Auto FNOL _ Vehicle 1'),
  'VehicleDamage-Page': () => new Argument('/autoClaimVehiclesDamage', '/autoClaimVehiclesDamage'),
  'OtherVehicle-Page': (entryId?: string) =>
    new Argument('/autoClaimOtherVehiclesRoute', 'Claims Auto FNOL _ Other vehicle', entryId),
  'PropertyDamage-Page': (entryId?: string) =>
    new Argument('/autoClaimPropertyDamage', 'Claims Auto FNOL _ Property', entryId),
  'Summary-Page': (sectionToExpand?: string) => new Argument('/autoClaimSummary', summaryScreen, sectionToExpand),
  'ServiceChoice-Page': () => new Argument('/autoClaimServiceChoice', serviceScreens.choice),
  'UsersChoiceMNRI-Page': () => new Argument('/autoClaimServiceUsersChoiceMNRIRoute', serviceScreens.usersChoiceMNRI),
  'ServiceTypeChoiceMNRI-Page': () =>
    new Argument('/autoClaimServiceTypeChoiceMNRIRoute', serviceScreens.typeChoiceMNRI),
  'ServiceTypeInfoMNRI-Page': () => new Argument('/autoClaimServiceTypeInfoMNRIRoute', serviceScreens.typeInfoMNRI),
  'ShopsList-Page': () => new Argument('/autoClaimServiceShopList', 'Claims Auto FNOL _ Find a repair shop'),
  'BastrynShopSchedule-Page': () => new Argument('/autoClaimServiceBastrynShopSchedule', serviceScreens.networkShop),
  'DriveInShopAppointment-Page': () =>
    new Argument('/autoClaimServiceDriveInShopAppointmentRoute', '/autoClaimServiceDriveInShopAppointmentRoute'),
  'driveInShopAppointmentConfirmation-Page': () =>
    new Argument('/autoClaimServiceDriveInShopAppointmentConfirmationRoute', 'Claims Auto FNOL _ Shop confirmation'),
  'RentalVehicle-Page': () => new Argument('/autoClaimRentalVehicle', serviceScreens.rental),
  'RentalDetails-Page': () => new Argument('/autoClaimRentalDetails', 'Claims Auto FNOL _ Rental Details'),
  'Success-Page': () => new Argument('/autoClaimSuccessRoute', successScreen),
};
type Pages = typeof pages;

export const AutoClaimFlow = {
  /** The way on always opens a new page, so that Back leads to the step before. */
  goToPage<Key extends keyof Pages>(pageKey: Key, ...payload: Parameters<Pages[Key]>) {
    if (pageKey === 'Summary-Page') appHolders.find(AutoClaimBloc).add(new SummaryPageViewedEvent());
    const argumentFor: (payload?: string) => Argument<RouteOf<'claims'>> = pages[pageKey];
    void navigator.push(page('claims', argumentFor(payload[0])));
  },
};
