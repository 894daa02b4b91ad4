/*
 * Collects where the new vehicle goes and which vehicle it is, then has the bloc price it. The
 * placement and the entry view are local state, while the VIN lookup and the list choices live in
 * blocs of their own. On "Continue" the visible view decides which of the two is read, and either
 * a problem is shown or the entry is sent for rating. The summary page then opens with the same
 * quote bloc, since the policy change must be discarded through it.
 */
import { useState } from 'react';
import { useBloc } from '../../base/bloc_react';
import { navigator } from '../../base/navigator';
import { BackSwipe } from '../../platform/screen/back_swipe';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { cancelWizard } from '../common/elements/cancel_wizard';
import { WizardPage } from '../common/pages/wizard_page';
import { useSend } from '../common/use_send';
import { VinTextChanged, VinBloc, type VinState, vinLength } from '../common/vin/vin_bloc';
import { findsVehicle } from '../common/vin/vin_field';
import { sessionId } from '../globals';
import { AddOrReplace } from './add_or_replace';
import { type EntryView, type VinEntry, NewVehicleDetails } from './new_vehicle/new_vehicle_details';
import { VehicleChoiceBloc, type VehicleChoiceState } from './new_vehicle/vehicle_choice_bloc';
import { QuickQuoteBloc, type QuotedVehicle, RateQuickQuote } from './quick_quote_bloc';
import { type Placement, type QuotedPolicy, policiesOf } from './quoted_policy';
import { reportQuote } from './report_quote';
import { steps } from './steps';

/** What is to be priced. "Continue" has it rated. */
export function QuickQuoteVehicle() {
  const flow = useBloc(QuickQuoteBloc);
  const lookUp = useBloc(VinBloc);
  const choices = useBloc(VehicleChoiceBloc);
  const send = useSend(flow);
  const [placement, setPlacement] = useState<Placement>();
  const [view, setView] = useState<EntryView>('byVin');
  const policies = policiesOf(flow.start);

  // The order matters: placement, a repeated lookup if needed, validation, and only then rating,
  // which opens a policy change.
  async function rate({ vin }: VinEntry) {
    if (!placement) return;
    // After an outage the VIN was never judged, so it is looked up once more. If no vehicle is
    // found, the attempt ends here.
    if (view === 'byVin' && lookUp.state.lookUp === 'outage') {
      lookUp.add(new VinTextChanged(vin));
      if (!(await findsVehicle(lookUp))) return;
    }
    // `lookUp.state` is read again after the wait above, so a repeated lookup counts. Entries in
    // the hidden view are ignored.
    const entry = view === 'byVin' ? foundByVin(lookUp.state, policies) : chosenFromLists(choices.state);
    if ('problem' in entry) return showAlert({ message: entry.problem });

    // The bloc yields a state with only the change id before the one with the quote; the `!` below
    // relies on `send` giving the latter.
    const { quote } = await send(new RateQuickQuote(placement, entry));
    reportQuote('quickQuoteSuccess', { page: '/quickQuoteVehicleSummary', sessionId });
    steps.open('/quickQuoteVehicleSummary', { flow, quote: quote! });
  }

  // Discards only once the customer confirms, and without the quote counter that `back` reports.
  const cancel = () =>
    cancelWizard({ returnRouteName: flow.returnRouteName, onConfirm: () => flow.discard({ reportsCounter: false }) });

  function back() {
    flow.discard();
    return true;
  }

  return (
    <BackSwipe onSwipe={navigator.back}>
      <WizardPage pageTitle="Auto policy quote" color={VLColors.blue} onContinue={rate} onCancel={cancel} onBack={back}>
        <AddOrReplace policies={policies} placement={placement} onPlaced={setPlacement} />
        <NewVehicleDetails view={view} onToggle={setView} />
      </WizardPage>
    </BackSwipe>
  );
}

/**
 * `rate` tells the two apart by the key `problem`, so a vehicle must never carry it.
 */
type Entry = QuotedVehicle | { problem: string };

/**
 * Takes the VIN from the vehicle that was found, not from the typed text. With no vehicle the
 * length is undefined, which fails the same test.
 */
function foundByVin({ vehicle }: VinState, policies: readonly QuotedPolicy[]): Entry {
  if (vehicle?.vin?.length !== vinLength) return { problem: 'Please enter a valid VIN.' };
  const { vin, year, make, model } = vehicle;
  // Searches all policies on offer, not just the one in the placement; a vehicle about to be
  // replaced counts as insured too.
  const isInsured = policies.some(({ vehicles }) => vehicles.some(insured => insured.vin === vin));
  return isInsured ? { problem: "Please enter a VIN that isn't already on this policy." } : { vin, year, make, model };
}

/**
 * Returns no `vin`, by which the bloc tells this entry from one found by VIN when it reports the
 * rating.
 */
const chosenFromLists = ({ year, make, model }: VehicleChoiceState): Entry =>
  year && make && model ? { year, make: make.make, model } : { problem: 'Please select year, make, and model.' };
