import type { Context } from 'hono';
import { Refusal, type Service } from '../calls/service';
import { type AutoPolicy, detailsOf, policyOf } from '../policy_details/auto_policy';
import type { Customer, Policy } from '../state/records';
import { money } from './money';
import { tariff } from './tariff';

/** A refusal whose reason the app shows to the customer. */
export class ChangeRefusal extends Refusal {
  constructor(reason: string) {
    super(400, 'The change was refused.', reason, { policyManagementPopUpMessage: reason });
  }
}

/** A change that is neither issued nor deleted. */
export class OpenChange {
  /** The policy as it was when the change began. */
  readonly before: AutoPolicy;
  /** The copy that the calls of the change alter. */
  readonly draft: AutoPolicy;
  /** The new monthly premium, where it isn't the tariff's. */
  quoted?: number;

  constructor(
    readonly policyChangeId: string,
    readonly customer: Customer,
    readonly policy: Policy,
    readonly effectiveDate: string,
  ) {
    this.before = detailsOf(customer, policy);
    this.draft = structuredClone(this.before);
  }

  get premium() {
    const previous = this.before.monthly;
    const { amount: monthly } = money(this.quoted ?? previous + tariff(this.draft) - tariff(this.before));
    return {
      termMonths: 12,
      taxes: money(0),
      fees: money(0),
      previousMonthlyPremium: money(previous),
      newMonthlyPremium: money(monthly),
      changeInCost: money(monthly - previous),
      previousPolicyFullTermPremium: money(previous * 12),
      newPolicyFullTermPremium: money(monthly * 12),
      fullTermChangeInPremium: money((monthly - previous) * 12),
    };
  }

  /** What every answer with a premium says. */
  get rated() {
    const { policyChangeId, effectiveDate, policy, premium } = this;
    return { policyChangeId, effectiveDate, startDate: policy.startDate, endDate: policy.endDate, premium };
  }

  /** Who and what is on the policy after the change. */
  get lists() {
    const { drivers, vehicles } = this.draft;
    return {
      driversByChangeId: drivers,
      vehiclesByChangeId: vehicles.map(vehicle => ({ ...vehicle, year: String(vehicle.year) })),
    };
  }
}

/** The open changes of all kinds; a policy may have several. */
export class OpenChanges {
  readonly open = new Map<string, OpenChange>();
  private lastId = 7000;

  create(customer: Customer, { policyNumber, effectiveDate }: { policyNumber?: string; effectiveDate?: string } = {}) {
    const policy = policyOf(customer, policyNumber);
    const { refusal } = detailsOf(customer, policy);
    if (refusal) throw new ChangeRefusal(refusal);
    if (!policy.eligibleForPolicyChange) throw new ChangeRefusal('Please call us to change this policy.');
    if (!effectiveDate?.match(/^\d{4}-\d\d-\d\d$/)) throw new ChangeRefusal('A change needs an effective date.');
    const change = new OpenChange(String(++this.lastId), customer, policy, effectiveDate);
    this.open.set(change.policyChangeId, change);
    return change;
  }

  /** The draft becomes the policy, in its details and in the customer's list. */
  issue(change: OpenChange) {
    const { policy, draft, premium } = change;
    policy.details = { ...draft, monthly: premium.newMonthlyPremium.amount };
    policy.vehicleList = [...draft.vehicles, ...draft.trailers];
    this.close(change);
  }

  close({ policyChangeId }: OpenChange) {
    this.open.delete(policyChangeId);
  }
}

/** The signed-in customer's open change that the path names as `:change`. */
export function changeOf(c: Context<Service>): OpenChange {
  const change = c.var.state.of(OpenChanges).open.get(c.req.param('change') ?? '');
  if (change?.customer !== c.var.customer) throw new Refusal(404, 'This change is no longer open.');
  return change;
}
