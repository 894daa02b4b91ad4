import type { Driver } from '../../services/policy_details/driver';
import { MaritalStatus, RelationshipType } from '../code_tables';
import { type DriverChange, type PartnerChoice, isCoupled, isSpouse } from '../driver_change';
import { DriverRequest } from '../driver_models';

const isAlone = ({ displayMaritalStatus = '' }: Driver) =>
  ['Single', 'Divorced', 'Widowed'].includes(displayMaritalStatus);

/** The drivers of the policy who may be the partner. The primary named insured is never removed. */
export function possiblePartners(choice: PartnerChoice, { driver, policyDrivers }: DriverChange): readonly Driver[] {
  const isRemoval = choice === 'REMOVE_EXISTING';
  const others = policyDrivers.filter(
    other => other.driverId !== driver?.driverId && !(isRemoval && other.isPrimaryNamedInsured),
  );
  const spouse = others.find(isSpouse);
  if (isSpouse(driver) && !isRemoval) return others.filter(other => other.isPrimaryNamedInsured).slice(0, 1);
  if (driver?.isPrimaryNamedInsured && spouse) return [spouse];
  if (isCoupled(driver)) return others.filter(other => other.displayMaritalStatus === driver?.displayMaritalStatus);
  return others.filter(other => other.displayRelationToPNI !== 'Child');
}

/** What may be done about the partner; nothing that has nobody to pick. */
export function offeredChoices(change: DriverChange): PartnerChoice[] {
  const { driverFlowName, driver, policyDrivers, unevenMaritalStatus: status } = change;
  const marries = status === 'Married';
  const formerStatus = MaritalStatus.getText(driver?.person?.maritalStatus);
  const losesPartner = status === 'Widowed' || status === 'Divorced';
  const insuredHasSingles =
    driver?.isPrimaryNamedInsured && policyDrivers.some(other => !other.isPrimaryNamedInsured && isAlone(other));

  const { add, edit, remove } = {
    ADD_DRIVER: { add: true, edit: marries, remove: false },
    EDIT_DRIVER: {
      add: marries && formerStatus !== 'Separated',
      edit: status !== 'Widowed' || insuredHasSingles,
      remove: policyDrivers.some(isCoupled) && (losesPartner || (marries && formerStatus === 'Single')),
    },
    REMOVE_DRIVER: { add: true, edit: true, remove: !isSpouse(driver) && policyDrivers.length >= 3 },
  }[driverFlowName];

  const hasDrivers = (choice: PartnerChoice) => possiblePartners(choice, change).length > 0;
  const offered = {
    ADD_ANOTHER: add,
    EDIT_EXISTING: edit && hasDrivers('EDIT_EXISTING'),
    REMOVE_EXISTING: remove && hasDrivers('REMOVE_EXISTING'),
  };
  return (Object.keys(offered) as PartnerChoice[]).filter(choice => offered[choice]);
}

/** The partner takes the first driver's new status; of a removed driver, they are left behind or take the place. */
export function statusesFor(partner: Driver, { unevenMaritalStatus, driver }: DriverChange): string[] {
  if (unevenMaritalStatus) return [unevenMaritalStatus];
  return isCoupled(partner) ? ['Divorced', 'Widowed'] : [driver?.displayMaritalStatus ?? ''];
}

export const relationshipFor = (maritalStatus: string | undefined) =>
  maritalStatus === 'Divorced' ? 'Other' : 'Spouse';

/** The partner as on file, but for the status and, where it was asked for, the relationship. */
export const requestFor = (partner: Driver, entries: { marital_status?: string; relationshipType?: string }) =>
  new DriverRequest({
    ...partner,
    person: partner.person
      ?.without('prefix', 'age')
      .copyWith({ maritalStatus: MaritalStatus.getCode(entries.marital_status) }),
    relationToPrimaryNamedInsured:
      RelationshipType.getCode(entries.relationshipType) ?? partner.displayRelationToPNI?.replaceAll(' ', ''),
  });
