import { StyleSheet, View } from 'react-native';
import { BlocProvider, useBloc } from '../../base/bloc_react';
import { navigator } from '../../base/navigator';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { useSend } from '../common/use_send';
import { ChangePage, type ChangePageProps } from './change_page';
import { ChangeSuccessPage, type Extras } from './change_success_page';
import { IssueChangeBloc, IssuePolicyChange } from './issue_change_bloc';
import { abandonChange } from './leave_change';
import { PolicyChangeDisclaimer } from './new_coverage_cost';
import { reportChange } from './pending_change';

interface ChangeReviewPageProps extends Pick<
  ChangePageProps<never>,
  'pageTitle' | 'progress' | 'heading' | 'change' | 'onBack' | 'secondaryButton' | 'children'
> {
  pageName: string;
  /** Names the change when the insurer is told how it ended. */
  actionCaptured: string;
  /** Whether the report of a success leaves the change's identifier out. */
  isReportedWithoutId?: boolean;
  /** The alert for a change that was not issued. */
  alertOf(error: unknown): { message: string; confirmText?: string };
  /** The route name and the screen name of the page that follows, and what it offers. */
  success: { name: string; screen: string; pageTitle?: string } & Extras;
}

/** Shows a rated change, and at "Submit" issues it. A failure leaves it open, to be submitted again or cancelled. */
export const ChangeReviewPage = (page: ChangeReviewPageProps) => (
  <BlocProvider holders={[[IssueChangeBloc, () => new IssueChangeBloc()]]}>
    <Review {...page} />
  </BlocProvider>
);

function Review({ actionCaptured, isReportedWithoutId, alertOf, success, children, ...page }: ChangeReviewPageProps) {
  const { change, pageName, pageTitle } = page;
  const send = useSend(useBloc(IssueChangeBloc));

  const submit = async () => {
    const { issued, error } = await send(new IssuePolicyChange(change));
    if (!issued) {
      reportChange('UNSUCCESSFUL_POLICY_CHANGE', change, actionCaptured);
      return showAlert(alertOf(error));
    }
    const reported = isReportedWithoutId ? { policyNumber: change.policyNumber } : change;
    reportChange('SUCCESSFUL_POLICY_CHANGE', reported, actionCaptured);
    const { name, screen, ...extras } = success;
    const build = () => <ChangeSuccessPage pageTitle={pageTitle} change={change} issued={issued} {...extras} />;
    void navigator.push({ name, screen, build });
  };

  return (
    <ChangePage
      secondaryButton={{ text: 'Cancel', onPressed: () => abandonChange(change, pageName) }}
      {...page}
      continueText="Submit"
      onContinue={submit}
    >
      <View style={styles.parts}>
        {children}
        <PolicyChangeDisclaimer />
      </View>
    </ChangePage>
  );
}

const styles = StyleSheet.create({ parts: { gap: 20 } });
