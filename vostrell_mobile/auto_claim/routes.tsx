/*
 * Ties the paths of the auto claim to their pages and supplies the bloc that those pages share.
 * The interface says what each path takes, the module declaration makes the paths known to the
 * whole app, and the table builds the page when a path is opened. A new page needs its path in
 * both the interface and the table.
 */
import type { Provided } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { Agreement } from '../services/policies/agreement';
import { AutoClaimBloc } from './auto_claim_bloc';
import { AutoClaimVehicleDamage } from './damage/vehicle_damage';
import { AutoClaimContactDetails } from './incident/contact_details';
import { AutoClaimGettingStarted } from './incident/getting_started';
import { AutoClaimIncidentDetails } from './incident/incident_details';
import { AutoClaimOtherVehicle } from './other_parties/other_vehicle';
import { AutoClaimPropertyDamage } from './other_parties/property_damage';
import { OwnShopEstimateChoice, OwnShopEstimateInfo, OwnShopQuestion } from './repair_services/choose/own_shop_pages';
import { ServiceChoice } from './repair_services/choose/service_choice';
import { ShopList } from './repair_services/find_a_shop/shop_list';
import { RentalVehicleDetails } from './repair_services/rental/rental_vehicle_details';
import { RentalVehiclePage } from './repair_services/rental/rental_vehicle_page';
import { BastrynShopSchedule } from './repair_services/shop/bastryn_shop_schedule';
import { DriveInShopAppointment, DriveInShopAppointmentConfirmation } from './repair_services/shop/drive_in_pages';
import { AutoClaimSuccess } from './summary/auto_claim_success';
import { AutoClaimSummary } from './summary/auto_claim_summary';
import { UpToDate } from './wizard/up_to_date';
import { AutoClaimVehicleDetails } from './your_vehicle/vehicle_details';

/** Of the other vehicle or the property to edit or, on the first pass, to add. */
type EntryId = string | undefined;

/**
 * The first argument of Route names the group under which the table lists the path. The second is
 * the type of the value handed to the page; paths without it open with none. The summary, for
 * example, may be given the section to expand.
 */
interface AutoClaimRoutes {
  '/autoClaimGettingStarted': Route<'claims', Agreement>;
  '/autoClaimIncidentDetails': Route<'claims'>;
  '/autoClaimContactDetails': Route<'claims'>;
  '/autoClaimYourVehicle': Route<'claims'>;
  '/autoClaimVehiclesDamage': Route<'claims'>;
  '/autoClaimOtherVehiclesRoute': Route<'claims', EntryId>;
  '/autoClaimPropertyDamage': Route<'claims', EntryId>;
  '/autoClaimSummary': Route<'claims', string | undefined>;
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
  '/autoClaimSuccessRoute': Route<'claims'>;
}
/**
 * Declaration merging adds these paths to the shared Routes, so the base module need not import
 * this feature. It exists for the type checker alone and leaves nothing at run time.
 */
declare module '../../base/routes' {
  // This has to be an interface, since a type alias cannot merge; its members all come through
  // extends.
  interface Routes extends AutoClaimRoutes {}
}

/**
 * The pages for entering the claim, from incident details to property damage, are wrapped in
 * UpToDate and passed as functions, so the wrapper decides when they are built. Some of them take
 * the props it hands over. Where an entryId is given as well, it stands after the spread and wins
 * over a prop of the same name. The summary and the service pages are built directly.
 */
export const autoClaimRoutes: RouteTables<AutoClaimRoutes> = {
  claims: {
    '/autoClaimGettingStarted': agreement => <AutoClaimGettingStarted agreement={agreement} />,
    '/autoClaimIncidentDetails': () => <UpToDate step={page => <AutoClaimIncidentDetails {...page} />} />,
    '/autoClaimContactDetails': () => <UpToDate step={() => <AutoClaimContactDetails />} />,
    '/autoClaimYourVehicle': () => <UpToDate step={() => <AutoClaimVehicleDetails />} />,
    '/autoClaimVehiclesDamage': () => <UpToDate step={() => <AutoClaimVehicleDamage />} />,
    '/autoClaimOtherVehiclesRoute': entryId => (
      <UpToDate step={page => <AutoClaimOtherVehicle {...page} entryId={entryId} />} />
    ),
    '/autoClaimPropertyDamage': entryId => (
      <UpToDate step={page => <AutoClaimPropertyDamage {...page} entryId={entryId} />} />
    ),
    '/autoClaimSummary': section => <AutoClaimSummary sectionToExpand={section} />,
    '/autoClaimServiceChoice': () => <ServiceChoice />,
    '/autoClaimServiceUsersChoiceMNRIRoute': () => <OwnShopQuestion />,
    '/autoClaimServiceTypeChoiceMNRIRoute': () => <OwnShopEstimateChoice />,
    '/autoClaimServiceTypeInfoMNRIRoute': () => <OwnShopEstimateInfo />,
    '/autoClaimServiceShopList': () => <ShopList />,
    '/autoClaimServiceBastrynShopSchedule': () => <BastrynShopSchedule />,
    '/autoClaimServiceDriveInShopAppointmentRoute': () => <DriveInShopAppointment />,
    '/autoClaimServiceDriveInShopAppointmentConfirmationRoute': () => <DriveInShopAppointmentConfirmation />,
    '/autoClaimRentalVehicle': () => <RentalVehiclePage />,
    '/autoClaimRentalDetails': () => <RentalVehicleDetails />,
    '/autoClaimSuccessRoute': () => <AutoClaimSuccess />,
  },
};
/**
 * Pairs the class with a function that makes it, so loading this module creates no bloc. Pages and
 * hooks then ask for it by its class.
 */
export const autoClaimHolders: Provided = [[AutoClaimBloc, () => new AutoClaimBloc()]];
