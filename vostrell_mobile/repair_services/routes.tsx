/*
 * Registers the repair and rental pages of an auto claim under the 'claims' group. The interface
 * names the routes for the type checker, the module declaration makes those names known to the
 * whole app, and the table maps each to its page. The pages get no props here, so none of them
 * depends on what its opener passes along.
 */
import type { Route, RouteTables } from '../../base/routes';
import { ServiceTypeChoiceMNRI, ServiceTypeInfoMNRI, UsersChoiceMNRI } from './choose/mn_ri_pages';
import { ServiceChoice } from './choose/service_choice';
import { ShopList } from './find_a_shop/shop_list';
import { RentalVehicleDetails } from './rental/rental_vehicle_details';
import { RentalVehiclePage } from './rental/rental_vehicle_page';
import { BastrynShopSchedule } from './shop/bastryn_shop_schedule';
import { DriveInShopAppointment, DriveInShopAppointmentConfirmation } from './shop/drive_in_pages';

/**
 * Each name here has its counterpart in the table below, and the group in `Route` matches the key
 * the pages stand under. Change both together.
 */
interface RepairServicesRoutes {
  '/autoClaimServiceChoice': Route<'claims'>;
  '/autoClaimServiceUsersChoiceMNRIRoute': Route<'claims'>;
  '/autoClaimServiceTypeChoiceMNRIRoute': Route<'claims'>;
  '/autoClaimServiceTypeInfoMNRIRoute': Route<'claims'>;
  '/autoClaimServiceShopList': Route<'claims'>;
  '/autoClaimServiceBastrynShopSchedule': Route<'claims'>;
  '/autoClaimServiceDriveInShopAppointmentRoute': Route<'claims'>;
  '/autoClaimServiceDriveInShopAppointmentConfirmationRoute': Route<'claims'>;
  '/autoClaimRentalVehicle': Route<'claims'>;
  '/autoClaimRentalDetails': Route<'claims'>;
}
/**
 * The path must lead to the same module that `Route` is imported from, as the merging applies to
 * that module's `Routes`.
 */
declare module '../../base/routes' {
  interface Routes extends RepairServicesRoutes {}
}

/**
 * The entries are functions, so loading this table creates no page element; one is made when its
 * route is called for.
 */
export const repairServicesRoutes: RouteTables<RepairServicesRoutes> = {
  claims: {
    '/autoClaimServiceChoice': () => <ServiceChoice />,
    '/autoClaimServiceUsersChoiceMNRIRoute': () => <UsersChoiceMNRI />,
    '/autoClaimServiceTypeChoiceMNRIRoute': () => <ServiceTypeChoiceMNRI />,
    '/autoClaimServiceTypeInfoMNRIRoute': () => <ServiceTypeInfoMNRI />,
    '/autoClaimServiceShopList': () => <ShopList />,
    '/autoClaimServiceBastrynShopSchedule': () => <BastrynShopSchedule />,
    '/autoClaimServiceDriveInShopAppointmentRoute': () => <DriveInShopAppointment />,
    '/autoClaimServiceDriveInShopAppointmentConfirmationRoute': () => <DriveInShopAppointmentConfirmation />,
    '/autoClaimRentalVehicle': () => <RentalVehiclePage />,
    '/autoClaimRentalDetails': () => <RentalVehicleDetails />,
  },
};
