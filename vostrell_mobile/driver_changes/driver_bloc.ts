/*
 * Carries a change of a policy's drivers through its steps, each of them an event that ends in a
 * new state or a Failure. CreatePolicyChange has to come first, because the other events need the
 * policyChangeId that it brings. The change travels in the bloc's state: a step takes it, has the
 * service called and hands on an extended copy. When an answer is lost, the change is marked as in
 * doubt, and the next event then has it begun anew before its own step runs.
 */
import { Bloc, Failure } from '../../base/bloc';
import {
  answerLostMessage,
  generalChangeMessage,
  popUpMessageOf,
  stepFailureMessage,
} from '../policy_changes/failure_message';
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

export class CreatePolicyChange {
  constructor(
    readonly start: Pick<DriverChange, 'driverFlowName' | 'driver' | 'policyNumber' | 'policyState' | 'policyDrivers'>,
    readonly effectiveDate: string | undefined,
  ) {}
}

export class SaveDriver {
  constructor(
    readonly driverRequest: DriverRequest,
    readonly details: {
      /**
       * The key is required even when there is no value, because each save replaces what an
       * earlier one left in the change.
       */
      unevenMaritalStatus: string | undefined;
      /** The employer's address in one line, where the service has to check it first. */
      address?: string;
    },
  ) {}
}

export class SaveDiscounts {
  constructor(
    readonly eligibleDiscounts: readonly EligibleDiscount[],
    /** Goes on with those of them that an earlier try has stored. */
    readonly withoutTheRest = false,
  ) {}
}

export class RemoveChosenDriver {
  /**
   * TypeScript compares classes by their structure, and without a member of its own this class
   * would accept any other event in its place.
   */
  readonly kind = 'RemoveChosenDriver';
}

export class SaveAssignments {
  constructor(readonly vehicleDrivers: readonly AssignedDriverVehicle[]) {}
}

/** The partner is a new driver, whose data come next. */
export class ChooseNewPartner {
  readonly kind = 'ChooseNewPartner';
}

/** The partner is on the policy, and gets these data or, without any, leaves it. */
export class ChangePartner {
  constructor(
    readonly partner: Driver,
    readonly driverRequest?: DriverRequest,
  ) {}
}

export class RateDriverChange {
  readonly kind = 'RateDriverChange';
}

export type DriverEvent =
  | CreatePolicyChange
  | SaveDriver
  | SaveDiscounts
  | RemoveChosenDriver
  | SaveAssignments
  | ChooseNewPartner
  | ChangePartner
  | RateDriverChange;

export interface DriverState {
  readonly change: DriverChange;
  /** The driver is not saved yet: the customer has to pick the employer's address from these. */
  readonly candidates?: readonly AddressCandidate[];
  /**
   * Present just in the state that follows a rating. States are built whole rather than merged, so
   * the next event drops it again, as it does the candidates.
   */
  readonly rated?: RatePolicyChangeResponse;
}

export const pullToRetry =
  'Our system must be down temporarily. Please swipe down to try again now or Press cancel to try again later.';

const discountsNotStored =
  'We were unable to update this information. You may Cancel and try again or Continue without the update.';

/**
 * It has no policyChangeId, so steps sent before a change is open end in a Failure. It is also the
 * base of each new change, which therefore starts without the drivers and lists of the one before.
 */
const noChange: DriverChange = { driverFlowName: 'ADD_DRIVER', policyDrivers: [], changedDrivers: [], lists: {} };

/** Takes one change of a policy's drivers from its creation to its rating. */
export class DriverBloc extends Bloc<DriverEvent, DriverState> {
  get initialState(): DriverState {
    return { change: noChange };
  }

  /**
   * `change` is reassigned after each step that succeeded, so the catch block hands on the
   * progress made up to the error.
   */
  async *mapEventToState(event: DriverEvent): AsyncIterable<DriverState | Failure> {
    if (event instanceof CreatePolicyChange) return yield* create(event);
    let { change } = this.state;
    try {
      // This has to run before the doubt is checked, because taking back a stored answer itself
      // puts the change in doubt.
      if (event instanceof SaveDiscounts) change = withoutAnswersTakenBack(change, event);
      // If this throws, `change` is still the old one with its mark, and the next event tries
      // again.
      if (change.isInDoubt) change = await beginAnew(change);
      if (!change.policyChangeId) throw new Error('No change is open');
      if (event instanceof SaveDiscounts) {
        // The first failure stops the rest; what was stored before it stays a part of the change.
        for (const discount of discountsToStore(change, event)) change = await storeDiscount(change, discount);
        yield { change };
      } else {
        yield await advance(change, event);
      }
    } catch (error) {
      // The next assignments replace these whole, whatever became of them.
      if (error instanceof AnswerLost) change = { ...change, isInDoubt: !(event instanceof SaveAssignments) };
      // The state goes out before the Failure so that a newly begun change, the discounts stored
      // so far or the mark of doubt is kept. When the second of three discounts fails, for
      // example, the first is already in this state.
      yield { change };
      yield new Failure(failureMessage(event, error), error);
    }
  }
}

