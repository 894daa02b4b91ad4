/*
 * Pages for customers who may already have a repair shop. OwnShopQuestion asks, resets the service
 * choices and opens the step that next_step.ts picks. A customer with a shop then comes to
 * OwnShopEstimateChoice if there is a drive-in offering, and otherwise to OwnShopEstimateInfo.
 * From the latter the claim goes on to the rental car, or is submitted there when no rental is
 * offered.
 */
import { useBloc } from '../../../../base/bloc_react';
import { type YesNo, VLYesNo } from '../../../../vostrell_ui/choices/yes_no';
import { useVLForm } from '../../../../vostrell_ui/forms/form';
import { Label } from '../../../../vostrell_ui/forms/label';
import { DragToSubmit } from '../../../claims/wizard/drag_to_submit';
import { useSend } from '../../../common/use_send';
import { AutoClaimBloc } from '../../auto_claim_bloc';
import { stepAfterOwnShopQuestion } from '../../next_step';
import { steps } from '../../steps';
import { useAutoClaim } from '../../wizard/auto_claim_page';
import { reportsOf } from '../../wizard/reports';
import { hasRentalCarOffering } from '../offering_rules';
import { ServicePage } from '../service_page';
import { ResetServiceChoices } from '../state/services_events';
import { useServices } from '../use_services';
import { Introduction, ServiceTypePage, estimatesTitle } from './service_type_page';

/** In Minnesota and Rhode Island only a customer who has no shop yet is referred to one. */
export function OwnShopQuestion() {
  const form = useVLForm<{ haveSelectedShop: YesNo }>();
  const send = useSend(useBloc(AutoClaimBloc));
  const report = reportsOf(steps.screenOf('/autoClaimServiceUsersChoiceMNRIRoute'));

  const onContinue = async () => {
    // Only "yes" counts as having a shop; any other value is taken and reported as no.
    const hasShop = form.getValues().haveSelectedShop === 'yes';
    // Awaited first, since the next step is worked out from the claim that comes back and not from
    // one read at render time. If it fails, nothing is reported and no page opens.
    const claim = await send(new ResetServiceChoices());
    report(hasShop ? 'hasMNorRIUserShopSelectedYES' : 'hasMNorRIUserShopSelectedNO');
    // With a shop, a drive-in offering decides between the page with a choice and the one that
    // only informs. Without a shop, the customer joins the general service choice.
    steps.open(stepAfterOwnShopQuestion(claim, hasShop));
  };
  return (
    <ServicePage pageTitle={estimatesTitle} form={form} onContinue={onContinue}>
      <Introduction text="You have the legal right to choose your repair shop. Your policy will cover the reasonable costs of repairing your vehicle to its pre-accident condition no matter where repairs are made." />
      <Label labelText="Have you selected a repair shop?" helperText="If not, select No and we'll give you a referral.">
        <VLYesNo {...form.field('haveSelectedShop')} />
      </Label>
    </ServicePage>
  );
}

/** For a customer with a shop, where a drive-in can give the estimate. */
export const OwnShopEstimateChoice = () => (
  <ServiceTypePage
    introduction={
      "You're free to choose where to get your vehicle repaired, but you will need an estimate. These are your options to receive an estimate.\n  \nIf you decide later that you'd like a referral for a repair shop, contact your claims associate."
    }
    shopTypes={['driveIn']}
    decideLaterLabel="I'll work with my claims associate or decide later"
    report={reportsOf(steps.screenOf('/autoClaimServiceTypeChoiceMNRIRoute'))}
  />
);

/** For a customer with a shop, where there is nothing to choose. */
export function OwnShopEstimateInfo() {
  // Decides how the page ends: with a rental offering "Continue" leads to the rental page, and
  // without one a drag bar submits the claim.
  const offersRental = hasRentalCarOffering(useAutoClaim());
  const services = useServices();
  const report = reportsOf(steps.screenOf('/autoClaimServiceTypeInfoMNRIRoute'));

  // There is nothing to choose here, so continuing counts as deciding later. That is recorded
  // before the rental page opens.
  const onContinue = async () => {
    await services.decideLater();
    await services.openRentalPage();
  };
  // The report goes out before the submission, so it counts attempts, including those that fail.
  // Deciding later is awaited before the claim is submitted.
  const onSubmit = async () => {
    report('AutoClaimOnlySubmitted');
    await services.decideLater();
    await services.submitClaimAlone();
  };
  // No form is passed, as the page asks nothing. An undefined bottom bar leaves the bottom of the
  // page to ServicePage.
  return (
    <ServicePage
      pageTitle={estimatesTitle}
      onContinue={onContinue}
      bottomBar={offersRental ? undefined : <DragToSubmit onSubmit={onSubmit} />}
    >
      <Introduction
        text={
          "Work with your claims associate to discuss your options for an estimate.\n  \nIf you decide later that you'd like a referral for a repair shop, your claims associate also can help you with that."
        }
      />
    </ServicePage>
  );
}
