interface Problem {
  value: string;
  /** The value itself unless given. */
  label?: string;
  subtitle?: string;
  followUp?: {
    question: string;
    /** Each answer, and the reason that is sent for it. */
    reasons: Record<string, string>;
  };
}

const describeIt = 'Please select the one that best describes the problem';

const jumpStart = 'Jump Start (Did not stall while driving)';
const tow = 'Tow (Not leaking fuel)';
const noKeys = 'Lockout - Keys broken/missing';
const noFuel = 'Out of Fuel (Cost of fuel not covered)';

export const problems: readonly Problem[] = [
  {
    value: 'Dead battery',
    subtitle: 'Jump Start',
    followUp: {
      question: describeIt,
      reasons: {
        'Have not attempted a jump start': jumpStart,
        'Vehicle never started': jumpStart,
        'Vehicle did not stall while driving': jumpStart,
      },
    },
  },
  {
    value: 'Flat tire',
    subtitle: 'One or more flat tires',
    followUp: {
      question: describeIt,
      reasons: {
        'One flat tire – good spare': 'One Flat Tire - Good spare',
        'One flat tire – no spare': tow,
        'Multiple flat tires': 'Multiple Flat Tires',
      },
    },
  },
  {
    value: 'Locked out',
    subtitle: 'Door unlock, missing or broken keys',
    followUp: {
      question: describeIt,
      reasons: {
        'Keys are accessible in the car once a door is opened': 'Lockout - Keys in car',
        'Keys are missing or broken': noKeys,
        'Keys are in trunk': noKeys,
      },
    },
  },
  {
    value: 'Tow',
    subtitle: 'Vehicle inoperable',
    followUp: {
      question: describeIt,
      reasons: {
        Overheating: tow,
        'Brakes not working': tow,
        'Fluid (not fuel) leak': tow,
        'Electrical problems': tow,
        'Transmission issues': tow,
        'Vehicle stall while driving': tow,
        'Vehicle off-road, not drivable': tow,
      },
    },
  },
  {
    value: 'Out of fuel',
    subtitle: 'Gasoline, diesel, out of charge',
    followUp: {
      question: 'Please select the fuel type',
      reasons: { Gasoline: noFuel, Diesel: noFuel, Electric: noFuel },
    },
  },
  { value: 'Vehicle Stuck', label: 'Vehicle stuck', subtitle: 'Stuck in mud, ice snow, etc.' },
  { value: 'Unknown Problem', label: 'Other' },
];

export const followUpOf = (problem: string | undefined) => problems.find(({ value }) => value === problem)?.followUp;

/** A problem without a follow-up question is its own reason. */
export function disablementReason({ problem, answer = '' }: { problem: string; answer?: string }): string {
  const followUp = followUpOf(problem);
  return followUp ? (followUp.reasons[answer] ?? 'Unknown Problem') : problem;
}
