/*
 * Ties the route names of vehicle changes to the pages they show and declares what each route
 * takes. A flow that adds, replaces or edits a vehicle makes its holder on its first page; the
 * later routes take that same holder as their parameter, so that answers given on one page are
 * there on the next. A removal hands on plain data instead, and the assignment pages get a holder
 * of their own each time. The names also join the app's common `Routes` type.
 */
import type { ReactNode } from 'react';
import { BlocProvider, sharing } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import { VinBloc } from '../common/vin/vin_bloc';
import { AddReplaceVehicleBloc } from './add_replace/add_replace_vehicle_bloc';
import { AddReplaceVin } from './add_replace/add_replace_vin';
import { AddReplaceVehicleDamage } from './add_replace/damage_page';
import { AddReplaceVehicleLoanOrLease, AddReplaceVehicleHolders } from './add_replace/loan_or_lease_pages';
import { AddReplaceVehicleGarage, AddReplaceVehicleOwner } from './add_replace/owner_and_garage_pages';
import { AddReplaceVehicleReview } from './add_replace/review_page';
import { AddReplaceVehicleUsage } from './add_replace/usage_page';
import { AssignmentBloc } from './assignment/assignment_bloc';
import {
  AssignPrincipalDriver,
  DriverVehicleAssignment,
  DriverVehicleAssignmentReview,
  type PairedChange,
  type RatedAssignment,
} from './assignment/assignment_pages';
import type { VehicleChangeToAssign } from './assignment/change_to_assign';
import { UpdateVehicleConfirmSubmit } from './edit/confirm_page';
import { UpdateVehicleCustomizations } from './edit/customizations_page';
import { UpdateVehicleAddGaragingAddress, UpdateVehicleDateAndLocationForm } from './edit/date_and_garage_pages';
import { UpdateVehicleHolders, UpdateVehicleLoanLease } from './edit/loan_or_lease_pages';
import { UpdateVehicleBloc } from './edit/update_vehicle_bloc';
import { ManageVehicles } from './manage_vehicles/manage_vehicles';
import { ManageVehiclesBloc } from './manage_vehicles/manage_vehicles_bloc';
import type { HolderKind } from './questions/loan_or_lease';
import { ConfirmVehicleRemove, type RatedRemoval } from './remove/confirm_vehicle_remove';
import { RemoveVehicle } from './remove/remove_vehicle';
import { RemoveVehicleBloc } from './remove/remove_vehicle_bloc';
import type { PolicyToChange, VehiclePolicies, VehicleToChange } from './start_change';

/**
 * The second type argument tells where a page's state comes from. With `PolicyToChange` or
 * `VehicleToChange` the route makes the holder itself; with a holder's type, such as
 * `UpdateVehicleBloc`, an earlier page has to hand over the one it uses.
 */
interface VehicleChangesRoutes {
  '/manageVehicles': Route<'policies', VehiclePolicies>;

  /**
   * Two names for one page. `addVehicle` picks the one with the slash for a customer from the
   * signed-in home and this one otherwise; `replaceVehicle` uses the one with the slash in both
   * cases.
   */
  AddReplaceVin: Route<'policies', PolicyToChange>;
  '/addReplaceVin': Route<'policies', PolicyToChange>;
  /**
   * From here to the review the parameter is the running flow, so these pages cannot be opened
   * without one that was started before.
   */
  AddReplaceVehicleAddlInt: Route<'policies', AddReplaceVehicleBloc>;
  AddReplaceVehicleAddlIntForm: Route<'policies', AddReplaceVehicleBloc>;
  AddReplaceVehicleUsage: Route<'policies', AddReplaceVehicleBloc>;
  AddReplaceVehicleDamage: Route<'policies', AddReplaceVehicleBloc>;
  AddReplaceVehicleRegdOwner: Route<'policies', AddReplaceVehicleBloc>;
  AddReplaceVehicleGarage: Route<'policies', AddReplaceVehicleBloc>;
  AddReplaceVehicleReview: Route<'policies', AddReplaceVehicleBloc>;

  '/updateVehicleLocationAndDate': Route<'policies', VehicleToChange>;
  '/updateVehicleAddGaragingAddress': Route<'policies', UpdateVehicleBloc>;
  '/updateVehicleCustomizations': Route<'policies', UpdateVehicleBloc>;
  '/updateVehicleLoanLease': Route<'policies', UpdateVehicleBloc>;
  '/updateVehicleEditLoanLease': Route<'policies', { flow: UpdateVehicleBloc; kinds: readonly HolderKind[] }>;
  '/updateVehicleConfirmSubmit': Route<'policies', UpdateVehicleBloc>;

  /**
   * Asks for `VehicleToChange`, whose vehicle is required, while adding one starts from a
   * `PolicyToChange` that may have none.
   */
  RemoveVehicleReview: Route<'policies', VehicleToChange>;
  /**
   * Opened straight from the first page of a removal, when the drivers need no new assignment.
   */
  ConfirmRemoveVehicle: Route<'policies', RatedRemoval>;
  /** The same page, behind the assignment of drivers. */
  ConfirmVehicleRemove: Route<'policies', RatedRemoval>;

