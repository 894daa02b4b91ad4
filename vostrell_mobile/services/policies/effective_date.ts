import { DateFormatter } from '../../../base/date_formatter';

export const EffectiveDateUtility = {
  /** The effective date of a change of the policy with these details. */
  getEffectiveDate(
    details: { activeEnvironment?: string; policyChangeEffectiveDate?: string } | undefined,
  ): string | undefined {
    const isToday = ['prod', 'beta'].includes(details?.activeEnvironment ?? '');
    return isToday ? DateFormatter.format(new Date(), 'yyyy-MM-dd') : details?.policyChangeEffectiveDate;
  },
};
