import type { AddReplaceVehicleBloc } from './add_replace_vehicle_bloc';

/** These states want to know whom a vehicle is registered to. */
const ownerStates = ['MD', 'NC', 'NY'];

const always = () => true;

/** The questions between the VIN and the rating, in their order. */
const isAsked = {
  AddReplaceVehicleAddlInt: always,
  AddReplaceVehicleAddlIntForm: ({ state }) => state.loanOrLease !== 'none',
  AddReplaceVehicleUsage: always,
  AddReplaceVehicleDamage: always,
  AddReplaceVehicleRegdOwner: ({ policyState = '' }) => ownerStates.includes(policyState),
  AddReplaceVehicleGarage: ({ garages }) => garages.length > 1,
} satisfies Record<string, (flow: AddReplaceVehicleBloc) => boolean>;

export type Question = keyof typeof isAsked;

/** None when all is said and the change can be rated. */
export function nextStep(step: Question, flow: AddReplaceVehicleBloc): Question | undefined {
  const questions = Object.keys(isAsked) as Question[];
  return questions.slice(questions.indexOf(step) + 1).find(question => isAsked[question](flow));
}
