import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../base/bloc_react';
import { VLGridButtonGroup } from '../../../vostrell_ui/choices/grid_button_group';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { VLDragButton } from '../../../vostrell_ui/drag_to_confirm';
import { BottomActionBar } from '../../../vostrell_ui/frame/bottom_action_bar';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useSend } from '../../common/use_send';
import { Util } from '../../common/util';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { AutoClaimSubmitEvent } from '../auto_claim_events';
import { AutoClaimFlow, summaryScreen } from '../auto_claim_flow';
import { AutoClaimSubmitSuccessfulState } from '../auto_claim_state';
import { additionalInfoQuestion, additions } from '../wizard/additional_info';
import { AutoClaimPage, cancelSavedClaim, forgetClaim } from '../wizard/auto_claim_page';
import { SummarySections } from './summary_sections';

const waysToAdd = additions.map(({ label, icon, pageKey }) => ({
  label,
  icon,
  iconColor: VLColors.teal,
  onTap: () => AutoClaimFlow.goToPage(pageKey),
}));

export function AutoClaimSummary({ sectionToExpand }: { sectionToExpand?: string }) {
  return (
    <AutoClaimPage
      heading="Claim summary"
      progress={100}
      onCancel={() => cancelSavedClaim(forgetClaim)}
      bottomBar={<DragToSubmit />}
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

const report = (event: string) => Util.fireAnalyticsEvent(event, { parameters: { page: summaryScreen } });

function DragToSubmit() {
  const send = useSend(useBloc(AutoClaimBloc));
  const submit = async (resetDrag: () => void) => {
    report('autoClaimSummarySelectedCompleteClaim');
    if ((await send(new AutoClaimSubmitEvent())) instanceof AutoClaimSubmitSuccessfulState) {
      report('AutoClaimSuccessful');
      Util.fireUxcamEvent('claim_submission_success', { parameters: { type: 'auto' } });
      return AutoClaimFlow.goToPage('Success-Page');
    }
    report('AutoClaimUnsuccessful');
    resetDrag();
    void showAlert({
      message:
        'Submission failed. You may not be connected to the Internet. Please check your connection and try again.',
    });
  };
  return (
    <BottomActionBar>
      <VLDragButton dragText="Drag to submit claim" buttonText="Submit claim" onConfirm={submit} />
    </BottomActionBar>
  );
}

const styles = StyleSheet.create({ more: { gap: 20, marginTop: 10 } });
