import { DateFormatter } from '../../../base/date_formatter';

/** Whether changes of a policy take effect around today, as they do for real customers. */
export const hasProductionRules = (details: { activeEnvironment?: string } | undefined) =>
  ['prod', 'beta'].includes(details?.activeEnvironment ?? '');

interface DatesOfPolicy {
  activeEnvironment?: string;
  policyChangeEffectiveDate?: string;
  policySummary?: { policyStartDate?: string };
}

export const EffectiveDateUtility = {
  /** The effective date of a change of the policy with these details. No policy changes before it begins. */
  getEffectiveDate(details: DatesOfPolicy | undefined): string | undefined {
    if (!hasProductionRules(details)) return details?.policyChangeEffectiveDate;
    const today = DateFormatter.format(new Date(), 'yyyy-MM-dd');
    const start = DateFormatter.toYYYYMMDD(details?.policySummary?.policyStartDate) ?? today;
    return start > today ? start : today;
  },
};
