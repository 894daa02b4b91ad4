import { type Field, Model, list, object } from '../../../base/model';
import { Agreement } from './agreement';
import { IdCard } from './id_card';

/** Whose business the customer has here: their own, that of a company, or both. */
type UserType = 'personal' | 'combo' | 'commercial';
const userTypes = new Set<unknown>(['personal', 'combo', 'commercial'] satisfies UserType[]);
const userType: Field<UserType | undefined> = {
  read: value => (userTypes.has(value) ? (value as UserType) : undefined),
  write: value => value ?? null,
};

const isRetirementPlanOnly: Field<boolean> = { absent: false, read: value => value === true, write: value => value };

/** Everything that the customer has with the insurer. */
export class PoliciesResponse extends Model({
  agents: list(object(() => Agreement)),
  agreements: list(object(() => Agreement)),
  idCards: list(object(() => IdCard)),
  userType,
  isRetirementPlanOnly,
}) {
  /** Agents first, then the agreements as the service orders them. */
  get policyDashboardItems(): readonly Agreement[] {
    return [...(this.agents ?? []), ...(this.agreements ?? [])];
  }
}
