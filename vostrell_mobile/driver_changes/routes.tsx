import type { Provided } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { Pairing } from '../policy_changes/assignment/pairing';
import { AssignmentPage, PrincipalDriverPage } from './assignment_pages';
import { AddEditDriverDiscounts } from './discounts/add_edit_driver_discounts';
import { DriverBloc } from './driver_bloc';
import type { DriverChange } from './driver_change';
import { AddEditDriverPageView } from './driver_info/add_edit_driver_page_view';
import { MaritalStatusInteraction } from './marital_status/marital_status_interaction';
import { RemoveDriver } from './remove_driver';
import { DriverResult } from './review/driver_result';
import { DriverReview } from './review/driver_review';

interface DriverChangesRoutes {
  '/driverInfo': Route<'policies', DriverChange>;
  '/removeDriver': Route<'policies', DriverChange>;
  '/addEditDriverDiscounts': Route<'policies', DriverChange>;
  '/maritalStatusInteraction': Route<'policies', DriverChange>;
  'Marital Status Interaction': Route<'policies', DriverChange>;
  '/addRemoveDriverDVA': Route<'policies', DriverChange>;
  '/addRemoveDriverPrinciple': Route<'policies', { change: DriverChange; pairing: Pairing }>;
  '/driverReview': Route<'policies', DriverChange>;
  '/driverSuccess': Route<'policies', DriverChange>;
}
declare module '../../base/routes' {
  interface Routes extends DriverChangesRoutes {}
}

export const driverChangesRoutes: RouteTables<DriverChangesRoutes> = {
  policies: {
    '/driverInfo': change => <AddEditDriverPageView change={change} />,
    '/removeDriver': change => <RemoveDriver change={change} />,
    '/addEditDriverDiscounts': change => <AddEditDriverDiscounts change={change} />,
    '/maritalStatusInteraction': change => <MaritalStatusInteraction change={change} />,
    'Marital Status Interaction': change => <MaritalStatusInteraction change={change} />,
    '/addRemoveDriverDVA': change => <AssignmentPage change={change} />,
    '/addRemoveDriverPrinciple': paired => <PrincipalDriverPage {...paired} />,
    '/driverReview': change => <DriverReview change={change} />,
    '/driverSuccess': change => <DriverResult change={change} />,
  },
};
export const driverChangesHolders: Provided = [[DriverBloc, () => new DriverBloc()]];
