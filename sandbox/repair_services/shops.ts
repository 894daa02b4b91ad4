/*
 * Turns a fixed table of sites into the shop records that are answered for a town. shopsAround
 * picks the list for a type, fills in the town's address and derives ids and phone numbers from
 * each site's position in the list. positionFrom then converts distance and bearing into
 * coordinates. Records keep the order of the table, not of distance, so inserting a site renumbers
 * those after it.
 */
import type { Place } from '../calls/places';
import { inDays, slashed } from '../data/days';

interface Site {
  name: string;
  /** The town's own address unless given. */
  street?: string;
  miles: number;
  /** From the town, in degrees east of north; a site without it has no coordinates. */
  bearing?: number;
  /** What sets the site apart in the answer. */
  more?: object;
}

const times = ['9:00 AM', '10:30 AM', '1:30 PM', '3:00 PM'];
/**
 * Days at even positions get all four times and those at odd positions lose the 9:00 AM one. So
 * bookable(2, 3) offers four times in two days and three times in three days, and bookable() gives
 * an empty list of appointments.
 */
const bookable = (...days: number[]) => ({
  appointments: days.map((day, index) => ({
    appointmentDate: slashed(inDays(day)),
    appointmentTimes: times.slice(index % 2),
  })),
});

/** Every town has the same sites around it, in no order. */
export const sites: Record<string, Site[]> = {
  bastrynAuto: [
    { name: 'Anchor Collision Center', street: '905 Ridge Pike', miles: 10, bearing: 80 },
    { name: 'Keystone Auto Body', miles: 2.4, bearing: 300 },
    {
      name: 'Miller & Sons Collision',
      street: '77 Foundry Lane',
      miles: 3.1,
      bearing: 140,
      more: { workNumber: null },
    },
    { name: 'Brightway Paint and Body', street: '1420 Canal Road', miles: 4.6, bearing: 220 },
    { name: 'Summit Car Care', street: '36 Quarry Hill Road', miles: 5.2, bearing: 110 },
    { name: 'Lakeview Body Works', street: '2800 Shore Drive', miles: 6.8, bearing: 45 },
    { name: 'Precision Collision', street: '19 Depot Street', miles: 7.5, bearing: 330 },
    { name: 'Northgate Auto Repair', street: '640 Turnpike Road', miles: 8.3, bearing: 15 },
    { name: 'Valley Fender Shop', street: '5 Mill Creek Road', miles: 12.3 },
  ],
  driveIn: [
    { name: 'Downtown Drive-In', street: '210 Union Street', miles: 2.4, bearing: 10, more: bookable(1, 2, 3, 6, 7) },
    {
      name: 'Fairgrounds Storm Drive-In',
      street: '1 Fairgrounds Way',
      miles: 8,
      bearing: 250,
      more: { catastropheDriveIn: true, ...bookable(2, 3) },
    },
    { name: 'Eastside Drive-In', street: '88 Commerce Drive', miles: 5.5, bearing: 200, more: bookable() },
  ],
};

const milesPerDegree = 69;

/**
 * The type must be a key of sites, since an unknown one makes the map call throw. The site's own
 * extras are spread last, so they replace defaults such as catastropheDriveIn or workNumber.
 */
export const shopsAround = (town: Place, type: string) =>
  sites[type].map(({ name, street = town.name, miles, bearing, more }, index) => ({
    shopID: `${type}:${town.postalCode}:${index + 1}`,
    shopName: name,
    displayName: name,
    contactName: 'Front desk',
    workNumber: `717-555-01${60 + index}`,
    proximateDistance: `${miles} miles`,
    catastropheDriveIn: false,
    primaryAddress: {
      displayName: street,
      addressLine1: street,
      city: town.locality,
      state: town.administrativeArea,
      postalCode: index === 1 ? `${town.postalCode}-2204` : town.postalCode,
      country: 'US',
      county: town.subAdministrativeArea,
      addressType: 'business',
      ...(bearing !== undefined && positionFrom(town, { miles, bearing })),
      publicID: `adr:${town.postalCode}${index + 1}`,
      hexID: `a${index + 1}f0`,
    },
    subtype: 'AutoRepairShop',
    driveInID: type === 'driveIn' ? `di:${index + 1}` : null,
    contactType: 'COMPANY',
    isQuillMereFacility: false,
    ...more,
  }));

/**
 * Treats the ground as flat, which is close enough over a few miles. At latitude 40, 10 miles at
 * bearing 80 are 0.145 degrees: 0.025 go north, and the 0.143 east become 0.186 of longitude,
 * because meridians lie closer together there.
 */
function positionFrom({ latitude, longitude }: Place, { miles, bearing }: { miles: number; bearing: number }) {
  const radians = Math.PI / 180;
  const degrees = miles / milesPerDegree;
  return {
    latitude: latitude + degrees * Math.cos(bearing * radians),
    longitude: longitude + (degrees * Math.sin(bearing * radians)) / Math.cos(latitude * radians),
  };
}
