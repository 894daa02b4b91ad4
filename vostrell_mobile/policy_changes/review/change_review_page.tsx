import { StyleSheet, View } from 'react-native';
import { navigator } from '../../../base/navigator';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { ChangePage, type ChangePageProps } from '../change_page';
import { abandonChange } from '../leave_change';
import { reportChange } from '../pending_change';
import { ChangeSuccessPage, type Extras } from './change_success_page';
import { PolicyChangeDisclaimer } from './new_coverage_cost';
import { useIssueChange } from './use_issue_change';

interface ChangeReviewPageProps extends Pick<
  ChangePageProps<never>,
  'pageTitle' | 'progress' | 'heading' | 'change' | 'onBack' | 'secondaryButton' | 'children'
> {
  pageName: string;
  /** A further way out, beneath what the page shows. */
  outlineButton?: ChangePageProps<never>['secondaryButton'];
  /** Names the change when the insurer is told how it ended. */
  actionCaptured: string;
  /** Whether the report of a success leaves the change's identifier out. */
  isReportedWithoutId?: boolean;
  /** The alert for a change that was not issued, where this kind of change has its own. */
  alertOf?(error: unknown): { message: string; confirmText?: string };
  /** The route name and the screen name of the page that follows, and what it offers. */
  success: { name: string; screen: string; pageTitle?: string } & Extras;
}

/** Shows a rated change, and at "Submit" issues it. A failure leaves it open, to be submitted again or cancelled. */
export function ChangeReviewPage({
  actionCaptured,
  isReportedWithoutId,
  alertOf,
  success,
  outlineButton,
  children,
  ...page
}: ChangeReviewPageProps) {
  const { change, pageName, pageTitle } = page;
  const { secondaryButton = { text: 'Cancel', onPressed: () => abandonChange(change, pageName) } } = page;
  const { issue, mayBeIssued, onlyWayOut } = useIssueChange(change);

  const submit = async () => {
    const wasAnswerLost = mayBeIssued();
    const { issued } = await issue(({ message, cause }) => {
      if (!wasAnswerLost) reportChange('UNSUCCESSFUL_POLICY_CHANGE', change, actionCaptured);
      void showAlert(alertOf && !mayBeIssued() ? alertOf(cause) : { message });
    });
    const reported = isReportedWithoutId ? { policyNumber: change.policyNumber } : change;
    reportChange('SUCCESSFUL_POLICY_CHANGE', reported, actionCaptured);
    const { name, screen, ...extras } = success;
    const build = () => <ChangeSuccessPage pageTitle={pageTitle} change={change} issued={issued!} {...extras} />;
    void navigator.push({ name, screen, build });
  };

  return (
    <ChangePage
      {...page}
      {...(onlyWayOut && { onCancel: onlyWayOut, onBack: onlyWayOut })}
      secondaryButton={{ ...secondaryButton, onPressed: onlyWayOut ?? secondaryButton.onPressed }}
      continueText="Submit"
      onContinue={submit}
    >
      <View style={styles.parts}>
        {children}
        {outlineButton && <VLOutlineButton {...outlineButton} onPressed={onlyWayOut ?? outlineButton.onPressed} />}
        <PolicyChangeDisclaimer />
      </View>
    </ChangePage>
  );
}

const styles = StyleSheet.create({ parts: { gap: 20 } });
