/*
 * Lets the customer pick the policy for a roadside request. Policies and their evaluation come in
 * together as props, and only those with an entry in `rsaMap` are listed. Picking one without
 * coverage offers the call and clears the choice, while "Continue" starts the request for the
 * chosen one. The form stores an index into the filtered list, so the cards, the coverage check
 * and the start must all use `listed`.
 */
import { VLRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { PolicyCard, VehicleLine } from '../../claims/start/policy_selector_card';
import { CancelRoadsideButton } from '../../common/elements/cancel_roadside';
import { WizardPage } from '../../common/pages/wizard_page';
import type { Agreement } from '../../services/policies/agreement';
import type { RsaMap } from '../../services/policy_details/policy_details_bloc';
import { generalMessage } from '../../settings';
import { showCallAssistanceDialog } from './call_assistance_dialog';
import { useRsaStart } from './use_rsa_start';

/** The policies as they were when the customer asked for help: the app's list may be loaded anew meanwhile. */
export interface PolicyChoice {
  /**
   * May contain policies that `rsaMap` has no entry for; the page leaves them out.
   */
  agreements: readonly Agreement[];
  /**
   * Looked up by an agreement's `number`, not by the `displayNumber` shown on the card.
   */
  rsaMap: RsaMap;
}

/** Which of several auto policies the request is for. One without the coverage leads to the phone. */
export function RsaPolicySelect({ agreements, rsaMap }: PolicyChoice) {
  const start = useRsaStart();
  const form = useVLForm<{ policyIndex: number }>();
  // Filtering shifts the positions: if the second of three policies has no entry, the third is at
  // index 1 here.
  const listed = agreements.filter(({ number = '' }) => rsaMap[number]);
  // An entry alone is not coverage. A policy whose `rsaEnabled` is not set is still listed, with
  // the 'notCovered' icon.
  const isCovered = (index: number) => rsaMap[listed[index].number!]?.rsaEnabled;

  const onChosen = async (index: number | undefined) => {
    // An undefined index means that nothing is chosen, so there is no policy to look up.
    if (index === undefined || isCovered(index)) return;
    await showCallAssistanceDialog();
    // Runs once the dialog is done, whether or not a call was made, so the uncovered policy does
    // not stay selected for "Continue".
    form.reset();
  };
  const goOn = async ({ policyIndex }: { policyIndex: number }) => {
    // A start that does not succeed keeps the customer on this page with a general message; the
    // choice is not reset.
    if (!(await start(listed[policyIndex]))) await showAlert({ message: generalMessage });
  };

  return (
    <WizardPage
      color={VLColors.teal}
      pageTitle="File a claim"
      progress={14}
      leading={<CancelRoadsideButton mayBeSent={false} />}
      form={form}
      onContinue={goOn}
    >
      <Label labelText="Select your policy." margin={0}>
        <VLRadioGroup {...form.field('policyIndex')} isRequired onChanged={onChosen}>
          {listed.map(({ number, displayNumber = '', vehicleList = [] }, index) => (
            <PolicyCard
              key={number}
              index={index}
              title="Auto policy"
              number={displayNumber}
              icon={isCovered(index) ? 'car' : 'notCovered'}
              vehicles={vehicleList.map(({ displayName = '' }, place) => (
                <VehicleLine key={place} text={displayName} />
              ))}
            />
          ))}
        </VLRadioGroup>
      </Label>
    </WizardPage>
  );
}
