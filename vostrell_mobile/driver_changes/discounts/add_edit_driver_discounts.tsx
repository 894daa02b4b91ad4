import { useState } from 'react';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { DateFormatter } from '../../../base/date_formatter';
import { VLYesNo } from '../../../vostrell_ui/choices/yes_no';
import { digitsOnly } from '../../../vostrell_ui/formatters';
import { useFieldValue, useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { VLDatePicker } from '../../../vostrell_ui/pickers/date_picker';
import { SearchableListSelector } from '../../../vostrell_ui/selectors/list_selector';
import { Heading } from '../../../vostrell_ui/text/text';
import { useSend } from '../../common/use_send';
import { Validators } from '../../common/validators';
import type { EligibleDiscount } from '../../services/vehicles/eligible_discount';
import { AnswerLost } from '../alter_change';
import { DriverBloc, SaveDiscounts } from '../driver_bloc';
import { headingOf } from '../driver_change';
import { DriverPage } from '../navigation/driver_page';
import { afterDiscounts } from '../navigation/next_step';
import { steps } from '../navigation/steps';
import { type DiscountAnswers, discountUpdates, followUpsOfCourse, offeredDiscounts } from './discount_answers';

const questions = {
  goodStudent: 'Is this driver a full-time high school or college student with at least a 3.0 GPA?',
  studentAway: 'Is this driver a full-time student living more than 100 miles away from home without a vehicle?',
  accidentPrevention: 'Has this driver completed an accident prevention course?',
  advancedAccidentPrevention: 'Has this driver completed an advanced accident prevention course?',
  usArmedForces: 'Was the Driving Course provided by the United States Armed Services',
  associate: 'Is this driver a Vostrell associate, agent or retiree?',
};

export function AddEditDriverDiscounts() {
  const bloc = useBloc(DriverBloc);
  const send = useSend(bloc);
  const { change } = useBlocState(bloc);
  const form = useVLForm<DiscountAnswers>();
  const [updateFailed, setUpdateFailed] = useState(false);
  const course = useFieldValue('accidentPrevention', form);
  const advanced = useFieldValue('advancedAccidentPrevention', form);
  const isAssociate = useFieldValue('associate', form) === 'yes';
  const offered = offeredDiscounts(change);
  const { advancedCourse, armedForces } = followUpsOfCourse(change, course);

  const save = async (answers: DiscountAnswers) => {
    const saved = await send(new SaveDiscounts(discountUpdates(change, answers), updateFailed), {
      onFailure(failure) {
        if (!(failure.cause instanceof AnswerLost)) setUpdateFailed(true);
      },
    });
    steps.open(afterDiscounts(saved.change, { updateFailed }), bloc);
  };

  const question = (name: keyof typeof questions, discount: EligibleDiscount | undefined, isFollowUp = false) => {
    const onFile = discount?.selectedOptionValue === 'true' ? 'yes' : 'no';
    return (
      (discount !== undefined || isFollowUp) && (
        <Label labelText={questions[name]}>
          <VLYesNo {...form.field(name)} initialValue={change.driverFlowName === 'EDIT_DRIVER' ? onFile : undefined} />
        </Label>
      )
    );
  };

  return (
    <DriverPage topic="Discounts" form={form} onContinue={save}>
      <Heading text={headingOf(change)} />
      {question('goodStudent', offered.goodStudent)}
      {question('studentAway', offered.studentAway)}
      {question('accidentPrevention', offered.driverTraining)}
      {course === 'yes' && <CompletionDate {...form.field('accidentPreventionDate')} course={offered.driverTraining} />}
      {question('advancedAccidentPrevention', offered.advancedDriverTraining, advancedCourse)}
      {course === 'yes' && advanced === 'yes' && (
        <CompletionDate {...form.field('advancedAccidentPreventionDate')} course={offered.advancedDriverTraining} />
      )}
      {question('usArmedForces', offered.usArmedForces, armedForces)}
      {question('associate', offered.associate)}
      {isAssociate && (
        <Label labelText="What is the driver's associate or agent number?">
          <VLTextInput
            {...form.field('associateNumber')}
            initialValue={offered.associate?.qualifyingInformation.associateNumber}
            isRequired
            validator={Validators.associateNumber}
            inputFormatters={[digitsOnly]}
            keyboardType="number-pad"
            maxLength={6}
          />
        </Label>
      )}
      {offered.groupOccupation && (
        <Occupation {...form.field('currentOccupation')} discount={offered.groupOccupation} />
      )}
    </DriverPage>
  );
}

const CompletionDate = ({ name, course }: { name: string; course: EligibleDiscount | undefined }) => (
  <Label labelText="Course completion date">
    <VLDatePicker
      name={name}
      initialValue={DateFormatter.toUSDate(course?.qualifyingInformation.trainingCourseCompletionDate)}
      isRequired
      validator={Validators.dateUpToToday}
      lastDate={new Date()}
    />
  </Label>
);

function Occupation({ name, discount }: { name: string; discount: EligibleDiscount }) {
  const { availableOptions, selectedOptionValue } = discount;
  return (
    <SearchableListSelector
      name={name}
      labelText="Describe this driver's current occupation"
      items={availableOptions.map(({ optionDescription = '' }) => optionDescription)}
      initialValue={availableOptions.find(({ optionValue }) => optionValue === selectedOptionValue)?.optionDescription}
      isRequired
    />
  );
}
