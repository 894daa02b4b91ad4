import { navigator } from '../../../base/navigator';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { launchURL } from '../../common/links';
import type { InquiryResponse } from '../../services/inquiries/inquiry';
import { goToSignIn } from '../../services/session';
import { settings } from '../../settings';
import { type AuthFlow, identityChallengePage } from '../auth_flow';

const questions = {
  fup: 'We noticed that you already have an account. Do you want to reset your password?',
  reg: "We noticed that you don't have an account. Do you want to Register?",
};

interface LookUp {
  /** What the customer began. */
  flow: AuthFlow;
  isCorporate?: boolean;
  /** There the questions can be dismissed, and an account that somebody else opened is taken over without one. */
  isFirstPage?: boolean;
}

/**
 * Leads a customer who was found on to the identity challenge. Who has an account recovers it and who has none
 * registers; the customer is asked where that is not what they began.
 */
export async function openFoundAccount(found: InquiryResponse, { flow, isCorporate, isFirstPage = false }: LookUp) {
  const { guid, ecn, username: userName, accountStatus = '', esaCompliant, contactPoints } = found;
  if (accountStatus === 'NON_INSTANT') return registerOnTheWeb();

  const type = guid ? 'fup' : 'reg';
  const customer = { type, guid, ecn, userName, accountStatus, esaCompliant, contactPoints, isCorporate } as const;
  const isTakenOver = isFirstPage && type === 'fup' && accountStatus.toUpperCase().includes('PROXY');
  if (type === flow || isTakenOver) return navigator.replace(identityChallengePage(customer));

  const isWanted = await showAlert({
    message: questions[type],
    cancelText: 'CANCEL',
    confirmText: 'YES',
    dismissible: isFirstPage,
    backCloses: isFirstPage,
  });
  if (isWanted) void navigator.push(identityChallengePage(customer));
  else if (isWanted === false) goToSignIn();
}

/** Some accounts can be opened only there. */
async function registerOnTheWeb() {
  const { name, register } = settings.web;
  const isRead = await showAlert({
    title: `Register on ${name}`,
    message: `It looks like we aren't able to validate your account. This could be because of a change in your contact information or an issue on our end. To register on ${name}, tap go to ${name} and you will be redirected.  Sign into your account there, and complete the registration process.`,
    confirmText: `Go to ${name}`,
    dismissible: false,
    backCloses: false,
  });
  if (!isRead) return;
  goToSignIn();
  await launchURL(register);
}
