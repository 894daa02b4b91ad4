import { Model, flag, list, object, or, text } from '../../../base/model';

class AvailableOption extends Model({
  isMandatory: flag,
  optionDescription: text,
  optionValue: text,
}) {}

/** What the customer answered to qualify for a discount. */
export class QualifyingInformation extends Model({
  selectedAntiTheft: list(text),
  associateNumber: text,
  trainingCourseCompletionDate: text,
}) {}

/** A discount that a driver or a vehicle may qualify for. */
export class EligibleDiscount extends Model({
  availableOptions: or(list(object(() => AvailableOption)), []),
  description: text,
  eligibleDiscountId: text,
  name: text,
  qualifyingInformation: or(
    object(() => QualifyingInformation),
    new QualifyingInformation({}),
  ),
  selectedOptionValue: text,
}) {}
