import type { AddReplaceVehicleBloc } from './add_replace_vehicle_bloc';

interface Step {
  /** Ends the page's screen name. */
  topic: string;
  progress: number;
  /** Always, unless said otherwise. */
  isAsked?(flow: AddReplaceVehicleBloc): boolean;
}

/** These states want to know whom a vehicle is registered to. */
const ownerStates = ['MD', 'NC', 'NY'];

/** The questions between the VIN and the rating, by route name and in their order. */
export const steps = {
  AddReplaceVehicleAddlInt: { topic: 'Loan and or lease select', progress: 25 },
  AddReplaceVehicleAddlIntForm: {
    topic: 'Loan and or lease info',
    progress: 25,
    isAsked: ({ state }) => state.loanOrLease !== 'none',
  },
  AddReplaceVehicleUsage: { topic: 'Vehicle use and previously owned', progress: 25 },
  AddReplaceVehicleDamage: { topic: 'Damage and customization', progress: 40 },
  AddReplaceVehicleRegdOwner: {
    topic: 'Registered owner',
    progress: 75,
    isAsked: ({ policyState = '' }) => ownerStates.includes(policyState),
  },
  AddReplaceVehicleGarage: { topic: 'Garaging address', progress: 85, isAsked: ({ garages }) => garages.length > 1 },
} satisfies Record<string, Step>;

export type StepName = keyof typeof steps;

/** None when all is said and the change can be rated. */
export function stepAfter(step: StepName, flow: AddReplaceVehicleBloc): StepName | undefined {
  const names = Object.keys(steps) as StepName[];
  return names.slice(names.indexOf(step) + 1).find(name => (steps[name] as Step).isAsked?.(flow) ?? true);
}

export const screenName = ({ verb }: AddReplaceVehicleBloc, topic: string) => `${verb} a Vehicle - ${topic}`;
