import { Bloc } from '../../base/bloc';
import { answerLostMessage, popUpMessageOf } from '../policy_changes/failure_message';
import { type RatePolicyChangeResponse, priced } from '../policy_changes/policy_change_responses';
import { PolicyChangesProvider } from '../policy_changes/policy_changes_provider';
import type { Driver } from '../services/policy_details/driver';
import type { EligibleDiscount } from '../services/vehicles/eligible_discount';
import type { AssignedDriverVehicle } from '../services/vehicles/vehicles_covered';
import {
  AnswerLost,
  addDriver,
  beginAnew,
  editDriver,
  openChange,
  removeDriver,
  storeAssignments,
  storeDiscount,
  withLastDriver,
} from './alter_change';
import { type DriverChange, editedDriver } from './driver_change';
import { DriverDataProvider } from './driver_data_provider';
import type { DriverRequest, AddressCandidate } from './driver_models';

export class CreatePolicyChangeEvent {
  constructor(
    readonly start: Pick<DriverChange, 'driverFlowName' | 'driver' | 'policyNumber' | 'policyState' | 'policyDrivers'>,
    readonly effectiveDate: string | undefined,
  ) {}
}

export class SaveDriverEvent {
  constructor(
    readonly driverRequest: DriverRequest,
    readonly details: {
      unevenMaritalStatus: string | undefined;
      /** The employer's address in one line, where the service has to check it first. */
      address?: string;
    },
  ) {}
}

export class SaveDiscountsEvent {
  constructor(
    readonly eligibleDiscounts: readonly EligibleDiscount[],
    /** Goes on with those of them that an earlier try has stored. */
    readonly withoutTheRest = false,
  ) {}
}

export class RemoveDriverEvent {
  readonly kind = 'RemoveDriverEvent';
}

export class SaveAssignmentsEvent {
  constructor(readonly vehicleDrivers: readonly AssignedDriverVehicle[]) {}
}

/** The partner is a new driver, whose data come next. */
export class ChooseNewPartnerEvent {
  readonly kind = 'ChooseNewPartnerEvent';
}

/** The partner is on the policy, and gets these data or, without any, leaves it. */
export class ChangePartnerEvent {
  constructor(
    readonly partner: Driver,
    readonly driverRequest?: DriverRequest,
  ) {}
}

export class RateChangeEvent {
  readonly kind = 'RateChangeEvent';
}

export type DriverEvent =
  | CreatePolicyChangeEvent
  | SaveDriverEvent
  | SaveDiscountsEvent
  | RemoveDriverEvent
  | SaveAssignmentsEvent
  | ChooseNewPartnerEvent
  | ChangePartnerEvent
  | RateChangeEvent;

export class DriverState {
  constructor(readonly change: DriverChange) {}
}

