import { mayHaveGoneThrough } from '../../../common/may_have_gone_through';
import { settings } from '../../../settings';

const serviceNames = { bastrynAuto: 'repair shop', driveIn: 'drive-in', secondaryTow: 'tow', rentalCar: 'rental car' };
export type BookedService = keyof typeof serviceNames;

/** What has come of the lists of services that were sent for a claim. Each list replaces the one before it. */
export interface Booking {
  /** The last list; an empty one takes the services back. */
  readonly asked: readonly BookedService[];
  readonly outcome: 'accepted' | 'refused' | 'unknown';
  /** What the service holds now or, once an answer was lost, may hold. */
  readonly held: readonly BookedService[];
  readonly isInDoubt: boolean;
}

export function bookingAfter({ asked, outcome }: Pick<Booking, 'asked' | 'outcome'>, earlier?: Booking): Booking {
  const { held = [], isInDoubt = false } = earlier ?? {};
  const now = {
    accepted: { held: asked, isInDoubt: false },
    refused: { held, isInDoubt },
    unknown: { held: [...new Set([...held, ...asked])], isInDoubt: true },
  };
  return { asked, outcome, ...now[outcome] };
}

/** What the customer has to know where the service may not hold what they asked for last. */
export function bookingTrouble(booking?: Booking): string | undefined {
  const sentences = booking ? troubleAfter[booking.outcome](booking).filter(Boolean) : [];
  if (sentences.length === 0) return undefined;
  return `${sentences.join(' ')} Please call us at ${settings.phone.claimsAndRoadside} to check your services.`;
}

const troubleAfter: Record<Booking['outcome'], (booking: Booking) => (string | false)[]> = {
  accepted: () => [],
  refused: ({ asked, held, isInDoubt }) => [
    asked.length > 0 &&
      `${held.length > 0 ? `Your latest choice of ${named(asked)}` : `The ${named(asked)} you chose`} could not be booked.`,
    held.length > 0 &&
      `Your previous booking of the ${named(held)} ${isInDoubt ? 'may have gone through' : 'still stands, unchanged'}.`,
  ],
  unknown: ({ asked, held }) => [
    asked.length > 0
      ? mayHaveGoneThrough(`your booking of the ${named(asked)}`)
      : held.length > 0 && mayHaveGoneThrough(`canceling the ${named(held)}`),
  ],
};

/** repair shop, tow and rental car */
const named = (services: readonly BookedService[]) =>
  services
    .map(service => serviceNames[service])
    .join(', ')
    .replace(/, ([^,]+)$/, ' and $1');
