import { DateFormatter } from '../../../base/date_formatter';
import type { Agreement } from '../../services/policies/agreement';
import type { TileLine } from './tile_parts';

export const insured = ({ number, endDate }: Agreement, numberLabel = 'Policy number'): readonly TileLine[] => [
  { label: numberLabel, value: number },
  { label: 'Effective through', value: DateFormatter.longDate(endDate) },
];

/** The first vehicle and how many more there are; nothing without vehicles. */
export function vehicleHeader({ vehicleList = [] }: Agreement): TileLine | undefined {
  const [first, ...others] = vehicleList;
  return (
    first && {
      value: [first.fullMake, first.model].filter(Boolean).join(' '),
      label: others.length > 0 ? `and ${others.length} more` : undefined,
    }
  );
}

export const vehicleNames = ({ vehicleList = [] }: Agreement): TileLine | undefined =>
  vehicleList.length > 0
    ? { label: 'Vehicles', value: vehicleList.map(({ displayName = '' }) => displayName).join('\n') }
    : undefined;
