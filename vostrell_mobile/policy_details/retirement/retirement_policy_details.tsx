/*
 * Shows one retirement plan, loaded by its display number when the page opens and again on retry.
 * The loading switch passes the plan on once it is there, and the plan is laid out as sections
 * with rules between them: names, balances, contributions, rate of return and investments. Parts
 * the service left out are mostly dropped, while the rate of return stays and explains itself.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { LoadingSwitch } from '../../../vostrell_ui/notices/loading_switch';
import { Copy, VLText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { ButtonToWebpage } from '../../common/elements/button_to_webpage';
import { feedbackLink } from '../../common/feedback_link';
import type { Agreement } from '../../services/policies/agreement';
import { DetailsFrame } from '../details_frame';
import { ButtonRow, Divided, Line } from '../tile_elements';
import { type Item, balanceItems, hasBalanceDetails } from './balance_items';
import { InvestmentsSection } from './investments_section';
import { RateOfReturnSection } from './rate_of_return_section';
import type { RetirementPlanDetails } from './retirement_plan_details';
import { RetirementPlanDetailsBloc, RetirementPlanDetailsLoadData } from './retirement_plan_details_bloc';
import { AccountItem, Section } from './section';

/** The page of one retirement plan. */
export function RetirementPolicyDetails({ agreement: { displayNumber } }: { agreement: Agreement }) {
  const bloc = useBloc(RetirementPlanDetailsBloc);
  // void keeps the effect from returning a value, which React would take for a cleanup function.
  useEffect(() => void bloc.add(new RetirementPlanDetailsLoadData(displayNumber)), [bloc, displayNumber]);
  return (
    <DetailsFrame pageTitle="Retirement plan details">
      <LoadingSwitch
        state={useBlocState(bloc)}
        onRetry={() => bloc.add(new RetirementPlanDetailsLoadData(displayNumber))}
      >
        {plan => <Plan plan={plan} />}
      </LoadingSwitch>
    </DetailsFrame>
  );
}

function Plan({ plan }: { plan: RetirementPlanDetails }) {
  // One known amount is enough for the section to appear; AccountItems then skips the one that is
  // missing.
  const contributions: Item[] = [
    ['Pre-tax deferral', plan.contributions?.preTaxContribution],
    ['Roth Contribution', plan.contributions?.rothContribution],
  ];
  // Conditions for whole sections stand here and not inside the sections, because Divided counts a
  // component as a child even if it renders nothing, and would draw a rule for it.
  return (
    <>
      <Divided>
        <View style={styles.name}>
          <Line label="Plan name" value={plan.planName} />
          <Line label="Plan number" value={plan.policyNumber} />
        </View>
        <AccountDetailsSection plan={plan} />
        {contributions.some(([, value]) => value !== undefined) && (
          <Section title="Contributions">
            <AccountItems items={contributions} />
          </Section>
        )}
        <RateOfReturnSection returns={plan.rorTabs} />
        {plan.assetBreakdown.length > 0 && <InvestmentsSection assets={plan.assetBreakdown} />}
      </Divided>
      <ButtonRow isCentered>
        <ButtonToWebpage
          text="Feedback"
          pageName="Retirement policy details"
          url={feedbackLink()}
          color={VLColors.blue}
        />
      </ButtonRow>
    </>
  );
}

/**
 * Both sections come from a single child of Divided, so no rule separates the total from its
 * details. The second needs more than a balanceDetails object: at least one amount other than the
 * two current values must be present. The total keeps its size whatever the system's font scale,
 * as its multiplier is capped at 1.
 */
function AccountDetailsSection({ plan }: { plan: RetirementPlanDetails }) {
  const { asOfDate, totalBalance = '', balanceDetails, displayVestedBalance } = plan;
  return (
    <>
      <Section>
        <VLText role="heading" style={styles.title}>
          Total balance
          {asOfDate && <Copy text={`  (as of ${asOfDate})`} fontSize={14} />}
        </VLText>
        <Copy text={totalBalance} color={VLColors.blue} fontSize={40} maxFontSizeMultiplier={1} />
      </Section>
      {balanceDetails && hasBalanceDetails(balanceDetails) && (
        <Section title="Balance details">
          <AccountItems items={balanceItems(balanceDetails, displayVestedBalance)} />
        </Section>
      )}
    </>
  );
}

/**
 * Only undefined hides a row; an amount of zero that gets this far is shown. Labels are the keys,
 * so they must be unique within one list.
 */
const AccountItems = ({ items }: { items: readonly Item[] }) =>
  items.map(([label, value]) => value !== undefined && <AccountItem key={label} label={label} value={value} />);

const styles = StyleSheet.create({ name: { paddingBottom: 8 }, title: { color: VLColors.blue, fontSize: 20 } });
