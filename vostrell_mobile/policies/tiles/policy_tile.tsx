import { View } from 'react-native';
import { DateFormatter } from '../../../base/date_formatter';
import type { Page } from '../../../base/navigator';
import type { IconName } from '../../../vostrell_ui/icons';
import { policyDetailsPages } from '../../policy_details/pages';
import { type Agreement, AgreementLabel } from '../../services/policies/agreement';
import { PolicyHelper } from '../policy_helper';
import { insured, vehicleHeader, vehicleNames } from './tile_lines';
import { TileElements, TileHeader, type TileLine, TileSubheader, tileStyles } from './tile_parts';

/** How the agreements of one line of business are shown. Lines and sub-headers that are undefined are left out. */
interface Tile {
  icon: IconName;
  title?(agreement: Agreement): string | undefined;
  /** The page with the details, where the app has one for the agreement. */
  details?(agreement: Agreement): Page | undefined;
  subheader?(agreement: Agreement): TileLine | undefined;
  lines(agreement: Agreement): readonly (TileLine | undefined)[];
}

const present = (label: string, value: string | undefined) => (value ? { label, value } : undefined);

/** Leaves the year out while it is this one. */
const processAsOfDate = (text: string | undefined) =>
  text?.includes(String(new Date().getFullYear())) ? text.split(',')[0] : text;

const isInPolicyCenter = ({ system }: Agreement) => system === 'POLICY_CENTER';
const policyDetails = (agreement: Agreement) =>
  isInPolicyCenter(agreement) && !PolicyHelper.isPowersportsLob(agreement)
    ? policyDetailsPages.pageOf('/policyDetails', agreement)
    : undefined;

const insuredVehicles = (agreement: Agreement) => [...insured(agreement), vehicleNames(agreement)];

const commercialTile: Tile = {
  icon: 'commercial',
  details: policyDetails,
  subheader: () => ({ value: 'Commercial' }),
  lines: agreement => insured(agreement, 'PAK number'),
};
const propertyTile: Tile = {
  icon: 'home',
  details: agreement =>
    isInPolicyCenter(agreement) ? policyDetailsPages.pageOf('/propertyPolicyDetails', agreement) : undefined,
  lines: insured,
};

const tiles: Partial<Record<AgreementLabel, Tile>> = {
  [AgreementLabel.auto]: {
    icon: 'car',
    details: policyDetails,
    subheader: vehicleHeader,
    lines: insuredVehicles,
  },
  [AgreementLabel.motorcycle]: { icon: 'motorcycle', lines: insuredVehicles },
  [AgreementLabel.rv]: { icon: 'rv', details: policyDetails, lines: insuredVehicles },
  [AgreementLabel.boat]: { icon: 'boat', details: policyDetails, lines: insured },
  [AgreementLabel.umbrella]: { icon: 'umbrella', lines: insured },
  [AgreementLabel.homeowners]: propertyTile,
  [AgreementLabel.rentalHomeowners]: propertyTile,
  [AgreementLabel.property]: propertyTile,
  [AgreementLabel.renters]: propertyTile,
  [AgreementLabel.condo]: propertyTile,
  [AgreementLabel.fixedLife]: {
    icon: 'life',
    details: policyDetails,
    subheader: ({ specifiedAmount }) => present('Specified amount', specifiedAmount),
    lines: ({ number, cashValue, asOfDate }) => [
      { label: 'Policy number', value: number },
      present('Cash value', cashValue),
      present('As of', processAsOfDate(asOfDate)),
    ],
  },
  [AgreementLabel.variableLife]: {
    icon: 'life',
    details: policyDetails,
    subheader: ({ specifiedAmount }) => present('Specified amount', specifiedAmount),
    lines: ({ number, cashValue, asOfDate }) => [
      { label: 'Policy number', value: number },
      present('Cash Value', cashValue),
      present('As of', DateFormatter.appDate(asOfDate)),
    ],
  },
  [AgreementLabel.ira]: {
    icon: 'account',
    details: policyDetails,
    subheader: ({ cashValue, asOfDate }) => (asOfDate ? present('Account balance', cashValue) : undefined),
    lines: ({ number, asOfDate }) =>
      number ? [{ label: 'Policy number', value: number }, present('As of', processAsOfDate(asOfDate))] : [],
  },
  [AgreementLabel.nonQualified]: {
    icon: 'account',
    subheader: ({ cashValue }) => present('Account Balance', cashValue),
    lines: ({ number, asOfDate }) => [
      { label: 'Policy number', value: number },
      present('As of', processAsOfDate(asOfDate)),
    ],
  },
  [AgreementLabel.annuity]: {
    icon: 'account',
    details: policyDetails,
    subheader: ({ cashValue, asOfDate }) =>
      asOfDate ? present(`Balance as of ${processAsOfDate(asOfDate)}`, cashValue) : undefined,
    lines: ({ number }) => [present('Policy number', number)],
  },
  [AgreementLabel.retirementPlan]: {
    icon: 'retirement',
    title: ({ orgName }) => orgName,
    details: agreement => policyDetailsPages.pageOf('/retirementPolicyDetails', agreement),
    subheader: ({ totalBalance, asOfDate }) =>
      present(asOfDate ? `Balance as of ${processAsOfDate(asOfDate)}` : 'Balance', totalBalance),
    lines: ({ number }) => [{ label: 'Plan Number', value: number }],
  },
};

/** None for what the list doesn't show, and for pets, which share a tile. */
export const tileIcon = (label: AgreementLabel): IconName | undefined => tiles[label]?.icon;

/** One policy or account of the customer. */
export function PolicyTile({ agreement }: { agreement: Agreement }) {
  const tile = agreement.type === 'Commercial' ? commercialTile : tiles[agreement.agreementLabel];
  if (!tile) return null;
  const subheader = tile.subheader?.(agreement);
  return (
    <View style={tileStyles.tile}>
      <TileHeader
        icon={tile.icon}
        title={tile.title ? tile.title(agreement) : agreement.displayTitle}
        opens={tile.details?.(agreement)}
      />
      {subheader && <TileSubheader {...subheader} />}
      <TileElements lines={tile.lines(agreement).filter(line => line !== undefined)} />
    </View>
  );
}
