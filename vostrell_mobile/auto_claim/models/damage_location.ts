import { type Field, text } from '../../../base/model';

/** The areas of a vehicle that can be damaged, by the service's codes. */
const damageLocations = [
  'FRONT_BUMPER',
  'FRONT_LEFT_BUMPER',
  'FRONT_RIGHT_BUMPER',
  'FRONT_LEFT_WING',
  'FRONT_RIGHT_WING',
  'LEFT_FRONT_DOOR',
  'RIGHT_FRONT_DOOR',
  'LEFT_REAR_DOOR',
  'RIGHT_REAR_DOOR',
  'REAR_ROOF',
  'HOOD',
  'TRUNK',
  'ROOF',
  'REAR_LEFT_WING',
  'REAR_RIGHT_WING',
  'REAR_BUMPER',
  'REAR_LEFT_BUMPER',
  'REAR_RIGHT_BUMPER',
  'GLASS',
  'INTERIOR',
  'MECHANICAL',
  'TIRE',
  'UNDERCARRIAGE',
  'ROLLOVER',
  'REPAIRS',
] as const;

export type DamageLocation = (typeof damageLocations)[number];

/** None for a code that the app doesn't know. */
export const damageLocation: Field<DamageLocation | undefined> = {
  read: code => damageLocations.find(known => known === code),
  write: text.write,
};
