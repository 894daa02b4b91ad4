import { isCalifornia } from '../../policy_changes/pending_change';
import { type DriverChange, isCoupled } from '../driver_change';

/** The way through a driver change. Each rule lists the pages that may follow; the first that is due opens. */
export type NextStep =
  '/addEditDriverDiscounts' | '/maritalStatusInteraction' | '/addRemoveDriverDVA' | '/driverReview';

const firstDue = (pages: Partial<Record<NextStep, boolean>>): NextStep =>
  (Object.keys(pages) as NextStep[]).find(page => pages[page]) ?? '/driverReview';

const statesThatAssign = ['CA', 'DE', 'MN', 'NC', 'NY', 'VA'];

/** These states pair drivers and vehicles anew whenever a driver joins or leaves. */
const needsAssignment = ({ policyState = '', driverFlowName, partnerChoice }: DriverChange) =>
  statesThatAssign.includes(policyState) &&
  (driverFlowName !== 'EDIT_DRIVER' || partnerChoice === 'ADD_ANOTHER' || partnerChoice === 'REMOVE_EXISTING');

const changesCouple = (change: DriverChange) => change.unevenMaritalStatus !== undefined;
const partsCouple = (change: DriverChange) => change.driverFlowName === 'REMOVE_DRIVER' && isCoupled(change.driver);

/** In California a driver who joins or leaves is assigned first, and the partner is asked for after that. */
const asksForPartnerFirst = (change: DriverChange) => !isCalifornia(change) || change.driverFlowName === 'EDIT_DRIVER';

const askedOfNewDrivers = ['GoodStudent', 'DriverTraining', 'Associate', 'StudentAway'];
const askedOfKnownDrivers = [...askedOfNewDrivers, 'AdvancedDriverTraining', 'GroupOccupation'];

function hasDiscountQuestions({ driverFlowName, savedDriver, driver }: DriverChange): boolean {
  const [whose, asked] =
    driverFlowName === 'ADD_DRIVER' ? [savedDriver, askedOfNewDrivers] : [driver, askedOfKnownDrivers];
  return whose?.eligibleDiscounts?.some(({ eligibleDiscountId = '' }) => asked.includes(eligibleDiscountId)) ?? false;
}

export function afterSaving(change: DriverChange): NextStep {
  const isEligible = hasDiscountQuestions(change);
  if (change.savedDriver?.eligibleDiscounts.length) return firstDue({ '/addEditDriverDiscounts': isEligible });
  return firstDue({
    '/maritalStatusInteraction': changesCouple(change) && asksForPartnerFirst(change) && !isEligible,
    '/addRemoveDriverDVA': needsAssignment(change),
  });
}

export const afterDiscounts = (change: DriverChange, { updateFailed = false } = {}) =>
  firstDue({
    '/maritalStatusInteraction': changesCouple(change) && asksForPartnerFirst(change),
    '/addRemoveDriverDVA': needsAssignment(change) && !updateFailed,
  });

export const afterRemoval = (change: DriverChange) =>
  firstDue({
    '/maritalStatusInteraction': partsCouple(change) && asksForPartnerFirst(change),
    '/addRemoveDriverDVA': needsAssignment(change),
  });

export const afterAssignment = (change: DriverChange) =>
  firstDue({ '/maritalStatusInteraction': !change.partnerChoice && (changesCouple(change) || partsCouple(change)) });

export const afterMaritalStatus = (change: DriverChange) =>
  firstDue({ '/addRemoveDriverDVA': needsAssignment(change) && !isCalifornia(change) });
