/*
 * Shows the last page of a vehicle's removal: the vehicle that leaves and the new cost. The change
 * and its latest rating come in as plain data, so the page needs no holder of its own. The premium
 * passes through `writtenOut`, which swaps the text of three amounts for one made from the number,
 * before `NewCoverageCost` gets it.
 */
import { ChangeReviewPage } from '../../policy_changes/review/change_review_page';
import { NewCoverageCost } from '../../policy_changes/review/new_coverage_cost';
import { vehicleText } from '../../policy_changes/vehicle_text';
import type { AmountCurrency } from '../../services/billing/amount_currency';
import type { PolicyChangePremium } from '../../services/policies/issue_policy_change_response';
import type { VehicleChangeToAssign } from '../assignment/change_to_assign';
import { LeavingVehicle } from './leaving_vehicle';
import { steps } from './steps';

export interface RatedRemoval {
  change: VehicleChangeToAssign;
  /** The latest rating: that of the removal, or that of the assignment of drivers after it. */
  ratedChange?: { premium?: PolicyChangePremium; effectiveDate?: string };
}

/**
 * Without a rating `ratedChange` falls back to `{}`, so the premium and the day are both
 * undefined, and `writtenOut` is not called. The screen name is looked up under
 * `ConfirmRemoveVehicle` whichever route led here; both names have the same title in `steps`.
 */
export const ConfirmVehicleRemove = ({ change, ratedChange: { premium, effectiveDate } = {} }: RatedRemoval) => (
  <ChangeReviewPage
    pageTitle="Policy Changes"
    heading="Confirm remove vehicle"
    progress={95}
    change={change}
    pageName={steps.screenOf('ConfirmRemoveVehicle', { change })}
    onBack={() => false}
    actionCaptured={`Removed Vehicle (${vehicleText(change.existingVehicle)})`}
    success={{ name: 'RemoveVehicleSuccess', screen: 'Remove a Vehicle - Success' }}
  >
    <LeavingVehicle vehicle={change.existingVehicle} />
    <NewCoverageCost premium={premium && writtenOut(premium)} effectiveDate={effectiveDate} />
  </ChangeReviewPage>
);

/**
 * A missing amount stays undefined. An amount of 1464 that comes without a text gets one from
 * `formatted`, and the page shows $1,464.00.
 */
const withText = (money: AmountCurrency | undefined) => money?.copyWith({ displayAmount: money.formatted });

/** Of a removal's premium the numbers count, not the service's texts. */
const writtenOut = (premium: PolicyChangePremium) =>
  premium.copyWith({
    changeInCost: withText(premium.changeInCost),
    newMonthlyPremium: withText(premium.newMonthlyPremium),
    newPolicyFullTermPremium: withText(premium.newPolicyFullTermPremium),
  });
