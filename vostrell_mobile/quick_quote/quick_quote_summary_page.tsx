/*
 * Shows a rated quote: the present and the estimated monthly premium, the policy number, and the
 * policy's vehicles with the new one added. The figures and vehicles arrive as props, so the page
 * does not draw from the bloc's state. It takes the bloc for leaving: to discard the policy change
 * opened for rating and to learn where the customer came from. "Done" and back leave the quote
 * altogether, while "Edit quote" returns to the vehicle page.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../base/bloc_react';
import { navigator } from '../../base/navigator';
import { BackSwipe } from '../../platform/screen/back_swipe';
import { Copy, HelperText, PageHeader, VLText } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { WizardPage } from '../common/pages/wizard_page';
import { CostBox, Trend } from '../policy_changes/review/cost_box';
import { Fact } from '../policy_changes/review/fact';
import { vehicleText } from '../policy_changes/vehicle_text';
import type { AmountCurrency } from '../services/billing/amount_currency';
import { CheckCostChange } from '../services/policies/cost_change';
import { goBackTo } from '../services/session';
import type { VehicleTrailerCovered } from '../services/vehicles/vehicle_trailer_covered';
import { QuickQuoteBloc, type QuotedVehicle, type Quote } from './quick_quote_bloc';

/** What the policy costs now, and what it would cost. However the page is left, the quote is discarded. */
export function QuickQuoteSummaryPage({ policy, replaced, vehicle, premium }: Quote) {
  // The same bloc that the vehicle page uses, handed over by the route; its state still holds the
  // id of the change to discard.
  const flow = useBloc(QuickQuoteBloc);
  const current = monthly(premium?.previousMonthlyPremium);
  // A missing premium gives "$" for either text. Both texts also go to
  // `CheckCostChange.costIncreased`, so a new wording in `monthly` reaches that comparison too.
  const estimated = monthly(premium?.newMonthlyPremium);

  // Also serves the page's back action. `discard` runs with its defaults and so reports the quote
  // counter too.
  function done() {
    flow.discard();
    // `returnRouteName` depends on the bloc's fixed `start`, not on its state, so it can be read
    // after `discard`.
    goBackTo(flow.returnRouteName);
  }
  // Goes back to the vehicle page, whose "Continue" sends a new rating event. That opens another
  // policy change, so the one behind this quote has no further use.
  function edit() {
    goBackTo('/quickQuoteVehicle');
    flow.discard();
  }

  // The vehicle marked "(REMOVE)" is found by object identity: `replaced` must be the very element
  // of `policy.vehicles`, as a copy with equal fields would get no mark.
  return (
    <BackSwipe onSwipe={navigator.back}>
      <WizardPage
        pageTitle="Auto policy quote"
        color={VLColors.blue}
        insets={styles.page}
        secondaryButton={{ text: 'Edit quote', onPressed: edit }}
        continueText="Done"
        onContinue={done}
        onBack={done}
      >
        <View>
          <PageHeader text={replaced ? 'Replace vehicle' : 'Add vehicle'} />
          <Copy text="Here's your quote." color={VLColors.black} fontSize={20} style={styles.centered} />
        </View>
        <Premium label="CURRENT PREMIUM" text={current} />
        <Premium
          label="NEW ESTIMATED PREMIUM *"
          text={estimated}
          hasIncreased={CheckCostChange.costIncreased(estimated, current)}
        />
        <HelperText text="* Estimated premium subject to change based on other factors." />
        <Fact label="Policy number" value={policy.policyNumber} />
        <View style={styles.vehicles}>
          <Copy text="Vehicles" color={VLColors.blue} fontWeight="700" />
          {policy.vehicles.map((insured, index) => (
            <VLText key={index} style={styles.vehicle}>
              {described(insured)}
              {insured === replaced && <Copy text=" (REMOVE)" color={VLColors.redAccent} />}
            </VLText>
          ))}
          <Copy text={`${described(vehicle)} (ADD)`} fontWeight="700" style={styles.vehicle} />
        </View>
      </WizardPage>
    </BackSwipe>
  );
}

/**
 * An amount of 84.5 becomes "$84.50 per month" and 0 becomes "$0.00 per month"; a missing amount
 * leaves the bare "$".
 */
const monthly = (premium: AmountCurrency | undefined) =>
  premium?.amount === undefined ? '$' : `$${premium.amount.toFixed(2)} per month`;

/**
 * Insured and new vehicles go through one formatter, which expects the make under the name
 * `fullMake`.
 */
const described = ({ year, make, model }: QuotedVehicle | VehicleTrailerCovered) =>
  vehicleText({ year, fullMake: make, model });

/**
 * The current premium gives no `hasIncreased`, so `Trend` receives undefined there rather than
 * false.
 */
const Premium = ({ label, text, hasIncreased }: { label: string; text: string; hasIncreased?: boolean }) => (
  <CostBox>
    <Copy text={label} color={VLColors.blue} fontWeight="700" style={styles.centered} />
    <View style={styles.amount}>
      <Copy text={text} color={VLColors.black} fontSize={24} style={styles.price} />
      <Trend hasIncreased={hasIncreased} />
    </View>
  </CostBox>
);

/**
 * `price` may shrink because React Native does not shrink row items by default, and a long premium
 * text would push the trend sign out of the box.
 */
const styles = StyleSheet.create({
  page: { padding: 20, gap: 16 },
  centered: { textAlign: 'center' },
  price: { flexShrink: 1, textAlign: 'center' },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  vehicles: { gap: 4 },
  vehicle: { fontSize: 18, color: VLColors.black },
});
