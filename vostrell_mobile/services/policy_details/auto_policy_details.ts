/*
 * Models the service's answer about one auto policy, from its summary and premium down to drivers,
 * vehicles and discounts. Absent lists of these become empty and absent flags false, so callers
 * can loop and test without checking first, but coverages and policySummary may be missing. The
 * details carry the three values that EffectiveDateUtility reads: activeEnvironment,
 * policyChangeEffectiveDate and the summary's policyStartDate.
 */
import { Model, at, flag, list, local, number, object, or, text } from '../../../base/model';
import { textForm } from '../client/fields';
import type { DocumentGroup } from '../policies/document';
import { PolicyAddress } from '../policies/policy_address';
import { VehicleTrailerCovered } from '../vehicles/vehicle_trailer_covered';
import { CoveragesResponse } from './coverage';
import { Driver } from './driver';

class PremiumDetail extends Model({
  displayPerMonth: textForm,
  displayPerTerm: textForm,
  monthly: number,
  premiumDisclaimer: textForm,
  term: number,
}) {}

export class PolicySummary extends Model({
  effectiveDate: textForm,
  originalPolicyStartDate: textForm,
  policyAddress: object(() => PolicyAddress),
  policyEndDate: textForm,
  policyNumber: textForm,
  policyStartDate: textForm,
  premiumDetail: object(() => PremiumDetail),
  status: textForm,
  issuingCompany: text,
}) {}

/**
 * isDiscountApplied is read with textForm, not as a flag like balancedCouples, so don't test it as
 * a boolean.
 */
export class Discount extends Model({
  category: textForm,
  coverableId: textForm,
  /** The discount's name. */
  description: textForm,
  isDiscountApplied: textForm,
}) {}

/**
 * Shared by vehicles and trailers, which arrive under separate names but have the same model.
 */
const units = or(list(object(() => VehicleTrailerCovered)), []);

/** One auto policy as it is rated. */
export class AutoPolicyDetails extends Model({
  isEligibleForPolicyChange: at('eligibleForPolicyChange', or(flag, false)),
  policyChangeEffectiveDate: text,
  coverages: object(() => CoveragesResponse),
  discounts: or(list(object(() => Discount)), []),
  drivers: or(list(object(() => Driver)), []),
  policySummary: object(() => PolicySummary),
  vehiclesCovered: at('vehicles', units),
  trailersCovered: at('trailers', units),
  /** They come with a call of their own. */
  documentGroups: or(local<readonly DocumentGroup[]>(), []),
  activeEnvironment: text,
  balancedCouples: or(flag, false),
}) {}
