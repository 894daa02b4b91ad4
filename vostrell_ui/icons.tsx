import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { useTheme } from './theme/theme';

type Glyph = ComponentProps<typeof MaterialIcons>['name'];

/** What each glyph of the kit means, and how it is drawn. */
const glyphs = {
  check: 'check',
  cross: 'close',
  question: 'question-mark',
  warning: 'warning-amber',
  error: 'error-outline',
  close: 'close',
  clear: 'cancel',
  add: 'add',
  remove: 'remove',
  delete: 'delete-outline',
  edit: 'edit',
  help: 'help-outline',
  more: 'more-horiz',
  back: 'arrow-back-ios-new',
  forward: 'chevron-right',
  dropDown: 'arrow-drop-down',
  refresh: 'refresh',
  shown: 'visibility-off',
  hidden: 'visibility',
  calendar: 'calendar-month',
  clock: 'schedule',
  camera: 'photo-camera',
  shareAndroid: 'share',
  shareApple: 'ios-share',
  person: 'person',
  car: 'directions-car',
  pet: 'pets',
  accident: 'car-crash',
  hitAnimal: 'pets',
  hitObject: 'fence',
  hitCart: 'shopping-cart',
  earthMovement: 'landslide',
  fallingObject: 'south',
  stolenParts: 'tire-repair',
  ranOffRoad: 'remove-road',
  theft: 'no-encryption-gmailerrorred',
  flood: 'flood',
  hail: 'grain',
  storm: 'thunderstorm',
  collision: 'minor-crash',
  other: 'more-horiz',
  fire: 'local-fire-department',
  empty: 'check-box-outline-blank',
  account: 'account-balance',
  boat: 'directions-boat',
  commercial: 'business',
  life: 'favorite-border',
  home: 'home',
  motorcycle: 'two-wheeler',
  retirement: 'savings',
  rv: 'rv-hookup',
  umbrella: 'umbrella',
  agent: 'support-agent',
  workingOnIt: 'construction',
  logo: 'shield',
  logout: 'logout',
  idCard: 'badge',
  quote: 'request-quote',
  manageVehicles: 'garage',
  roadside: 'car-repair',
  drag: 'drag-handle',
  star: 'star',
  starOutline: 'star-border',
  phone: 'phone',
  mail: 'mail-outline',
  place: 'place',
  website: 'language',
  socialMedia: 'groups',
  list: 'list',
  fingerprint: 'fingerprint',
  face: 'face',
} as const satisfies Record<string, Glyph>;

export type IconName = keyof typeof glyphs;

interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
}

/** A glyph; it says nothing to a screen reader, the control around it does. */
export function Icon({ name, size = 24, color }: IconProps) {
  const { icon } = useTheme();
  return <MaterialIcons name={glyphs[name]} size={size} color={color ?? icon} aria-hidden />;
}
