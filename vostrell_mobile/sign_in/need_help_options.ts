/*
 * Builds an action sheet of help entries and runs the one that is tapped. The caller picks the
 * entries by flags, and the phone call is always among them. Each handler is given a function that
 * closes the sheet and decides itself when to use it: first, when a page or an alert follows, or
 * last, when a link or a call has to work out before the sheet may go.
 */
import { navigator } from '../../base/navigator';
import { type SheetEntry, showActionSheet } from '../../vostrell_ui/dialogs/action_sheet';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { callNumber } from '../common/call_number';
import { feedbackLink } from '../common/feedback_link';
import { launchURL } from '../common/links';
import { Reports } from '../common/reports';
import { sessionId } from '../globals';
import { settings } from '../settings';
import { accountScreensPage } from './auth_flow';

interface NeedHelpOptions {
  showForgotUsername?: boolean;
  showReportAnIssue?: boolean;
  showRequestCode?: boolean;
  showPrivacyAndSecurity?: boolean;
  showTermsConditions?: boolean;
}

/** Opens the ways out for a customer who cannot sign in; without options only the call. */
export function showNeedHelp(options: NeedHelpOptions = {}) {
  const { web } = settings;
  const entries: [isShown: boolean | undefined, text: string, onPressed: SheetEntry['onPressed']][] = [
    [options.showForgotUsername, 'Forgot username or password', recoverCredentials],
    [options.showReportAnIssue, 'Report an issue', reportAnIssue],
    [options.showRequestCode, 'Request new code', requestNewCode],
    [true, 'Call Vostrell', callVostrell],
    [options.showPrivacyAndSecurity, 'Privacy and security', open(web.privacy)],
    [options.showTermsConditions, 'Terms and conditions', open(web.terms)],
  ];
  // A flag that is left out drops its entry, and the rest keep the order of the list. With
  // showRequestCode alone, the sheet has "Request new code" and then "Call Vostrell".
  showActionSheet(entries.filter(([isShown]) => isShown).map(([, text, onPressed]) => ({ text, onPressed })));
}

/** The sheet stays when the device cannot open the link. */
const open = (link: string) => async (close: () => void) => {
  await launchURL(link);
  close();
};

async function callVostrell(close: () => void) {
  // The sheet goes only when callNumber reports success; otherwise it stays, and another way can
  // be chosen.
  if (await callNumber(settings.phone.customerService)) close();
}

function recoverCredentials(close: () => void) {
  close();
  void navigator.push(accountScreensPage('fup'));
}

async function reportAnIssue(close: () => void) {
  // The inner call makes a handler, which is run at once with close. The analytics event waits for
  // it, so a link that throws is not counted as a report.
  await open(feedbackLink({ sessionId }, ', '))(close);
  Reports.fireAnalyticsEvent('report_an_issue');
}

async function requestNewCode(close: () => void) {
  close();
  const isWanted = await showAlert({
    message: 'A new access code will invalidate your previous code. Do you still want a new code?',
    cancelText: 'Cancel',
    confirmText: 'Send Code',
    dismissible: true,
  });
  // Nothing is sent from here: a yes only goes back one page.
  if (isWanted) navigator.pop();
}