/**
 * Yields no state on failure, so whatever change the bloc held before stays as it was.
 */
async function* create({ start, effectiveDate }: CreatePolicyChange) {
  try {
    yield { change: await openChange({ ...noChange, ...start, effectiveDate }) };
  } catch (error) {
    yield new Failure(stepFailureMessage(error), error);
  }
}

/**
 * A lost answer is checked first, even for discounts, because the customer must not be told that
 * nothing was stored when that is unknown. For the other events the service's own words win over
 * the general text.
 */
function failureMessage(event: DriverEvent, error: unknown) {
  if (error instanceof AnswerLost) return answerLostMessage;
  if (event instanceof SaveDiscounts) return discountsNotStored;
  return popUpMessageOf(error) ?? (event instanceof RateDriverChange ? pullToRetry : generalChangeMessage);
}

/**
 * CreatePolicyChange and SaveDiscounts are dealt with by the caller and do not get here. The last
 * line takes whatever is left as a rating, so a new kind of event needs a branch above it.
 */
async function advance(change: DriverChange, event: DriverEvent): Promise<DriverState> {
  const { policyChangeId = '', driver } = change;
  if (event instanceof SaveDriver) return addOrEdit(change, event);
  if (event instanceof RemoveChosenDriver)
    return { change: await removeDriver(change, driver?.driverId, driver?.driverDisplayName) };
  // Makes no call of its own. The choice makes editedDriver give none, so the next SaveDriver adds
  // a driver instead of editing the first one again.
  if (event instanceof ChooseNewPartner) return { change: { ...change, partnerChoice: 'ADD_ANOTHER' } };
  if (event instanceof ChangePartner) return { change: await changePartner(change, event) };
  if (event instanceof SaveAssignments) return { change: await storeAssignments(change, event.vehicleDrivers) };
  return { change, rated: priced(await PolicyChangesProvider.ratePolicyChange(policyChangeId)) };
}

async function addOrEdit(change: DriverChange, { driverRequest, details }: SaveDriver) {
  const edited = editedDriver(change);
  // A new driver always goes back to the page with the candidates, even with one that scores 100
  // or with none. For an edited driver a score of 100 is enough to save at once. After a choice
  // the page sends the event again without an address, which skips this check.
  if (details.address !== undefined) {
    const { candidates } = await DriverDataProvider.validateAddress(details.address);
    const isConfirmed = edited && candidates.some(({ score }) => score === 100);
    if (!isConfirmed) return { change, candidates };
  }
  const saved = await (edited ? editDriver(change, edited.driverId, driverRequest) : addDriver(change, driverRequest));
  return { change: { ...saved, unevenMaritalStatus: details.unevenMaritalStatus } };
}

/**
 * Discounts belong to the driver changed last, and there are none while no driver has been
 * changed.
 */
const storedDiscounts = (change: DriverChange) => change.changedDrivers.at(-1)?.discounts ?? [];

/**
 * The identifier alone is not enough: GoodStudent stored as 'true' does not match GoodStudent
 * answered with 'false', nor the same answer with other qualifying information.
 */
const isAmong = (discounts: readonly EligibleDiscount[], discount: EligibleDiscount) =>
  discounts.some(
    other =>
      other.eligibleDiscountId === discount.eligibleDiscountId &&
      other.selectedOptionValue === discount.selectedOptionValue &&
      other.qualifyingInformation.equals(discount.qualifyingInformation),
  );

/** An earlier try may have stored an answer that the customer has changed since. */
function withoutAnswersTakenBack(change: DriverChange, { eligibleDiscounts }: SaveDiscounts) {
  const stored = storedDiscounts(change);
  const discounts = stored.filter(discount => isAmong(eligibleDiscounts, discount));
  // With GoodStudent and StudentAway stored and just GoodStudent still answered alike, 1 < 2: the
  // last driver keeps one discount and the change has to begin anew, which leaves the other out.
  // If all still match, the same object comes back and nothing is repeated.
  return discounts.length < stored.length ? { ...withLastDriver(change, { discounts }), isInDoubt: true } : change;
}

/**
 * Answers already stored are left out, so a retry after the second of three failed sends the
 * second and third.
 */
const discountsToStore = (change: DriverChange, { eligibleDiscounts, withoutTheRest }: SaveDiscounts) =>
  withoutTheRest ? [] : eligibleDiscounts.filter(discount => !isAmong(storedDiscounts(change), discount));

async function changePartner(
  change: DriverChange,
  { partner: { driverId, driverDisplayName }, driverRequest }: ChangePartner,
): Promise<DriverChange> {
  if (!driverRequest)
    return { ...(await removeDriver(change, driverId, driverDisplayName)), partnerChoice: 'REMOVE_EXISTING' };
  // Just the list of changed drivers is taken over. The other fields, savedDriver among them, stay
  // as they were before the partner was edited.
  const { changedDrivers } = await editDriver(change, driverId, driverRequest);
  return { ...change, changedDrivers, partnerChoice: 'EDIT_EXISTING' };
}
