import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../base/bloc_react';
import { DateFormatter } from '../../../base/date_formatter';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { VLListDivider } from '../../../vostrell_ui/frame/list_divider';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { WizardPage } from '../../common/pages/wizard_page';
import { GetTemporaryIdCard, IdCardsBloc } from '../../policies/id_cards/id_cards_bloc';
import { policiesPages } from '../../policies/pages';
import { CheckCostChange } from '../../services/policies/cost_change';
import type { IssuePolicyChangeResponse } from '../../services/policies/issue_policy_change_response';
import type { VehiclesCovered } from '../../services/vehicles/vehicles_covered';
import { returnToPolicy } from '../leave_change';
import { type PendingChange, reportChange } from '../pending_change';
import { CostBox, CostRow, perMonth } from './cost_box';
import { Fact } from './fact';

/** What only some kinds of change show. */
export interface Extras {
  showsNextBill?: boolean;
  /** The vehicle that joined the policy, which a temporary ID card is offered for. */
  newVehicle?: VehiclesCovered;
}

interface IssuedProps extends Extras {
  issued: IssuePolicyChangeResponse;
}

/** The last page of every change; only "Return to policy" leaves it. */
export const ChangeSuccessPage = ({
  pageTitle,
  change,
  ...body
}: IssuedProps & { pageTitle: string; change: PendingChange }) => (
  <WizardPage
    pageTitle={pageTitle}
    color={VLColors.blue}
    progress={100}
    leading={null}
    onBack={() => false}
    continueText="Return to policy"
    onContinue={() => returnToPolicy(change)}
  >
    <IssuedChange {...body} />
  </WizardPage>
);

export const IssuedChange = ({ issued, showsNextBill, newVehicle }: IssuedProps) => (
  <View style={styles.body}>
    <View style={styles.head}>
      <View style={styles.mark}>
        <Icon name="check" size={80} color={VLColors.green} />
      </View>
      <Copy text="Success!" color={VLColors.black} fontSize={26} role="heading" />
      <Copy text="Your policy changes have been submitted." style={styles.centered} />
    </View>
    <Fact label="Change Effective" value={`12:00 p.m. ${DateFormatter.appDate(issued.effectiveDate)}`} isCentered />
    {showsNextBill && <Fact label="Next Estimated Bill" value={issued.premium?.newMonthlyPremium?.shown} isCentered />}
    {newVehicle && <TemporaryIdCardButton issued={issued} newVehicle={newVehicle} />}
    <CostsBeforeAndAfter issued={issued} />
  </View>
);

function TemporaryIdCardButton({ issued, newVehicle }: IssuedProps) {
  const idCards = useBloc(IdCardsBloc);
  const open = () => {
    void idCards.submit(new GetTemporaryIdCard(newVehicle, issued));
    reportChange('VIEW_ID_CARDS_OR_POLICY_DOCS', { policyNumber: issued.policyNumber }, 'Temporary Insurance ID Card');
    policiesPages.open('/viewTemporaryIDCards');
  };
  return <VLOutlineButton text="Get my temporary ID card" onPressed={open} />;
}

function CostsBeforeAndAfter({ issued: { policyStartDate, policyEndDate, effectiveDate, premium } }: IssuedProps) {
  const term = [policyStartDate, policyEndDate].map(date => DateFormatter.toUSDate(date)).filter(Boolean);
  const monthly = premium?.newMonthlyPremium?.shown;
  return (
    <CostBox>
      {term.length > 0 && <Copy text={`Policy term ${term.join(' - ')}`} fontSize={14} />}
      <Copy text="Previous coverage cost" color={VLColors.black} fontWeight="700" role="heading" />
      <CostRow label="Monthly premium" amount={perMonth(premium?.previousMonthlyPremium?.formatted)} />
      <CostRow label="Total premium" amount={premium?.previousPolicyFullTermPremium?.formatted} look="small" />
      <VLListDivider indent={0} />
      {!!effectiveDate && <Copy text={`Effective ${DateFormatter.toUSDate(effectiveDate)}`} fontSize={14} />}
      <Copy text="Updated coverage cost" color={VLColors.black} fontWeight="700" role="heading" />
      <CostRow
        label="New monthly premium"
        amount={perMonth(monthly)}
        hasIncreased={CheckCostChange.costIncreased(monthly, premium?.previousMonthlyPremium?.shown)}
        look="strong"
      />
      <CostRow label="Estimated total premium" amount={premium?.newPolicyFullTermPremium?.shown} look="small" />
    </CostBox>
  );
}

const styles = StyleSheet.create({
  body: { gap: 20 },
  head: { alignItems: 'center', gap: 10 },
  mark: { padding: 16, borderWidth: 4, borderRadius: 60, borderColor: VLColors.green },
  centered: { textAlign: 'center' },
});
