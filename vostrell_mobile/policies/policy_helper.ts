import { type Agreement, AgreementLabel } from '../services/policies/agreement';

const equals = (text: string | undefined, upperCased: string) => text?.toUpperCase() === upperCased;

/** What kind of entry of the policy list this is. */
export const PolicyHelper = {
  isPetPolicyItem: (agreement: Agreement) => equals(agreement.orgIdentifier, 'PET'),
  isPowersportsLob: (agreement: Agreement) => equals(agreement.lineOfBusiness, 'POWERSPORTS'),
  /** An account can lack its number too; it has a line of business then, and no name. */
  isAgentTileType: ({ tileType, fullName, agreementLabel }: Agreement) =>
    equals(tileType, 'AGENT') && (fullName !== undefined || agreementLabel === AgreementLabel.unknown),
};