  /**
   * This name and `RemoveVehicleDVA` show the same page with the same parameter; a removal opens
   * the latter.
   */
  DriverVehicleAssignmentScreen: Route<'policies', VehicleChangeToAssign>;
  RemoveVehicleDVA: Route<'policies', VehicleChangeToAssign>;
  AssignPrincipalDriver: Route<'policies', PairedChange>;
  DriverVehicleAssignmentReview: Route<'policies', RatedAssignment>;
}
/**
 * Declaration merging: the interface grows by these names wherever `Routes` is used, and its body
 * stays empty because all members come from `extends`.
 */
declare module '../../base/routes' {
  interface Routes extends VehicleChangesRoutes {}
}

/**
 * Makes two holders for the VIN page. The later pages of the flow are handed the
 * `AddReplaceVehicleBloc` alone, so whatever they need of the VIN has to be in that one by then.
 */
const addOrReplace = (start: PolicyToChange) => (
  <BlocProvider
    holders={[
      [AddReplaceVehicleBloc, () => new AddReplaceVehicleBloc(start)],
      [VinBloc, () => new VinBloc()],
    ]}
  >
    <AddReplaceVin />
  </BlocProvider>
);

/**
 * Wraps a page so that it finds the given holder. The first argument is either a holder that
 * already exists or, as for `/updateVehicleLocationAndDate`, a function that makes one.
 */
const withNewVehicle = sharing(AddReplaceVehicleBloc);
const withEdits = sharing(UpdateVehicleBloc);

/**
 * The `AssignmentBloc` is not handed from page to page: each of the three routes that call this
 * makes a new one. What `AssignPrincipalDriver` has to know of the page before must therefore come
 * in its parameter.
 */
const assigning = (page: ReactNode) => (
  <BlocProvider holders={[[AssignmentBloc, () => new AssignmentBloc()]]}>{page}</BlocProvider>
);

/**
 * The keys have to match the names in `VehicleChangesRoutes`, and each function gets the parameter
 * declared there.
 */
export const vehicleChangesRoutes: RouteTables<VehicleChangesRoutes> = {
  policies: {
    '/manageVehicles': policies => (
      <BlocProvider holders={[[ManageVehiclesBloc, () => new ManageVehiclesBloc()]]}>
        <ManageVehicles {...policies} />
      </BlocProvider>
    ),

    AddReplaceVin: addOrReplace,
    '/addReplaceVin': addOrReplace,
    // Passes on the flow it was given. A new `AddReplaceVehicleBloc` here would lose the answers
    // of the pages before.
    AddReplaceVehicleAddlInt: flow => withNewVehicle(flow, <AddReplaceVehicleLoanOrLease />),
    AddReplaceVehicleAddlIntForm: flow => withNewVehicle(flow, <AddReplaceVehicleHolders />),
    AddReplaceVehicleUsage: flow => withNewVehicle(flow, <AddReplaceVehicleUsage />),
    AddReplaceVehicleDamage: flow => withNewVehicle(flow, <AddReplaceVehicleDamage />),
    // The route names differ from those of the components in places: this one shows
    // `AddReplaceVehicleOwner`, and `AddReplaceVehicleAddlInt` shows
    // `AddReplaceVehicleLoanOrLease`.
    AddReplaceVehicleRegdOwner: flow => withNewVehicle(flow, <AddReplaceVehicleOwner />),
    AddReplaceVehicleGarage: flow => withNewVehicle(flow, <AddReplaceVehicleGarage />),
    AddReplaceVehicleReview: flow => withNewVehicle(flow, <AddReplaceVehicleReview />),

    '/updateVehicleLocationAndDate': start =>
      withEdits(() => new UpdateVehicleBloc(start), <UpdateVehicleDateAndLocationForm />),
    '/updateVehicleAddGaragingAddress': flow => withEdits(flow, <UpdateVehicleAddGaragingAddress />),
    '/updateVehicleCustomizations': flow => withEdits(flow, <UpdateVehicleCustomizations />),
    '/updateVehicleLoanLease': flow => withEdits(flow, <UpdateVehicleLoanLease />),
    '/updateVehicleEditLoanLease': ({ flow, kinds }) => withEdits(flow, <UpdateVehicleHolders kinds={kinds} />),
    '/updateVehicleConfirmSubmit': flow => withEdits(flow, <UpdateVehicleConfirmSubmit />),

    // The holder is made from the start and serves this page alone; the pages after it get the
    // change and its rating as values.
    RemoveVehicleReview: start => (
      <BlocProvider holders={[[RemoveVehicleBloc, () => new RemoveVehicleBloc(start)]]}>
        <RemoveVehicle />
      </BlocProvider>
    ),
    // Both entries spread the same `RatedRemoval` into one component, so a change to that page
    // shows on either way through the flow.
    ConfirmRemoveVehicle: removal => <ConfirmVehicleRemove {...removal} />,
    ConfirmVehicleRemove: removal => <ConfirmVehicleRemove {...removal} />,

    DriverVehicleAssignmentScreen: change => assigning(<DriverVehicleAssignment change={change} />),
    // After this page a removal is confirmed under the name `ConfirmVehicleRemove`, not
    // `ConfirmRemoveVehicle`.
    RemoveVehicleDVA: change => assigning(<DriverVehicleAssignment change={change} />),
    AssignPrincipalDriver: paired => assigning(<AssignPrincipalDriver {...paired} />),
    // Needs no `AssignmentBloc` around it, as the finished assignment comes in whole as its
    // parameter.
    DriverVehicleAssignmentReview: assigned => <DriverVehicleAssignmentReview {...assigned} />,
  },
};
