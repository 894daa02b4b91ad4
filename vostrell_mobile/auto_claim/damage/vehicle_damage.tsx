/*
 * Asks which areas of the vehicle are damaged, where the first impact was, and the
 * additional-information question. Both car drawings and the grid of other areas read and toggle
 * one shared form value, marked, so a location looks the same wherever it is shown. Continuing
 * puts the marked locations in a fixed order, waits for them to be sent with the point of impact,
 * and only then follows up the additional answers.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../base/bloc_react';
import { useFieldValue } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { DropdownPicker } from '../../../vostrell_ui/pickers/app_picker';
import { backButton } from '../../common/pages/wizard_page';
import { useSend } from '../../common/use_send';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { SaveVehicleDamage } from '../auto_claim_events';
import type { DamageLocation } from '../models/damage_location';
import { type AdditionalInfo, AdditionalInfoQuestion, followAdditionalInfo } from '../wizard/additional_info';
import { AutoClaimPage, cancelSavedClaim, useAutoClaim, useClaimForm } from '../wizard/auto_claim_page';
import { frontView, rearView } from './car_drawings';
import { DamageSelector } from './damage_selector';
import { OtherAreasGrid } from './other_areas_grid';

const pointsOfImpact = [
  { value: 'ALL_OVER', label: 'All Over' },
  { value: 'DRIVER_SIDE_FRONT', label: 'Driver Side Front' },
  { value: 'DRIVER_SIDE_MIDDLE', label: 'Driver Side Middle' },
  { value: 'DRIVER_SIDE_REAR', label: 'Driver Side Rear' },
  { value: 'FRONT_SIDE_END', label: 'Front Side End' },
  { value: 'HOOD', label: 'Hood' },
  { value: 'PASSENGER_SIDE_FRONT', label: 'Passenger Side Front' },
  { value: 'PASSENGER_SIDE_MIDDLE', label: 'Passenger Side Middle' },
  { value: 'PASSENGER_SIDE_REAR', label: 'Passenger Side Rear' },
  { value: 'REAR_END', label: 'Rear End' },
  { value: 'ROLL_OVER', label: 'Roll Over' },
  { value: 'NOT_APPLICABLE', label: 'Not Applicable' },
];

/**
 * Holds the additional-information answers as well, because one form serves the whole page and
 * save passes the same object on to followAdditionalInfo.
 */
interface Answers extends AdditionalInfo {
  initialImpact: string;
  /** Stands in no field. */
  marked?: readonly DamageLocation[];
}

/**
 * The location is the first element of each panel entry. Front panels come before rear ones, and a
 * location drawn in both views stands here twice; the Set in inOrder drops the repeat.
 */
const panels = [...frontView.panels, ...rearView.panels].map(([location]) => location);

/** The panels in the order of the drawings, then the other areas as they were chosen. */
const inOrder = (marked: readonly DamageLocation[]) => [
  ...new Set([...panels.filter(panel => marked.includes(panel)), ...marked]),
];

export function AutoClaimVehicleDamage() {
  const { damageLocations, initialImpactLocation } = useAutoClaim().autoClaimData;
  // Both answers start from the saved claim. The marked list has no input component, so it is read
  // with useFieldValue and changed with form.write.
  const form = useClaimForm<Answers>('damage', { initialImpact: initialImpactLocation, marked: damageLocations });
  const marked = useFieldValue('marked', form) ?? [];
  // Builds a new array each time and leaves the current one untouched. With TIRE and INTERIOR
  // marked, toggling TIRE leaves INTERIOR; toggling it again gives INTERIOR, TIRE, since a new
  // mark goes to the end.
  const onToggle = (location: DamageLocation) =>
    form.write(
      'marked',
      marked.includes(location) ? marked.filter(other => other !== location) : [...marked, location],
    );
  const send = useSend(useBloc(AutoClaimBloc));

  // Takes the locations from the watched value, not from the answers. If TIRE was marked before a
  // panel, inOrder still puts the panel first and TIRE after it. With nothing marked, an empty
  // list is sent.
  const save = async (answers: Answers) => {
    // The await keeps the order: if the send rejects, the additional information is not followed
    // up.
    await send(new SaveVehicleDamage(inOrder(marked), answers.initialImpact));
    followAdditionalInfo(answers, 'VEHICLE');
  };

  return (
    <AutoClaimPage
      heading="Your vehicle's damage"
      progress={65}
      form={form}
      onCancel={() => cancelSavedClaim('earlierPages')}
      secondaryButton={backButton}
      onContinue={save}
    >
      <Label labelText="Click on areas that were damaged." isOptional>
        <View style={styles.cars}>
          <DamageSelector drawing={frontView} marked={marked} onToggle={onToggle} />
          <DamageSelector drawing={rearView} marked={marked} onToggle={onToggle} />
        </View>
      </Label>
      <Label labelText="Select the first point of impact.">
        <DropdownPicker
          {...form.field('initialImpact')}
          isRequired
          title="First point of impact"
          hintText="Please select"
          options={pointsOfImpact}
        />
      </Label>
      <Label labelText="Select other areas affected by the incident." isOptional>
        <OtherAreasGrid marked={marked} onToggle={onToggle} />
      </Label>
      <AdditionalInfoQuestion form={form} />
    </AutoClaimPage>
  );
}

const styles = StyleSheet.create({ cars: { gap: 15 } });
