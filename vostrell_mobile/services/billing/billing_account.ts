import { Model, at, flag, list, object, required, text } from '../../../base/model';
import { anything, day, oneOf } from '../client/fields';
import { ServiceResponse } from '../client/service_response';
import { Bill } from './bill';
import { PaymentMethod } from './payment_method';

/** How an account is billed. */
export class PayPlan extends Model({
  billingMethodType: text,
  billingAccountNumber: text,
  paymentMethod: object(() => PaymentMethod),
  planFrequency: oneOf('Annually', 'Monthly', 'Quarterly'),
  /** The next automatic payment is stopped. */
  suspended: flag,
  /** The automatic payment is in effect. */
  effective: flag,
}) {
  get hasAutoPay(): boolean {
    return this.billingMethodType === 'Recurring EFT' || this.billingMethodType === 'Recurring Bankcard';
  }
  get isDirectBilled(): boolean {
    return this.billingMethodType?.toLowerCase().includes('direct') ?? false;
  }
}

/** Billing's names for lines of business, where customers know another. */
const titles: Record<string, string> = {
  DwellingFire: 'Rental Homeowners',
  Condominium: 'Condo',
  Tenant: 'Renters',
  PersonalUmbrella: 'Umbrella',
  Homeowner: 'Homeowners',
  ZipGlow: 'Motorcycle',
  RecreationalVehicle: 'RV',
};

/** A policy billed on the account. */
export class RelatedPolicy extends Model({
  /** For display; the vehicles of an auto policy. */
  products: list(anything()),
  policyType: text,
  policyLabel: text,
  policyNumber: text,
  displayPolicyNumber: text,
  policyStatus: text,
  termEffectiveDate: day,
}) {
  get policyTitle(): string | undefined {
    return titles[this.policyLabel ?? ''] ?? this.policyLabel;
  }
}

export class BillingAccount extends Model({
  accountNumber: text,
  currentBill: object(() => Bill),
  ecn: text,
  futureBills: list(object(() => Bill)),
  payPlan: required(object(() => PayPlan)),
  relatedPolicies: list(object(() => RelatedPolicy)),
  /** "PERSONAL", "SAP" or "VADUVEVOZ" among others. */
  type: text,
  /** Somebody else pays, such as the lender. */
  thirdParty: flag,
}) {
  get isSapBillingAccount(): boolean {
    return this.type === 'SAP';
  }
  get isVaduvevozAccount(): boolean {
    return this.type === 'VADUVEVOZ';
  }

  get isEligibleForAutoPay(): boolean {
    if (this.isVaduvevozAccount) return false;
    if (this.isSapBillingAccount) return true;
    if (this.thirdParty) return false;
    return !(this.currentBill?.pendingPayment && this.payPlan.hasAutoPay && this.payPlan.effective);
  }

  /** Whether the next automatic payment can be stopped. */
  get isEligibleForSuspendingAutoPay(): boolean {
    return (
      !this.isSapBillingAccount && !this.payPlan.suspended && this.currentBill !== undefined && !this.currentBill.paid
    );
  }
}

export class BillingAccountResponse extends ServiceResponse({
  billingAccounts: at('data', list(object(() => BillingAccount))),
}) {}
