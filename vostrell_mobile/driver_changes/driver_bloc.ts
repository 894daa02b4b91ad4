import { Bloc } from '../../base/bloc';
import { popUpMessageOf } from '../policy_changes/failure_message';
import type { DriversAndVehicles } from '../policy_changes/drivers_and_vehicles';
import type { RatePolicyChangeResponse } from '../policy_changes/policy_change_responses';
import { PolicyChangesProvider } from '../policy_changes/policy_changes_provider';
import type { Driver } from '../services/policy_details/driver';
import type { IssuePolicyChangeResponse } from '../services/policies/issue_policy_change_response';
import type { EligibleDiscount } from '../services/vehicles/eligible_discount';
import type { AssignedDriverVehicle } from '../services/vehicles/vehicles_covered';
import { type ChangedDriver, type DriverChange, editedDriver, getDriverDisplayName } from './driver_change';
import { DriverDataProvider } from './driver_data_provider';
import type { DriverRequest, LocationCandidates } from './driver_models';

export class CreatePolicyChangeEvent {
  constructor(
    readonly start: Pick<DriverChange, 'driverFlowName' | 'driver' | 'policyNumber' | 'policyState' | 'policyDrivers'>,
    readonly effectiveDate: string | undefined,
  ) {}
}

export class AddEditDriverSubmitEvent {
  constructor(
    readonly driverRequest: DriverRequest,
    readonly details: {
      marriedSelectedChoice: string | undefined;
      /** The employer's address in one line, where the service has to check it first. */
      address?: string;
    },
  ) {}
}

export class UpdateAddEditDriverDiscountsEvent {
  constructor(readonly eligibleDiscounts: readonly EligibleDiscount[]) {}
}

export class RemoveDriverEvent {
  readonly kind = 'RemoveDriverEvent';
}

export class AssignDvaDriverFlowEvent {
  constructor(readonly vehicleDrivers: readonly AssignedDriverVehicle[]) {}
}

/** The partner is a new driver, whose data come next. */
export class SaveChoiceSelectedEvent {
  readonly kind = 'SaveChoiceSelectedEvent';
}

/** The partner is on the policy, and gets these data or, without any, leaves it. */
export class MaritalStatusFlowSubmitEvent {
  constructor(
    readonly partner: Driver,
    readonly driverRequest?: DriverRequest,
  ) {}
}

export class IssueQuoteChangeEvent {
  readonly kind = 'IssueQuoteChangeEvent';
}

export class SubmitPolicyIssueChangeEvent {
  readonly kind = 'SubmitPolicyIssueChangeEvent';
}

export type DriverEvent =
  | CreatePolicyChangeEvent
  | AddEditDriverSubmitEvent
  | UpdateAddEditDriverDiscountsEvent
  | RemoveDriverEvent
  | AssignDvaDriverFlowEvent
  | SaveChoiceSelectedEvent
  | MaritalStatusFlowSubmitEvent
  | IssueQuoteChangeEvent
  | SubmitPolicyIssueChangeEvent;

export class DriverState {
  constructor(readonly change: DriverChange) {}
}

/** The driver is not saved yet: the customer has to pick the employer's address from these. */
export class LocationValidationSuccessState extends DriverState {
  constructor(
    change: DriverChange,
    readonly candidates: readonly LocationCandidates[],
  ) {
    super(change);
  }
}

export class GetQuoteSuccessfulState extends DriverState {
  constructor(
    change: DriverChange,
    readonly rated: RatePolicyChangeResponse,
  ) {
    super(change);
  }
}

export class IssuePolicyChangeSuccessfulState extends DriverState {
  constructor(
    change: DriverChange,
    readonly issued: IssuePolicyChangeResponse,
  ) {
    super(change);
  }
}

export class DriverErrorState extends DriverState {
  constructor(
    change: DriverChange,
    /** What the service has to say to the customer, if anything. */
    readonly errorMessage?: string,
  ) {
    super(change);
  }
}

const noChange: DriverChange = { driverFlowName: 'ADD_DRIVER', policyDrivers: [], changedDrivers: [], lists: {} };

/** Takes one change of a policy's drivers from its creation to its issue. */
export class DriverBloc extends Bloc<DriverEvent, DriverState> {
  get initialState() {
    return new DriverState(noChange);
  }

  async *mapEventToState(event: DriverEvent) {
    if (event instanceof CreatePolicyChangeEvent) {
      yield await create(event).catch(() => new DriverErrorState(noChange));
    } else {
      const { change } = this.state;
      yield await advance(change, event).catch(error => new DriverErrorState(change, popUpMessageOf(error)));
    }
  }
}

