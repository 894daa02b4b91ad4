/*
 * Works out which days a change may take effect on and hands them to the date field as limits, a
 * first value and a validator. The limits always reach the field, but the validator enforces them
 * only under production rules.
 */
import { DateFormatter } from '../../../base/date_formatter';
import { EffectiveDateUtility, hasProductionRules } from '../../services/policies/effective_date';
import type { AutoPolicyDetails } from '../../services/policy_details/auto_policy_details';

/** Thirty days to either side of today; for real customers not beyond the policy's term or its last change. */
function dateWindow(details: AutoPolicyDetails) {
  const [earliest, latest] = [DateFormatter.getPastDaysDateFromToday(), DateFormatter.getFutureDaysDateFromToday()];
  const { effectiveDate, policyStartDate, policyEndDate } = details.policySummary ?? {};
  const [effective, start, end] = [effectiveDate, policyStartDate, policyEndDate].map(DateFormatter.parseToDate);
  // If one of the three dates is missing, the term cannot be applied and the plain window is used.
  if (!hasProductionRules(details) || !effective || !start || !end) return { firstDate: earliest, lastDate: latest };
  // The last change is tried before the start: with the start 20 days ago and the change 5 days
  // ago, the window opens 5 days ago. If both lie before the earliest day, that day is taken.
  const firstDate = [effective, start].find(date => date >= earliest) ?? earliest;
  const lastDate = end < latest ? end : latest;
  // Keeps the window from ending before it begins, as with a policy that starts in 45 days.
  return { firstDate, lastDate: lastDate < firstDate ? firstDate : lastDate };
}

/** From when a vehicle can be on this policy, for the field that asks it. */
export function effectiveDates(details: AutoPolicyDetails) {
  const isBound = hasProductionRules(details);
  const { firstDate, lastDate } = dateWindow(details);
  const usual = DateFormatter.parseToDate(EffectiveDateUtility.getEffectiveDate(details));
  const initialDate = isBound && usual && usual < firstDate ? firstDate : usual;
  const initialValue = initialDate && DateFormatter.format(initialDate, 'MM/dd/yyyy');
  // Names a date only if today is too early.
  const suggestion = firstDate > new Date() ? initialValue : 'today';
  return {
    firstDate,
    lastDate,
    initialValue,
    validator(text: string) {
      if (!DateFormatter.isValidDate(text)) return 'Please enter valid date';
      const date = DateFormatter.parseToDate(text)!;
      const isRefused = isBound && (date < firstDate || date > lastDate);
      return isRefused ? `Please choose ${suggestion} or other valid date` : undefined;
    },
  };
}
