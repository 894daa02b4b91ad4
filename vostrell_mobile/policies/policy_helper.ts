import type { Agreement } from '../services/policies/agreement';

const equals = (text: string | undefined, upperCased: string) => text?.toUpperCase() === upperCased;

/** What kind of entry of the policy list this is. */
export const PolicyHelper = {
  isPetPolicyItem: (agreement: Agreement) => equals(agreement.orgIdentifier, 'PET'),
  isPowersportsLob: (agreement: Agreement) => equals(agreement.lineOfBusiness, 'POWERSPORTS'),
  isAgentTileType: (agreement: Agreement) => equals(agreement.tileType, 'AGENT'),
};
