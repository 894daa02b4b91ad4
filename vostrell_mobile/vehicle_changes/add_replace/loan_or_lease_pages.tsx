/*
 * Two steps of the flow: the first asks whether there is a loan or lease, the second collects the
 * holders that the answer calls for. The answer passes through the bloc's state, from which the
 * second page reads the kinds to show. Saving the first answer drops holders stored earlier, so
 * the second page has to follow it.
 */
import { Fragment } from 'react';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Introduction } from '../introduction';
import {
  HolderFields,
  type HolderValues,
  type LoanOrLease,
  LoanOrLeaseQuestion,
  enteredHolder,
  holdersFor,
} from '../questions/loan_or_lease';
import { AddReplaceVehicleBloc, SaveLoanOrLease, SaveVehicleAnswers } from './add_replace_vehicle_bloc';
import { StepPage } from './step_page';

export function AddReplaceVehicleLoanOrLease() {
  const form = useVLForm<{ answer: LoanOrLease }>();
  return (
    <StepPage
      step="AddReplaceVehicleAddlInt"
      progress={25}
      form={form}
      save={({ answer }) => new SaveLoanOrLease(answer)}
    >
      <LoanOrLeaseQuestion {...form.field('answer')} />
    </StepPage>
  );
}

const introductions = {
  lien: 'Please enter the lien holder information below.',
  lessor: 'Please enter the lease holder information below.',
};

export function AddReplaceVehicleHolders() {
  // The kinds decide both the fields shown and the holders saved, so the two cannot drift apart.
  const kinds = useBlocState(useBloc(AddReplaceVehicleBloc), ({ loanOrLease }) => holdersFor[loanOrLease]);
  // Replaces the whole list, one holder for each kind; a lease yields a single entry of type
  // 'LESSOR'.
  const save = (values: HolderValues) =>
    new SaveVehicleAnswers({
      // For a new vehicle the service takes the kind in capitals.
      additionalInterests: kinds.map(kind =>
        enteredHolder(values, kind).copyWith({ additionalInterestType: kind.toUpperCase() }),
      ),
    });
  return (
    <StepPage step="AddReplaceVehicleAddlIntForm" progress={25} save={save}>
      {kinds.map(kind => (
        <Fragment key={kind}>
          <Introduction text={introductions[kind]} />
          <HolderFields kind={kind} />
        </Fragment>
      ))}
    </StepPage>
  );
}
