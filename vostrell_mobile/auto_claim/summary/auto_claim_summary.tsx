import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../base/bloc_react';
import { VLGridButtonGroup } from '../../../vostrell_ui/choices/grid_button_group';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { hasServiceOfferingTypes } from '../repair_services/offering_rules';
import { ServiceOfferingAutoClaimOnlySubmitEvent } from '../repair_services/state/submit_events';
import { useServices } from '../repair_services/use_services';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { AutoClaimFlow, summaryScreen } from '../auto_claim_flow';
import { AutoClaimSubmitSuccessfulState } from '../auto_claim_state';
import { additionalInfoQuestion, additions } from '../wizard/additional_info';
import { AutoClaimPage, cancelSavedClaim, forgetClaim, useAutoClaim } from '../wizard/auto_claim_page';
import { DragToSubmit, showSubmissionFailed } from '../wizard/submit_claim';
import { SummarySections } from './summary_sections';

const waysToAdd = additions.map(({ label, icon, pageKey }) => ({
  label,
  icon,
  iconColor: VLColors.teal,
  onTap: () => AutoClaimFlow.goToPage(pageKey),
}));

export function AutoClaimSummary({ sectionToExpand }: { sectionToExpand?: string }) {
  const offersServices = hasServiceOfferingTypes(useAutoClaim());
  const services = useServices();
  return (
    <AutoClaimPage
      heading="Claim summary"
      progress={100}
      onCancel={() => cancelSavedClaim(forgetClaim)}
      onContinue={services.start}
      bottomBar={offersServices ? undefined : <SubmitWithoutServices />}
    >
      <Copy text="You're almost done. Please review your information before completing your claim." />
      <SummarySections initiallyOpen={sectionToExpand} />
      <View style={styles.more}>
        <Copy text={additionalInfoQuestion} />
        <VLGridButtonGroup options={waysToAdd} />
        <Copy text="We'll send a confirmation email once your claim is submitted, and a claims associate will follow up to begin your review." />
      </View>
    </AutoClaimPage>
  );
}

const report = (event: string) => Reports.fireAnalyticsEvent(event, { parameters: { page: summaryScreen } });

function SubmitWithoutServices() {
  const send = useSend(useBloc(AutoClaimBloc));
  const submit = async (resetDrag: () => void) => {
    report('autoClaimSummarySelectedCompleteClaim');
    const outcome = await send(new ServiceOfferingAutoClaimOnlySubmitEvent());
    if (outcome instanceof AutoClaimSubmitSuccessfulState) {
      report('AutoClaimSuccessful');
      Reports.fireUxcamEvent('claim_submission_success', { parameters: { type: 'auto' } });
      return AutoClaimFlow.goToPage('Success-Page');
    }
    report('AutoClaimUnsuccessful');
    resetDrag();
    showSubmissionFailed(outcome);
  };
  return <DragToSubmit onSubmit={submit} />;
}

const styles = StyleSheet.create({ more: { gap: 20, marginTop: 10 } });
