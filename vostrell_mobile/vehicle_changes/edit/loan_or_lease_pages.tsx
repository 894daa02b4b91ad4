import { useBloc, useBlocState } from '../../../base/bloc_react';
import { useFieldValue } from '../../../vostrell_ui/forms/form';
import { AlertBox } from '../../../vostrell_ui/notices/alert_box';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { backButton } from '../../common/pages/wizard_page';
import { useSend } from '../../common/use_send';
import { reportChange } from '../../policy_changes/pending_change';
import type { AdditionalInterest } from '../../services/vehicles/vehicle_trailer_covered';
import { settings } from '../../settings';
import { Introduction } from '../introduction';
import {
  HolderFields,
  type HolderKind,
  type HolderValues,
  type LoanOrLease,
  LoanOrLeaseQuestion,
  enteredHolder,
  holdersFor,
} from '../questions/loan_or_lease';
import { EditPage, showEditFailure, updatedVehicleText, useEditForm } from './edit_page';
import { steps } from './steps';
import { RateEdits, UpdateVehicleBloc } from './update_vehicle_bloc';

/** None for a party with another interest in the vehicle, such as one who is insured along with the customer. */
const kindOf = ({ additionalInterestType }: AdditionalInterest) =>
  holdersFor.both.find(kind => kind === additionalInterestType?.toLowerCase());

const firstOf = (kind: HolderKind, interests: readonly AdditionalInterest[]) =>
  interests.find(one => kindOf(one) === kind);

function answerFor(interests: readonly AdditionalInterest[]): LoanOrLease {
  const [lien, lessor] = holdersFor.both.map(kind => firstOf(kind, interests));
  if (lien && lessor) return 'both';
  return lien ? 'lien' : lessor ? 'lessor' : 'none';
}

/** The interests that no page asks for: those of another kind, and a second loan or lease. */
const notAskedFor = (interests: readonly AdditionalInterest[], kinds: readonly HolderKind[]) =>
  interests.filter(one => {
    const kind = kindOf(one);
    return !kind || (kinds.includes(kind) && one !== firstOf(kind, interests));
  });

const useInterestsOnRecord = () =>
  useBlocState(useBloc(UpdateVehicleBloc), ({ vehicle }) => vehicle?.additionalInterests ?? []);

/** Has the edited vehicle rated and shows the price; after a failure the page stays. */
function useRating() {
  const flow = useBloc(UpdateVehicleBloc);
  const send = useSend(flow);
  const onFailure = () =>
    reportChange('UNSUCCESSFUL_POLICY_CHANGE', flow.state.change, updatedVehicleText(flow.state.vehicle));
  return async (holders?: readonly AdditionalInterest[]) => {
    await send(new RateEdits(holders), { showFailure: showEditFailure, onFailure });
    steps.open('/updateVehicleConfirmSubmit', flow);
  };
}

interface LoanOrLeaseAnswer {
  answer: LoanOrLease;
}

export function UpdateVehicleLoanLease() {
  const flow = useBloc(UpdateVehicleBloc);
  const form = useEditForm<LoanOrLeaseAnswer>('/updateVehicleLoanLease');
  const saysNone = useFieldValue('answer', form) === 'none';
  const interests = useInterestsOnRecord();
  const holders = interests.filter(kindOf);
  const rate = useRating();
  const goOn = ({ answer }: LoanOrLeaseAnswer) => {
    if (answer === 'none') return rate();
    steps.open('/updateVehicleEditLoanLease', { flow, kinds: holdersFor[answer] });
  };
  return (
    <EditPage step="/updateVehicleLoanLease" progress={40} secondaryButton={backButton} form={form} onContinue={goOn}>
      <LoanOrLeaseQuestion {...form.field('answer')} initialValue={answerFor(interests)} />
      {saysNone && holders.length > 0 && <StayingHolders holders={holders} />}
    </EditPage>
  );
}

/** "None" takes no holder off the vehicle: the insurer may want proof. */
function StayingHolders({ holders }: { holders: readonly AdditionalInterest[] }) {
  const staying = holders.map(({ companyName }) => `${companyName || 'The holder on file'} stays on the policy.`);
  const message = `${staying.join(' ')} To remove a lien or lease holder, call us at ${settings.phone.customerService}.`;
  return <AlertBox icon="info" color={VLColors.blue} message={message} />;
}

/** The holders entered here replace those that the page began with, and those of a kind that is no longer chosen. */
export function UpdateVehicleHolders({ kinds }: { kinds: readonly HolderKind[] }) {
  const interests = useInterestsOnRecord();
  const rate = useRating();
  // Whoever changes a holder means the answer that asked for it, too.
  const answer = kinds.length > 1 ? 'both' : kinds[0];
  const form = useEditForm<HolderValues & LoanOrLeaseAnswer>('/updateVehicleLoanLease', { answer });
  return (
    <EditPage
      step="/updateVehicleEditLoanLease"
      form={form}
      progress={60}
      secondaryButton={backButton}
      onContinue={(values: HolderValues) =>
        rate([...kinds.map(kind => enteredHolder(values, kind)), ...notAskedFor(interests, kinds)])
      }
    >
      <Introduction text="Please update the loan/lien holder information below." />
      {kinds.map(kind => (
        <HolderFields key={kind} kind={kind} holder={firstOf(kind, interests)} showCurrentLocation />
      ))}
    </EditPage>
  );
}
