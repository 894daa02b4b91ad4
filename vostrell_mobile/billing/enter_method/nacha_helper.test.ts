/*
 * Checks the text shown to the customer and the status reported for the same message, since the
 * two are worked out separately.
 */
import { Reports } from '../../common/reports';
import { NachaHelper } from './nacha_helper';

// In the fourth row CALL-FAILED is found first and gives the text Down, while DECISION-DENIED
// anywhere in the message makes the status Reject.
test.each([
  ['400 DECISION-DENIED:Closed account', 'Closed account', 'Reject'],
  ['CALL-FAILED:', 'We are unable to add this account. Please try another payment method.', 'Service fails'],
  ['TOO-MANY-REQUESTS:Busy TOO-MANY-REQUESTS:again', 'Busy', 'Service fails'],
  ['DECISION-DENIED:No CALL-FAILED:Down', 'Down', 'Reject'],
  ['Something else', 'Something else', undefined],
])('%j is shown as %j and reported as %j', (message, shown, status) => {
  // Cleared for each row, or the last one, which expects no report, would see the call of the row
  // before.
  const report = jest.spyOn(Reports, 'fireAnalyticsEvent').mockClear();
  NachaHelper.callAnalytics(message);
  expect([NachaHelper.parseNachaErrorMessage(message), report.mock.lastCall?.[1]?.parameters?.Status]).toEqual([
    shown,
    status,
  ]);
});
