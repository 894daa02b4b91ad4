import { EligibleDiscount } from '../../services/vehicles/eligible_discount';
import type { DriverChange } from '../driver_change';
import { DriverResponse } from '../driver_models';
import { changeOf, cy, discountOf } from '../test_changes';
import { type DiscountAnswers, discountUpdates } from './discount_answers';

const adding = (policyState: string, ...eligibleDiscounts: EligibleDiscount[]) =>
  changeOf('ADD_DRIVER', { policyState, savedDriver: new DriverResponse({ eligibleDiscounts }) });
const editing = (...eligibleDiscounts: EligibleDiscount[]) =>
  changeOf('EDIT_DRIVER', { driver: cy.copyWith({ eligibleDiscounts }) });

const course = discountOf('DriverTraining', 'true', { trainingCourseCompletionDate: '2022-06-11' });
const sameCourse: DiscountAnswers = { accidentPrevention: 'yes', accidentPreventionDate: '06/11/2022' };
const occupation = EligibleDiscount.fromJson({
  eligibleDiscountId: 'GroupOccupation',
  selectedOptionValue: 'ENG',
  availableOptions: [{ optionDescription: 'Educator', optionValue: 'EDU' }],
});

test.each<[string, DriverChange, DiscountAnswers, string[]]>([
  ['what the service holds', editing(course), sameCourse, []],
  [
    'another date',
    editing(course),
    { ...sameCourse, accidentPreventionDate: '01/02/2023' },
    ['DriverTraining true 2023-01-02'],
  ],
  ['a course taken back', editing(course), { accidentPrevention: 'no' }, ['DriverTraining false 2022-06-11']],
  [
    'an advanced course whose date is not asked for',
    editing(course.copyWith({ eligibleDiscountId: 'AdvancedDriverTraining' })),
    { advancedAccidentPrevention: 'yes' },
    [],
  ],
  ['another occupation', editing(occupation), { currentOccupation: 'Educator' }, ['GroupOccupation EDU']],
  ['a first "no"', adding('TX', discountOf('GoodStudent')), { goodStudent: 'no' }, ['GoodStudent false']],
  [
    'an associate',
    adding('TX', discountOf('Associate')),
    { associate: 'yes', associateNumber: '123456' },
    ['Associate true 123456'],
  ],
  [
    'an advanced course in Delaware',
    adding('DE', course),
    { ...sameCourse, advancedAccidentPrevention: 'yes', advancedAccidentPreventionDate: '07/01/2022' },
    ['AdvancedDriverTraining true 2022-07-01'],
  ],
  ['a course in Kentucky', adding('KY', course), { ...sameCourse, usArmedForces: 'no' }, ['USArmedForces false']],
  ['the armed forces elsewhere', adding('TX', discountOf('USArmedForces')), { usArmedForces: 'yes' }, []],
])('what is sent for %s', (_, change, answers, expected) => {
  const sent = discountUpdates(change, answers).map(
    ({ eligibleDiscountId, selectedOptionValue, qualifyingInformation }) =>
      [eligibleDiscountId, selectedOptionValue, ...Object.values(qualifyingInformation)].filter(Boolean).join(' '),
  );
  expect(sent).toEqual(expected);
});
