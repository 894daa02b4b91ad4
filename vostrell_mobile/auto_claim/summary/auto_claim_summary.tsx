import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../base/bloc_react';
import { VLGridButtonGroup } from '../../../vostrell_ui/choices/grid_button_group';
import type { ResetDrag } from '../../../vostrell_ui/frame/drag_bar';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { DragToSubmit } from '../../claims/wizard/drag_to_submit';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { SubmitClaim } from '../auto_claim_events';
import { hasServicesToChoose } from '../repair_services/offering_rules';
import { useServices } from '../repair_services/use_services';
import { steps } from '../steps';
import { additionalInfoQuestion, additions } from '../wizard/additional_info';
import { AutoClaimPage, cancelSavedClaim, forgetClaim, useAutoClaim } from '../wizard/auto_claim_page';
import { reportsOf } from '../wizard/reports';
import { SummarySections } from './summary_sections';

const waysToAdd = additions.map(({ label, icon, step }) => ({
  label,
  icon,
  iconColor: VLColors.teal,
  onTap: () => steps.open(step),
}));

export function AutoClaimSummary({ sectionToExpand }: { sectionToExpand?: string }) {
  const offersServices = hasServicesToChoose(useAutoClaim());
  const services = useServices();
  return (
    <AutoClaimPage
      heading="Claim summary"
      progress={100}
      onCancel={() => cancelSavedClaim('everything', forgetClaim)}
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

const report = reportsOf(steps.screenOf('/autoClaimSummary'));

function SubmitWithoutServices() {
  const send = useSend(useBloc(AutoClaimBloc));
  const submit = async (resetDrag: ResetDrag) => {
    report('autoClaimSummarySelectedCompleteClaim');
    await send(new SubmitClaim('claimAlone'), {
      onFailure() {
        report('AutoClaimUnsuccessful');
        resetDrag();
      },
    });
    report('AutoClaimSuccessful');
    Reports.fireUxcamEvent('claim_submission_success', { parameters: { type: 'auto' } });
    steps.open('/autoClaimSuccessRoute');
  };
  return <DragToSubmit onSubmit={submit} />;
}

const styles = StyleSheet.create({ more: { gap: 20, marginTop: 10 } });
