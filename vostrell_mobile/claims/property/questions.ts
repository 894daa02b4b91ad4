import type { Incident } from '../models/claim_types';

/** Which questions a cause calls for. The service's lists are compared by description here, by key there. */
const forcesOfNature = [
  'Hail damage',
  'Wind damage',
  'Water damage, from weather',
  'Weight of ice, snow or sleet',
  'Freezing',
  'Lightning',
  'Earthquake, earth movement or landslide',
  'All other physical damage',
];
const withoutPolice = [...forcesOfNature, 'Water damage, not from weather'];
const byTrees = [...forcesOfNature, 'Equipment breakdown or power surge'];
const spoilingFood = [
  'WIND',
  'WATER_WEATHER',
  'WEIGHT_OF_ICE',
  'FREEZING',
  'LIGHTNING',
  'EQUIPMENT_BREAKDOWN',
  'OTHER_PHYSICAL',
];

export const asksForPolice = (cause?: Incident) =>
  cause !== undefined && !withoutPolice.includes(cause.description ?? '');
export const asksForTrees = (cause?: Incident) => byTrees.includes(cause?.description ?? '');
export const asksForFood = (cause?: Incident) => spoilingFood.includes(cause?.key ?? '');
export const isTheftFromVehicle = (cause?: Incident) => cause?.key === 'THEFT_FROM_VEHICLE';

export const waterSource = { plumbing: 'Plumbing or appliance', roof: 'Roof leak', other: 'Other' };

/** Where the water may have come from; undefined when the cause is no water. */
export function waterSourcesFor(cause: Incident | undefined, sources: readonly Incident[]) {
  if (cause?.description === 'Water damage, not from weather') return sources;
  if (cause?.description !== 'Water damage, from weather') return undefined;
  return sources.filter(({ description }) => description !== waterSource.plumbing);
}
