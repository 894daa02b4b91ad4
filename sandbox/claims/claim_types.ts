/**
 * Holds the incident and damage types for property claims, written as short rows that are expanded
 * into objects carrying their category. The lists are flat and callers filter them by category, so
 * the PROPERTY_WATER entries stand beside the PROPERTY ones and only that field tells them apart.
 */
type Row = [key: string, description: string, secondaryDescription?: string];

/**
 * A row of two leaves secondaryDescription undefined, and JSON then omits it: WIND is answered
 * without the field, THEFT with it.
 */
const listed = (category: string, rows: Row[]) =>
  rows.map(([key, description, secondaryDescription]) => ({ category, key, description, secondaryDescription }));

/** The app decides by some of these keys and descriptions what it asks next. */
export const incidents = [
  ...listed('PROPERTY', [
    ['WIND', 'Wind damage'],
    ['HAIL', 'Hail damage'],
    ['WATER_WEATHER', 'Water damage, from weather', 'Rain, melting snow or ice'],
    ['WATER_NON_WEATHER', 'Water damage, not from weather', 'A burst pipe, a leaking appliance'],
    ['FIRE', 'Fire or smoke'],
    ['FREEZING', 'Freezing'],
    ['LIGHTNING', 'Lightning'],
    ['WEIGHT_OF_ICE', 'Weight of ice, snow or sleet'],
    ['EARTH_MOVEMENT', 'Earthquake, earth movement or landslide'],
    ['EQUIPMENT_BREAKDOWN', 'Equipment breakdown or power surge'],
    ['THEFT', 'Theft', 'From your home or away from it'],
    ['THEFT_FROM_VEHICLE', 'Theft from a vehicle'],
    ['IDENTITY_THEFT', 'Identity theft'],
    ['LOST_ITEM', 'Lost item'],
    ['VANDALISM', 'Vandalism'],
    ['OTHER_PHYSICAL', 'All other physical damage'],
  ]),
  ...listed('PROPERTY_WATER', [
    ['PLUMBING', 'Plumbing or appliance'],
    ['ROOF_LEAK', 'Roof leak'],
    ['SEWER_BACKUP', 'Sewer or drain backup'],
    ['WATER_OTHER', 'Other'],
  ]),
];

export const damages = listed('PROPERTY', [
  ['ROOF', 'Roof'],
  ['SIDING', 'Siding or outside walls'],
  ['WINDOWS', 'Windows or doors'],
  ['GUTTERS', 'Gutters'],
  ['INTERIOR', 'Ceilings, walls or floors inside'],
  ['BASEMENT', 'Basement or foundation'],
  ['OUTBUILDING', 'Garage, barn or shed'],
]);
