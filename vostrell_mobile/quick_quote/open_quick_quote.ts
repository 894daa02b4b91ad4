import { navigator, page } from '../../base/navigator';
import { Argument } from '../../base/routes';
import type { Agreement } from '../services/policies/agreement';
import type { AutoPolicyDetails } from '../services/policy_details/auto_policy_details';
import { quoteScreen, reportQuote } from './report_quote';

/** From the signed-in home with all policies that can be changed, or from the details of one. */
export type QuickQuoteArguments =
  | { isFromPolicyScroll: true; agreements: readonly Agreement[] }
  | { isFromPolicyScroll: false; agreement: Agreement; details: AutoPolicyDetails };

export function openQuickQuote(start: QuickQuoteArguments) {
  reportQuote('quickQuoteButtonClicked');
  void navigator.push(page('policies', new Argument('/quickQuoteVehicle', quoteScreen, start)));
}
