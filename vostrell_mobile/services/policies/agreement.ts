import { type Field, Model, at, flag, list, number, object, or, text } from '../../../base/model';
import { VehicleTrailerCovered } from '../vehicles/vehicle_trailer_covered';
import { Address } from './address';

/** The line of business of an agreement: the service's text for it, which is also the one shown. */
export enum AgreementLabel {
  annuity = 'Annuity',
  ira = 'IRA',
  auto = 'Auto',
  condo = 'Condo',
  boat = 'Boat',
  fixedLife = 'Fixed Life',
  homeowners = 'Homeowners',
  rentalHomeowners = 'Rental Homeowners',
  motorcycle = 'Motorcycle',
  pet = 'Pet',
  property = 'Property',
  renters = 'Renters',
  retirementPlan = 'Retirement Plan',
  rv = 'RV',
  /** The pay-per-mile auto program. */
  trevoGauge = 'TrevoGauge',
  umbrella = 'Umbrella',
  variableLife = 'Variable Life',
  zelb = 'ZELB',
  nonQualified = 'Non-qualified',
  unknown = 'Unknown',
}

const labels = new Set<unknown>(Object.values(AgreementLabel));
/** What the source system stands for where the service sent no label that is known here. */
const labelOfSystem = new Map<unknown, AgreementLabel>([
  ['KDQ', AgreementLabel.pet],
  ['ZELB', AgreementLabel.retirementPlan],
]);
const agreementLabel: Field<AgreementLabel> = {
  absent: AgreementLabel.unknown,
  read: (value, { system }) =>
    labels.has(value) ? (value as AgreementLabel) : (labelOfSystem.get(system) ?? AgreementLabel.unknown),
  write: value => value,
};

/** One social network on which an agent is found. */
export class SocialMedia extends Model({
  accountName: text,
  /** The network's name as shown. */
  domainType: text,
  url: text,
  usageType: text,
}) {}

/** What the customer may do with an agreement. */
class Permissions extends Model({
  isFromOriginalRequest: flag,
  canViewPolicyDocs: flag,
  canManage: flag,
  canService: flag,
  canGrantMUA: flag,
  isPaperlessEligible: flag,
  canPay: flag,
  canDisplay: flag,
  canViewTrevolume: flag,
  isPolicyENotificationEligible: flag,
  canViewBilling: flag,
  canPayNow: flag,
  canSuspend: flag,
  isPaymentReminderEligible: flag,
}) {}

/** One policy, financial account or agent of the customer. Amounts and dates are the service's texts. */
export class Agreement extends Model({
  address: object(() => Address),
  email: text,
  fullName: text,
  phone: text,
  socialMedia: list(object(() => SocialMedia)),
  website: text,
  type: text,
  description: text,
  system: text,
  number: text,
  displayNumber: text,
  status: text,
  orgIdentifier: text,
  lineOfBusiness: text,
  producerNumber: text,
  issuingState: text,
  startDate: text,
  endDate: text,
  policyHolderName: text,
  agreementLabel,
  vehicleList: list(object(() => VehicleTrailerCovered)),
  agreementRoleTypes: or(list(text), []),
  assetBalance: text,
  totalBalance: text,
  loanBalance: text,
  displayOrder: number,
  displayIcon: text,
  displayTitle: text,
  permissions: at(
    'permission',
    object(() => Permissions),
  ),
  planName: text,
  orgName: text,
  asOfDate: text,
  formattedAsOfDate: text,
  planType: text,
  specifiedAmount: text,
  cashValue: text,
  paidToDate: text,
  eligibleForPolicyChange: flag,
  policyChangeEffectiveDate: text,
}) {
  /** "Agent" for an agent, who has no number; the title of everything else. */
  get tileType(): string | undefined {
    return this.number === undefined ? 'Agent' : this.displayTitle;
  }

  /** What tells this agreement from the customer's others. */
  get reference(): string | undefined {
    return this.number ?? this.fullName;
  }
}
