/*
 * Lets the customer say whether a vehicle is added or replaced, and settles which policy or
 * vehicle that concerns. The answer lives in two places: the radio value in the enclosing form,
 * the placement with the parent through `onPlaced`. Choosing a radio button clears the old
 * placement and then looks for candidates; one candidate is taken at once, several open an action
 * sheet. If nothing comes of it, the radio value is cleared too, so the two stay in step.
 */
import { StyleSheet, View } from 'react-native';
import { joined } from '../../base/joined';
import { IconButton } from '../../vostrell_ui/buttons/icon_button';
import { VLRadioGroup, type VLRadioOption } from '../../vostrell_ui/choices/radio_group';
import { showActionSheet } from '../../vostrell_ui/dialogs/action_sheet';
import { useEnclosingForm, useFieldValue } from '../../vostrell_ui/forms/form';
import { Label } from '../../vostrell_ui/forms/label';
import { VLListDivider } from '../../vostrell_ui/frame/list_divider';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { vehicleText } from '../policy_changes/vehicle_text';
import type { Placement, QuotedPolicy } from './quoted_policy';

type Change = 'ADD_VEHICLE' | 'REPLACE_VEHICLE';

const field = 'addOrReplace';
const options: VLRadioOption<Change>[] = [
  { value: 'ADD_VEHICLE', label: 'Add', icon: 'add', color: VLColors.greenAccent },
  { value: 'REPLACE_VEHICLE', label: 'Replace', icon: 'refresh', color: VLColors.greenAccent },
];
const pickerTitles = { ADD_VEHICLE: 'Choose policy to add vehicle', REPLACE_VEHICLE: 'Which vehicle?' };

/**
 * Adding offers one place per policy, replacing one per vehicle. With two policies of three and no
 * vehicles, adding gives 2 places and replacing gives 3.
 */
const placementsFor = (change: Change, policies: readonly QuotedPolicy[]): Placement[] =>
  policies.flatMap(policy =>
    change === 'ADD_VEHICLE' ? { policy } : policy.vehicles.map(replaced => ({ policy, replaced })),
  );

/**
 * 'AU-7300422' becomes '0422'. A missing number gives an empty text, and one shorter than four
 * characters stays whole.
 */
const lastFour = ({ agreement: { number = '' } }: QuotedPolicy) => number.slice(-4);

const entryText = ({ policy, replaced }: Placement) =>
  replaced
    ? (replaced.displayName ?? vehicleText(replaced))
    : joined(' - ', `Auto Policy (**${lastFour(policy)})`, policy.vehicles[0]?.displayName);

const chosenText = ({ policy, replaced }: Placement) =>
  replaced ? `Replacing ${vehicleText(replaced.without('year'))}` : `Auto Policy (${lastFour(policy)})`;

interface AddOrReplaceProps {
  policies: readonly QuotedPolicy[];
  placement: Placement | undefined;
  onPlaced(placement: Placement | undefined): void;
}

/** Asks whether a vehicle is added or replaced, and where. The question counts as answered only when both are known. */
export function AddOrReplace({ policies, placement, onPlaced }: AddOrReplaceProps) {
  const form = useEnclosingForm();
  const change: Change | undefined = useFieldValue(field);

  // `onNone` runs when there is no candidate or the sheet closes without a choice. Without it,
  // such an outcome leaves everything as it was.
  function pick(change: Change, onNone?: () => void) {
    const placements = placementsFor(change, policies);
    if (placements.length === 0) return onNone?.();
    if (placements.length === 1) return onPlaced(placements[0]);
    let picked: Placement | undefined;
    const entries = placements.map(placement => ({
      text: entryText(placement),
      // Only notes the choice and closes. The result is delivered in `onClose`, the one place that
      // also sees a sheet closed without a choice.
      onPressed(close: () => void) {
        picked = placement;
        close();
      },
    }));
    const onClose = () => (picked ? onPlaced(picked) : onNone?.());
    showActionSheet(entries, { title: pickerTitles[change], dismissible: false, onClose });
  }

  function onChanged(change: Change | undefined) {
    // Comes first, so that a placement of the earlier answer cannot outlive it while the sheet is
    // open or after it is cancelled.
    onPlaced(undefined);
    if (change) pick(change, () => form.setFieldValue(field, undefined));
  }

  // Before any answer a sole policy is already displayed, but it is not reported through
  // `onPlaced` and so does not count as a placement.
  const shown = placement ?? (!change && policies.length === 1 ? { policy: policies[0] } : undefined);
  return (
    <>
      <Label labelText="Are you adding or replacing a vehicle?" margin={20}>
        <VLRadioGroup name={field} isRequired gridColumns={2} options={options} onChanged={onChanged} />
      </Label>
      <VLListDivider indent={0} />
      {shown && (
        <>
          <View style={styles.chosen}>
            <Copy text={chosenText(shown)} color={VLColors.black} fontSize={18} style={styles.text} />
            {change && placementsFor(change, policies).length > 1 && (
              <IconButton icon="edit" semanticLabel="Change Vehicle" onPressed={() => pick(change)} />
            )}
          </View>
          <VLListDivider indent={0} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  chosen: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  text: { flex: 1 },
});
