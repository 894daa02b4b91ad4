import { type Agreement, AgreementLabel } from '../services/policies/agreement';
import type { PoliciesResponse } from '../services/policies/policies_response';
import { withoutTrailers } from './changeable_policies';
import { PolicyHelper } from './policy_helper';

const { isPetPolicyItem, isAgentTileType } = PolicyHelper;

/** An entry of the policy list: one policy, account or agent, or all pet policies. */
export type Entry = Agreement | readonly Agreement[];
export const isPetGroup = (entry: Entry): entry is readonly Agreement[] => Array.isArray(entry);

const isKnown = ({ type, agreementLabel }: Agreement) =>
  type === 'Commercial' || agreementLabel !== AgreementLabel.unknown;

/** Whether there is more than one thing to put in order; all pets count as one. */
export const canBeReordered = (policies: readonly Agreement[]) =>
  policies.length > 1 && !policies.every(isPetPolicyItem);

/** What the list shows of these, in their order; all pets stand together where the first of them stood. */
export function entriesOf(policies: readonly Agreement[]): readonly Entry[] {
  const pets = policies.filter(isPetPolicyItem);
  return policies.flatMap<Entry>(policy => {
    if (isPetPolicyItem(policy)) return policy === pets[0] ? [pets] : [];
    return isAgentTileType(policy) || isKnown(policy) ? [withoutTrailers(policy)] : [];
  });
}

const groups = ['personal', 'financial', 'pet', 'commercial'] as const;
const groupOfOrganization: Record<string, (typeof groups)[number]> = {
  INSURANCE: 'personal',
  TORVEN: 'personal',
  FINANCIAL: 'financial',
  PET: 'pet',
};
const groupOf = ({ type, orgIdentifier = '' }: Agreement) =>
  type === 'Commercial' ? 'commercial' : groupOfOrganization[orgIdentifier];

/** The order for customers who chose none: agents first, then the agreements by whose they are. */
export const inGroups = ({ agents = [], agreements = [], isRetirementPlanOnly }: PoliciesResponse) => [
  ...(isRetirementPlanOnly ? [] : agents),
  ...groups.flatMap(group => agreements.filter(agreement => groupOf(agreement) === group)),
];