async function create({ start, effectiveDate }: CreatePolicyChangeEvent) {
  const { policyNumber } = start;
  if (!policyNumber || !effectiveDate) throw new Error('The policy cannot be changed');
  const { policyChangeId } = await PolicyChangesProvider.createPolicyChange({ policyNumber, effectiveDate });
  return new DriverState({ ...noChange, ...start, policyChangeId });
}

async function advance(change: DriverChange, event: DriverEvent): Promise<DriverState> {
  const { policyChangeId, policyNumber } = change;
  if (!policyChangeId || !policyNumber) throw new Error('No change is open');

  if (event instanceof AddEditDriverSubmitEvent) return addOrEdit(change, event);
  if (event instanceof UpdateAddEditDriverDiscountsEvent) return new DriverState(await updateDiscounts(change, event));
  if (event instanceof RemoveDriverEvent) return new DriverState(await remove(change, change.driver));
  if (event instanceof SaveChoiceSelectedEvent) return new DriverState({ ...change, choiceSelected: 'ADD_ANOTHER' });
  if (event instanceof MaritalStatusFlowSubmitEvent) return new DriverState(await changePartner(change, event));
  if (event instanceof AssignDvaDriverFlowEvent) {
    await DriverDataProvider.updateDriverVehicleAssignmentForDriver(change, event.vehicleDrivers);
    return new DriverState(change);
  }
  if (event instanceof IssueQuoteChangeEvent) {
    const rated = await PolicyChangesProvider.fetchQuoteChange(policyChangeId);
    // Without a price there is nothing to confirm.
    return rated.premium ? new GetQuoteSuccessfulState(change, rated) : new DriverErrorState(change);
  }
  const issued = await PolicyChangesProvider.fetchIssuePolicyChangeData({ policyChangeId, policyNumber });
  return new IssuePolicyChangeSuccessfulState(change, issued);
}

async function addOrEdit(change: DriverChange, { driverRequest, details }: AddEditDriverSubmitEvent) {
  const edited = editedDriver(change);
  if (details.address !== undefined) {
    const { candidates } = await DriverDataProvider.validateAddress(details.address);
    const isConfirmed = edited && candidates.some(({ score }) => score === 100);
    if (!isConfirmed) return new LocationValidationSuccessState(change, candidates);
  }
  const { driverResponse: savedDriver, ...lists } = await (edited
    ? DriverDataProvider.editDriver(change, edited.driverId, driverRequest)
    : DriverDataProvider.addDriver(change, driverRequest));
  const changed: ChangedDriver = {
    action: edited ? 'Updated' : 'Added',
    driverId: (edited ?? savedDriver).driverId,
    name: getDriverDisplayName(savedDriver.person ?? driverRequest.person),
  };
  const { marriedSelectedChoice } = details;
  return new DriverState({ ...withChanged(change, changed, lists), savedDriver, marriedSelectedChoice });
}

/** The answers are those of the driver who was saved last. The first refusal stops the rest. */
async function updateDiscounts(change: DriverChange, { eligibleDiscounts }: UpdateAddEditDriverDiscountsEvent) {
  const driver = change.changedDrivers.at(-1)!;
  const discounts: EligibleDiscount[] = [];
  for (const discount of eligibleDiscounts) {
    discounts.push(await DriverDataProvider.updateEligibleDiscounts(change, driver.driverId ?? 0, discount));
  }
  return { ...change, changedDrivers: [...change.changedDrivers.slice(0, -1), { ...driver, discounts }] };
}

async function remove(change: DriverChange, driver: Driver | undefined) {
  const { driverId, driverDisplayName = '' } = driver ?? {};
  const lists = await DriverDataProvider.removeDriver(change, driverId);
  return withChanged(change, { action: 'Removed', driverId, name: driverDisplayName }, lists);
}

async function changePartner(
  change: DriverChange,
  { partner, driverRequest }: MaritalStatusFlowSubmitEvent,
): Promise<DriverChange> {
  if (!driverRequest) return { ...(await remove(change, partner)), choiceSelected: 'REMOVE_EXISTING' };
  const { driverId } = partner;
  const { driverResponse } = await DriverDataProvider.editDriver(change, driverId, driverRequest);
  const name = getDriverDisplayName(driverResponse.person ?? driverRequest.person);
  return { ...withChanged(change, { action: 'Updated', driverId, name }), choiceSelected: 'EDIT_EXISTING' };
}

const withChanged = (change: DriverChange, driver: ChangedDriver, lists: DriversAndVehicles = change.lists) => ({
  ...change,
  changedDrivers: [...change.changedDrivers, driver],
  lists,
});
