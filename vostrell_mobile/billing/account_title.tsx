import { Icon, type IconName } from '../../vostrell_ui/icons';
import type { BillingAccount, RelatedPolicy } from '../services/billing/billing_account';
import { lastFour } from './billing_texts';

const iconsByLabel: Partial<Record<string, IconName>> = {
  Auto: 'car',
  Tenant: 'home',
  Boat: 'boat',
  Condominium: 'home',
  DwellingFire: 'home',
  Homeowner: 'home',
  Property: 'home',
  Pet: 'pet',
  Trailer: 'trailer',
  Annuity: 'annuity',
  Retirement: 'retirement',
  RecreationalVehicle: 'rv',
  ZipGlow: 'motorcycle',
  PersonalUmbrella: 'umbrella',
  Life: 'life',
  'Fixed Life': 'life',
};

export const isBundle = ({ relatedPolicies = [] }: BillingAccount) => relatedPolicies.length > 1;

/** What customers know an account by: the end of its one policy's number, or of its own. */
const numberOf = (account: BillingAccount) =>
  lastFour((!isBundle(account) && account.relatedPolicies?.[0]?.displayPolicyNumber) || account.accountNumber);

interface AccountTitle {
  icon: IconName;
  /** "Auto" */
  name: string;
  /** "Auto policy" */
  title: string;
  number: string;
}

/** How an account is headed; not at all when the app doesn't know the label of its one policy. */
export function accountTitle(account: BillingAccount): AccountTitle | undefined {
  const number = numberOf(account);
  if (isBundle(account)) return { icon: 'bundle', name: 'Bundled', title: 'Bundled policies', number };
  const { policyLabel = '', policyTitle = '' } = account.relatedPolicies?.[0] ?? {};
  const icon = iconsByLabel[policyLabel];
  const name = policyLabel === 'Fixed Life' ? 'Life' : policyTitle;
  return icon && { icon, name, title: `${name} policy`, number };
}

/** "Auto 4550", for the rows of bills, payments and documents. */
export function accountCaption(account: BillingAccount): string {
  const name = isBundle(account) ? 'Bundled' : account.relatedPolicies?.[0]?.policyTitle;
  return `${name ?? 'Billing account'} ${numberOf(account)}`;
}

export function AccountIcon({ account }: { account: BillingAccount }) {
  const title = accountTitle(account);
  return title && <Icon name={title.icon} size={50} />;
}

/** A policy's vehicles, if it is for cars, and its number. */
export const linesOf = ({ policyLabel, products = [], displayPolicyNumber = '' }: RelatedPolicy): string[] => [
  ...(policyLabel?.toLowerCase() === 'auto' ? products.map(String) : []),
  `Policy number ${displayPolicyNumber}`,
];
