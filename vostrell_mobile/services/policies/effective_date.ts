import { DateFormatter } from '../../../base/date_formatter';

/** Whether changes of a policy take effect around today, as they do for real customers. */
export const hasProductionRules = (details: { activeEnvironment?: string } | undefined) =>
  ['prod', 'beta'].includes(details?.activeEnvironment ?? '');

export const EffectiveDateUtility = {
  /** The effective date of a change of the policy with these details. */
  getEffectiveDate(
    details: { activeEnvironment?: string; policyChangeEffectiveDate?: string } | undefined,
  ): string | undefined {
    return hasProductionRules(details)
      ? DateFormatter.format(new Date(), 'yyyy-MM-dd')
      : details?.policyChangeEffectiveDate;
  },
};
