import { sharing } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { Pairing } from '../policy_changes/assignment/pairing';
import { AssignmentPage, PrincipalDriverPage } from './assignment_pages';
import { AddEditDriverDiscounts } from './discounts/add_edit_driver_discounts';
import { DriverBloc } from './driver_bloc';
import { AddEditDriverPageView } from './driver_info/add_edit_driver_page_view';
import { MaritalStatusInteraction } from './marital_status/marital_status_interaction';
import { RemoveDriver } from './remove_driver';
import { DriverResult } from './review/driver_result';
import { DriverReview } from './review/driver_review';

interface DriverChangesRoutes {
  '/driverInfo': Route<'policies', DriverBloc>;
  '/removeDriver': Route<'policies', DriverBloc>;
  '/addEditDriverDiscounts': Route<'policies', DriverBloc>;
  '/maritalStatusInteraction': Route<'policies', DriverBloc>;
  'Marital Status Interaction': Route<'policies', DriverBloc>;
  '/addRemoveDriverDVA': Route<'policies', DriverBloc>;
  '/addRemoveDriverPrinciple': Route<'policies', { bloc: DriverBloc; pairing: Pairing }>;
  '/driverReview': Route<'policies', DriverBloc>;
  '/driverSuccess': Route<'policies', DriverBloc>;
}
declare module '../../base/routes' {
  interface Routes extends DriverChangesRoutes {}
}

const withChange = sharing(DriverBloc);

export const driverChangesRoutes: RouteTables<DriverChangesRoutes> = {
  policies: {
    // A flow begins with one of these. Its pages close together, and the holder with them.
    '/driverInfo': change => withChange(() => change, <AddEditDriverPageView />),
    '/removeDriver': change => withChange(() => change, <RemoveDriver />),
    '/addEditDriverDiscounts': change => withChange(change, <AddEditDriverDiscounts />),
    '/maritalStatusInteraction': change => withChange(change, <MaritalStatusInteraction />),
    'Marital Status Interaction': change => withChange(change, <MaritalStatusInteraction />),
    '/addRemoveDriverDVA': change => withChange(change, <AssignmentPage />),
    '/addRemoveDriverPrinciple': ({ bloc, pairing }) => withChange(bloc, <PrincipalDriverPage pairing={pairing} />),
    '/driverReview': change => withChange(change, <DriverReview />),
    '/driverSuccess': change => withChange(change, <DriverResult />),
  },
};
