import { DateFormatter } from '../../../base/date_formatter';
import type { YesNo } from '../../../vostrell_ui/choices/yes_no';
import { EligibleDiscount, QualifyingInformation } from '../../services/vehicles/eligible_discount';
import { type DriverChange, editedDriver } from '../driver_change';

/** A question that is not shown has no answer. */
export interface DiscountAnswers {
  goodStudent?: YesNo;
  studentAway?: YesNo;
  accidentPrevention?: YesNo;
  accidentPreventionDate?: string;
  advancedAccidentPrevention?: YesNo;
  advancedAccidentPreventionDate?: string;
  usArmedForces?: YesNo;
  associate?: YesNo;
  associateNumber?: string;
  currentOccupation?: string;
}

/** The discounts that the driver on the page may get. */
export function offeredDiscounts(change: DriverChange) {
  const answered = change.savedDriver?.eligibleDiscounts;
  const edited = editedDriver(change);
  const own = edited ? edited.eligibleDiscounts : answered;
  const find = (id: string, discounts = own) => discounts?.find(({ eligibleDiscountId }) => eligibleDiscountId === id);
  return {
    goodStudent: find('GoodStudent'),
    studentAway: find('StudentAway'),
    driverTraining: find('DriverTraining'),
    advancedDriverTraining: find('AdvancedDriverTraining'),
    usArmedForces: find('USArmedForces'),
    associate: find('Associate', answered ?? []),
    groupOccupation: edited && find('GroupOccupation'),
  };
}

/** Two states know a further discount for a driver who took the course, and the service does not offer it by itself. */
export const followUpsOfCourse = ({ policyState }: DriverChange, accidentPrevention: YesNo | undefined) => ({
  advancedCourse: policyState === 'DE' && accidentPrevention === 'yes',
  armedForces: policyState === 'KY' && accidentPrevention === 'yes',
});

const advancedTraining = followUp('AdvancedDriverTraining', 'Advanced Driver Training');
const armedForcesTraining = followUp('USArmedForces', 'U.S. Armed Forces');

function followUp(eligibleDiscountId: string, name: string) {
  return new EligibleDiscount({ eligibleDiscountId, name, description: name });
}

type Proof = Partial<Pick<QualifyingInformation, 'associateNumber' | 'trainingCourseCompletionDate'>>;

/** A date that was not asked for leaves the one on file alone. */
const completedOn = (date: string | undefined): Proof | undefined =>
  date ? { trainingCourseCompletionDate: DateFormatter.toYYYYMMDD(date) } : undefined;

/** The discount with the answer; nothing where the service holds just that. */
function answered(discount: EligibleDiscount | undefined, answer: YesNo | undefined, proof?: Proof) {
  if (!discount) return undefined;
  const selectedOptionValue = String(answer === 'yes');
  const isHeld =
    discount.selectedOptionValue === selectedOptionValue &&
    Object.entries(proof ?? {}).every(([name, value]) => discount.qualifyingInformation[name as keyof Proof] === value);
  if (isHeld) return undefined;
  const qualifyingInformation = answer === 'yes' && proof ? new QualifyingInformation(proof) : undefined;
  return discount.copyWith({ selectedOptionValue, qualifyingInformation });
}

function withOccupation(discount: EligibleDiscount | undefined, occupation: string | undefined) {
  const code = discount?.availableOptions.find(option => option.optionDescription === occupation)?.optionValue;
  return code && code !== discount.selectedOptionValue ? discount.copyWith({ selectedOptionValue: code }) : undefined;
}

/** What has to be sent for these answers, in the order of the questions. */
export function discountUpdates(change: DriverChange, answers: DiscountAnswers): EligibleDiscount[] {
  const offered = offeredDiscounts(change);
  const onFile = editedDriver(change) && offered;
  const { advancedCourse, armedForces } = followUpsOfCourse(change, answers.accidentPrevention);
  return [
    answered(offered.goodStudent, answers.goodStudent),
    answered(offered.studentAway, answers.studentAway),
    answered(offered.driverTraining, answers.accidentPrevention, completedOn(answers.accidentPreventionDate)),
    answered(
      advancedCourse ? advancedTraining : onFile?.advancedDriverTraining,
      answers.advancedAccidentPrevention,
      completedOn(answers.advancedAccidentPreventionDate),
    ),
    answered(armedForces ? armedForcesTraining : onFile?.usArmedForces, answers.usArmedForces),
    answered(offered.associate, answers.associate, { associateNumber: answers.associateNumber }),
    withOccupation(offered.groupOccupation, answers.currentOccupation),
  ].filter(discount => discount !== undefined);
}