/** The driver is not saved yet: the customer has to pick the employer's address from these. */
export class LocationValidationSuccessState extends DriverState {
  constructor(
    change: DriverChange,
    readonly candidates: readonly AddressCandidate[],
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

export class DriverErrorState extends DriverState {
  constructor(
    change: DriverChange,
    /** What the service has to say to the customer, if anything. */
    readonly errorMessage?: string,
  ) {
    super(change);
  }
}

export class AnswerLostState extends DriverErrorState {
  constructor(change: DriverChange) {
    super(change, answerLostMessage);
  }
}

const noChange: DriverChange = { driverFlowName: 'ADD_DRIVER', policyDrivers: [], changedDrivers: [], lists: {} };

/** Takes one change of a policy's drivers from its creation to its rating. */
export class DriverBloc extends Bloc<DriverEvent, DriverState> {
  get initialState() {
    return new DriverState(noChange);
  }

  async *mapEventToState(event: DriverEvent) {
    if (event instanceof CreatePolicyChangeEvent) {
      yield await create(event).catch(() => new DriverErrorState(noChange));
      return;
    }
    let { change } = this.state;
    try {
      if (event instanceof SaveDiscountsEvent) change = withoutAnswersTakenBack(change, event);
      if (change.isInDoubt) change = await beginAnew(change);
      yield await advance(change, event);
    } catch (error) {
      yield failure(change, event, error);
    }
  }
}

const create = async ({ start, effectiveDate }: CreatePolicyChangeEvent) =>
  new DriverState(await openChange({ ...noChange, ...start, effectiveDate }));

function failure(change: DriverChange, event: DriverEvent, error: unknown) {
  if (!(error instanceof AnswerLost)) return new DriverErrorState(change, popUpMessageOf(error));
  // The next assignments replace these whole, whatever became of them.
  return new AnswerLostState({ ...change, isInDoubt: !(event instanceof SaveAssignmentsEvent) });
}

async function advance(change: DriverChange, event: DriverEvent): Promise<DriverState> {
  const { policyChangeId, policyNumber, driver } = change;
  if (!policyChangeId || !policyNumber) throw new Error('No change is open');

  if (event instanceof SaveDriverEvent) return addOrEdit(change, event);
  if (event instanceof SaveDiscountsEvent) return updateDiscounts(change, event);
  if (event instanceof RemoveDriverEvent)
    return new DriverState(await removeDriver(change, driver?.driverId, driver?.driverDisplayName));
  if (event instanceof ChooseNewPartnerEvent) return new DriverState({ ...change, partnerChoice: 'ADD_ANOTHER' });
  if (event instanceof ChangePartnerEvent) return new DriverState(await changePartner(change, event));
  if (event instanceof SaveAssignmentsEvent)
    return new DriverState(await storeAssignments(change, event.vehicleDrivers));
  return new GetQuoteSuccessfulState(change, priced(await PolicyChangesProvider.ratePolicyChange(policyChangeId)));
}

async function addOrEdit(change: DriverChange, { driverRequest, details }: SaveDriverEvent) {
  const edited = editedDriver(change);
  if (details.address !== undefined) {
    const { candidates } = await DriverDataProvider.validateAddress(details.address);
    const isConfirmed = edited && candidates.some(({ score }) => score === 100);
    if (!isConfirmed) return new LocationValidationSuccessState(change, candidates);
  }
  const saved = await (edited ? editDriver(change, edited.driverId, driverRequest) : addDriver(change, driverRequest));
  return new DriverState({ ...saved, unevenMaritalStatus: details.unevenMaritalStatus });
}

const storedDiscounts = (change: DriverChange) => change.changedDrivers.at(-1)?.discounts ?? [];

const isAmong = (discounts: readonly EligibleDiscount[], discount: EligibleDiscount) =>
  discounts.some(
    other =>
      other.eligibleDiscountId === discount.eligibleDiscountId &&
      other.selectedOptionValue === discount.selectedOptionValue &&
      other.qualifyingInformation.equals(discount.qualifyingInformation),
  );

/** An earlier try may have stored an answer that the customer has changed since. */
function withoutAnswersTakenBack(change: DriverChange, { eligibleDiscounts }: SaveDiscountsEvent) {
  const stored = storedDiscounts(change);
  const discounts = stored.filter(discount => isAmong(eligibleDiscounts, discount));
  return discounts.length < stored.length ? { ...withLastDriver(change, { discounts }), isInDoubt: true } : change;
}

/** The first failure stops the rest; what was stored before it stays a part of the change. */
async function updateDiscounts(change: DriverChange, event: SaveDiscountsEvent) {
  if (event.withoutTheRest) return new DriverState(change);
  try {
    for (const discount of event.eligibleDiscounts) {
      if (!isAmong(storedDiscounts(change), discount)) change = await storeDiscount(change, discount);
    }
    return new DriverState(change);
  } catch (error) {
    return failure(change, event, error);
  }
}

async function changePartner(
  change: DriverChange,
  { partner: { driverId, driverDisplayName }, driverRequest }: ChangePartnerEvent,
): Promise<DriverChange> {
  if (!driverRequest)
    return { ...(await removeDriver(change, driverId, driverDisplayName)), partnerChoice: 'REMOVE_EXISTING' };
  const { changedDrivers } = await editDriver(change, driverId, driverRequest);
  return { ...change, changedDrivers, partnerChoice: 'EDIT_EXISTING' };
}
