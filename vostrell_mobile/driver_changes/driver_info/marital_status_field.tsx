/*
 * Lets the customer pick a marital status from those the driver's present one can lead to. A
 * choice passes through the list dialog and then mayBecome, which uses isUneven to see whether
 * another driver is affected and asks for consent if so. Without consent the choice yields
 * undefined. For a partner being added, the status is preset and locked.
 */
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { Label } from '../../../vostrell_ui/forms/label';
import { chooseFromList } from '../../../vostrell_ui/selectors/list_dialog';
import { PickField } from '../../../vostrell_ui/selectors/pick_field';
import type { Driver } from '../../services/policy_details/driver';
import { MaritalStatus } from '../code_tables';
import { DriverBloc } from '../driver_bloc';
import { type DriverChange, editedDriver, isCoupled, isSpouse } from '../driver_change';
import { lockedChoice } from './on_file';

/** What a driver of each status can become. */
const reachable: Record<string, string[] | undefined> = {
  Married: ['Married', 'Divorced', 'Widowed', 'Separated'],
  Separated: ['Married', 'Divorced', 'Widowed', 'Separated'],
  Divorced: ['Married', 'Divorced'],
  Widowed: ['Married', 'Widowed'],
  Single: ['Married', 'Single'],
};

/** Whether the status gives the driver a partner on the policy, or takes one away. */
export function isUneven(status: string, driver: Driver | undefined): boolean {
  // Married or Separated counts whenever it differs from the present status, so Married to
  // Separated is uneven too, and so is Married for a new driver. Divorced or Widowed counts only
  // for a coupled driver, and Single does not count.
  if (status === 'Married' || status === 'Separated') return status !== driver?.displayMaritalStatus;
  return status !== 'Single' && isCoupled(driver);
}

async function mayBecome(status: string, driver: Driver | undefined) {
  if (!isUneven(status, driver)) return true;
  // Comes before the general question because this case cannot be continued: the message has no
  // second button and the answer is false.
  if (status === 'Widowed' && isSpouse(driver)) {
    await showAlert({ message: 'We can’t remove the Primary Named Insured please call an agent or representative.' });
    return false;
  }
  return showAlert({
    message:
      'This change creates an uneven number of married/separated people on the policy. You will be prompted to add an additional driver or edit/remove an existing driver in order to submit this driver change.',
    cancelText: 'Cancel',
    confirmText: 'Continue anyway',
  });
}

/** A second driver is the partner of the first, and has the same status. */
function statusOfPartner({ partnerChoice, savedDriver, driver }: DriverChange) {
  if (partnerChoice !== 'ADD_ANOTHER') return undefined;
  // The saved driver's status wins if it is Married or Separated; with Single there, the status of
  // the change's driver is taken.
  const saved = MaritalStatus.getText(savedDriver?.person?.maritalStatus);
  return saved === 'Married' || saved === 'Separated' ? saved : MaritalStatus.getText(driver?.person?.maritalStatus);
}

/** Takes a status that needs a second change only after the customer has agreed to that. */
export function MaritalStatusField({ name }: { name: string }) {
  const { change } = useBlocState(useBloc(DriverBloc));
  const driver = editedDriver(change);
  // A new driver, or one whose status has no entry in reachable, gets the full list.
  const options = (reachable[driver?.displayMaritalStatus ?? ''] ?? MaritalStatus.texts).map(value => ({ value }));
  const choose = async (selected: string | undefined) => {
    const status = await chooseFromList({ options, selected, semanticLabel: 'Marital status' });
    // Closing the list without a choice skips mayBecome.
    return status && (await mayBecome(status, driver)) ? status : undefined;
  };
  return (
    <Label labelText="Marital status">
      <PickField
        name={name}
        isRequired
        options={options}
        choose={choose}
        initialValue={MaritalStatus.getText(driver?.person?.maritalStatus)}
        {...lockedChoice(statusOfPartner(change))}
      />
    </Label>
  );
}
