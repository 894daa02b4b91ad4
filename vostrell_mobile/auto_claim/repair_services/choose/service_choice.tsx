/*
 * Sets up ServiceTypePage for the general choice of a repair service: the shop types the claim
 * offers, a legal text that depends on where the vehicle is, and a report name for each choice.
 * The choosing and what follows it are left to that page.
 */
import { steps } from '../../steps';
import { useAutoClaim } from '../../wizard/auto_claim_page';
import { reportsOf } from '../../wizard/reports';
import { offeredShopTypes, vehicleLocation } from '../offering_rules';
import { ServiceTypePage } from './service_type_page';

const freeChoice = "You're free to choose where you'll get your vehicle repaired.";
/**
 * A legal notice, shown in place of the shorter sentence above and not in addition to it.
 */
const californiaNotice =
  'We are prohibited by law from requiring that repairs be done at a specific automotive repair dealer. You are entitled to select the auto body repair shop to repair damage covered by us. We have recommended an automotive repair dealer that will repair your damaged vehicle. We recommend you contact any other automotive repair dealer you are considering to clarify any questions you may have regarding services and benefits.  If you agree to use our recommended automotive repair dealer, we will cause the damaged vehicle to be restored to its condition prior to the loss at no additional cost to you other than as stated in the insurance policy or as otherwise allowed by law. If you experience a problem with the repair of your vehicle, please contact us immediately for assistance.';

/** How the damage shall be estimated and repaired. */
export function ServiceChoice() {
  const claim = useAutoClaim();
  // Only the exact code "CA" brings up the notice; any other state, or none, gets the general
  // sentence.
  const rights = vehicleLocation(claim).state === 'CA' ? californiaNotice : freeChoice;
  // The text continues after the rights with a space, so both variants have to end as full
  // sentences. The "decide later" option isn't among the offered types, as the page adds it
  // itself, but it needs a report name here like the others.
  return (
    <ServiceTypePage
      introduction={`${rights} We offer several options for estimates.`}
      shopTypes={offeredShopTypes(claim)}
      decideLaterLabel="I'll work with my claims associate or choose later"
      report={reportsOf(steps.screenOf('/autoClaimServiceChoice'))}
      choiceReports={{
        bastrynAuto: 'BASTRYNAutoSelected',
        driveIn: 'DriveInSelected',
        decideLater: 'WorkWithAssociateSelected',
      }}
    />
  );
}
