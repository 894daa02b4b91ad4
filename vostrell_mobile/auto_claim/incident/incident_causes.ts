/*
 * Lists the causes offered on the incident details page, each with the code stored in the claim
 * and the text and icon shown for it.
 */
import type { IconName } from '../../../vostrell_ui/icons';

/**
 * Shown in this order. Codes have to be unique, as they are the picker's values, while icons may
 * repeat: "collision" serves two causes. The incident details page compares with "VEHICLE" to show
 * its rear-end questions, so renaming that code here alone would hide them.
 */
export const incidentCauses: readonly { code: string; text: string; icon: IconName }[] = [
  { code: 'VEHICLE', text: 'Accident with Other Vehicle(s)', icon: 'accident' },
  { code: 'FIXED_OBJECT', text: 'Contact with Fixed Object', icon: 'hitObject' },
  { code: 'ANIMAL', text: 'Contact with Animal', icon: 'hitAnimal' },
  { code: 'SHOPPING_CART', text: 'Contact with Shopping Cart', icon: 'hitCart' },
  { code: 'EARTH_MOVEMENT', text: 'Earth Movement', icon: 'earthMovement' },
  { code: 'FALLING_OBJECT', text: 'Falling/Flying Object', icon: 'fallingObject' },
  { code: 'PARTIAL_THEFT', text: 'Partial Theft (e.g. wheels stolen)', icon: 'stolenParts' },
  { code: 'RAN_OFF_ROAD', text: 'Ran Off Road', icon: 'ranOffRoad' },
  { code: 'THEFT', text: 'Theft', icon: 'theft' },
  { code: 'FLOOD', text: 'Flood Damage', icon: 'flood' },
  { code: 'HAIL', text: 'Hail Damage', icon: 'hail' },
  { code: 'WEATHER_OTHER', text: 'Weather Damage All Other', icon: 'storm' },
  { code: 'COLLISION_OTHER', text: 'Collision All Other', icon: 'collision' },
  { code: 'COMPREHENSIVE_ALL_OTHER', text: 'Comprehensive All Other', icon: 'other' },
  { code: 'FIRE', text: 'Fire', icon: 'fire' },
  { code: 'VANDALISM', text: 'Vandalism and Malicious Mischief', icon: 'collision' },
];
