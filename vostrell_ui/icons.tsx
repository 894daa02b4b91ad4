/*
 * Ties the kit's icon names to Material glyphs and to code points of another font, and draws the
 * glyphs. One table feeds it all: its keys make up the `IconName` type and the runtime list, the
 * first entry of a row is the glyph to draw, and the numbers after it serve only the way back from
 * a code point to a name. A new row therefore widens the type, the list and the lookup at once.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { useTheme } from './theme/theme';

/**
 * Taken from the component's own props, so that a misspelt glyph in the table fails to compile.
 */
type Glyph = ComponentProps<typeof MaterialIcons>['name'];

/** The kit's icons by meaning: how each is drawn, and the places that it has in the insurer's own icon font. */
const icons = {
  check: ['check', 0xe00d],
  cross: ['close', 0xe00b],
  question: ['question-mark', 0xe00c],
  info: ['info-outline', 0xe000],
  warning: ['warning-amber', 0xe006],
  error: ['error-outline', 0xe007],
  fault: ['error'],
  close: ['close', 0xe01d],
  clear: ['cancel'],
  add: ['add', 0xe090],
  remove: ['remove', 0xe08f],
  delete: ['delete-outline'],
  edit: ['edit', 0xe040],
  help: ['help-outline'],
  search: ['search'],
  more: ['more-horiz'],
  back: ['arrow-back-ios-new', 0xe011],
  forward: ['chevron-right', 0xe013, 0xe078],
  up: ['arrow-upward', 0xe010],
  down: ['arrow-downward', 0xe00f],
  trendUp: ['trending-up', 0xe09c],
  trendDown: ['trending-down', 0xe09d],
  expand: ['expand-more'],
  dropDown: ['arrow-drop-down'],
  refresh: ['refresh'],
  shown: ['visibility-off', 0xe04d],
  hidden: ['visibility', 0xe08b],
  calendar: ['calendar-month', 0xe017],
  clock: ['schedule', 0xe095],
  camera: ['photo-camera', 0xe019],
  shareAndroid: ['share', 0xe089],
  shareApple: ['ios-share', 0xe08a],
  phone: ['phone', 0xe01a],
  profile: ['account-circle', 0xe001],
  person: ['person', 0xe05a],
  drivers: ['people', 0xe062],
  agent: ['support-agent', 0xe004],
  logo: ['shield', 0xe056],
  logout: ['logout', 0xe057],
  idCard: ['badge', 0xe051],
  download: ['download'],
  documents: ['description', 0xe03d],
  bill: ['receipt-long', 0xe016],
  premium: ['request-quote', 0xe05b],
  futureBill: ['event-repeat', 0xe05c],
  payments: ['payments', 0xe018],
  card: ['credit-card', 0xe03a],
  bank: ['account-balance', 0xe01c],
  wallet: ['account-balance-wallet', 0xe00e],
  discount: ['local-offer', 0xe063],
  coverage: ['verified-user', 0xe0a3],
  notCovered: ['gpp-bad', 0xe066],
  payPerMile: ['speed', 0xe08d],
  car: ['directions-car', 0xe015, 0xe06a, 0xe07b],
  boat: ['directions-boat', 0xe06b, 0xe07c],
  bundle: ['layers', 0xe06c, 0xe06d],
  home: ['home', 0xe06e, 0xe07e],
  renters: ['apartment', 0xe07a],
  life: ['favorite-border', 0xe06f, 0xe07f],
  motorcycle: ['two-wheeler', 0xe070, 0xe080],
  pet: ['pets', 0xe072],
  retirement: ['savings', 0xe073],
  annuity: ['savings', 0xe069],
  account: ['account-balance', 0xe068],
  rv: ['rv-hookup', 0xe074],
  trailer: ['local-shipping', 0xe075],
  umbrella: ['umbrella', 0xe077, 0xe081],
  commercial: ['business', 0xe032],
  empty: ['check-box-outline-blank', 0xe079],
  quote: ['request-quote', 0xe07d],
  manageVehicles: ['garage', 0xe0a4],
  roadside: ['car-repair', 0xe099],
  repairShop: ['car-repair', 0xe031],
  driveIn: ['garage', 0xe025],
  decideLater: ['hourglass-empty', 0xe005],
  repair: ['handyman', 0xe098],
  claim: ['assignment', 0xe04c],
  accident: ['car-crash', 0xe01e],
  hitAnimal: ['pets', 0xe01f],
  hitObject: ['fence', 0xe020],
  hitCart: ['shopping-cart', 0xe023],
  earthMovement: ['landslide', 0xe03e],
  fallingObject: ['south', 0xe021],
  stolenParts: ['tire-repair', 0xe092],
  ranOffRoad: ['remove-road', 0xe082],
  theft: ['no-encryption-gmailerrorred', 0xe094],
  flood: ['flood', 0xe047],
  hail: ['grain', 0xe04b],
  storm: ['thunderstorm', 0xe0a5],
  collision: ['minor-crash', 0xe022],
  fire: ['local-fire-department', 0xe046],
  other: ['more-horiz', 0xe0a1],
  glass: ['broken-image', 0xe04a],
  interior: ['airline-seat-recline-normal', 0xe052],
  engine: ['settings', 0xe043],
  tire: ['tire-repair', 0xe093],
  undercarriage: ['car-repair', 0xe0a0],
  rollover: ['autorenew', 0xe087],
  takeOver: ['north-west'],
  currentLocation: ['near-me'],
  workingOnIt: ['construction'],
  drag: ['drag-handle'],
  tap: ['touch-app'],
  star: ['star'],
  starOutline: ['star-border'],
  mail: ['mail-outline'],
  place: ['place'],
  website: ['language'],
  socialMedia: ['groups'],
  list: ['list'],
  fingerprint: ['fingerprint'],
  face: ['face'],
  notification: ['notifications-none'],
  message: ['sms'],
} as const satisfies Record<string, readonly [Glyph, ...number[]]>;

/**
 * The names stay exact because the table is checked with `satisfies`; an annotation as
 * `Record<string, ...>` would widen this type to `string`, and misspelt names would pass.
 */
export type IconName = keyof typeof icons;
/**
 * Keeps the order of the table, and the lookup below takes the first row that holds the number. If
 * a code point stood in two rows, the upper one would win. 0xe06a leads to `car` through the
 * second of its numbers; a number in no row gives undefined. Glyph names in the rows are strings,
 * so they never match a number.
 */
export const iconNames = Object.keys(icons) as IconName[];

/** The icon at a place of the insurer's own icon font. */
export const iconAt = (codePoint: number) =>
  iconNames.find(name => (icons[name] as readonly unknown[]).includes(codePoint));

/**
 * Only the name is required; a bare icon is 24 in size and takes its colour from the theme.
 */
interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
}

/** A glyph; it says nothing to a screen reader, the control around it does. */
export function Icon({ name, size = 24, color }: IconProps) {
  // Read even when the caller gives a `color`, which wins over it, because a hook has to run on
  // every render.
  const { icon } = useTheme();
  return <MaterialIcons name={icons[name][0]} size={size} color={color ?? icon} aria-hidden />;
}
