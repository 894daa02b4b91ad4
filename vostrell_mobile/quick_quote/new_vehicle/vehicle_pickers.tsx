/*
 * Renders up to three dependent pickers from the state of a shared bloc and sends each selection
 * back to it as an event. The make appears once a year is chosen, the model once a make is. A
 * chosen value whose next list has not arrived shows a loading box instead of a selector. If that
 * list fails, the bloc withdraws the choice and an alert tells the customer.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener, useBlocState } from '../../../base/bloc_react';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { LoadingBoxLayout } from '../../../vostrell_ui/notices/loading_box_layout';
import { SearchableListSelector } from '../../../vostrell_ui/selectors/list_selector';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { VehicleMake } from '../../services/vehicles/vehicle_catalogue';
import { ChooseYear, ChooseMake, ChooseModel, VehicleChoiceBloc } from './vehicle_choice_bloc';

/**
 * Falls back from the description to the code, and from a missing code to an empty text.
 */
const nameOf = ({ make = '', makeDescription = make }: VehicleMake) => makeDescription;

/** Year, make and model, one after the other. The page's `VehicleChoiceBloc` holds what was chosen. */
export function VehiclePickers() {
  const bloc = useBloc(VehicleChoiceBloc);
  const { years, year, makes, make, models, model } = useBlocState(bloc);
  useBlocListener(bloc, ({ hasFailed }) => {
    if (hasFailed) void showAlert({ message: 'Our service is temporarily unavailable. Please try again later.' });
  });
  // The years are copied before `reverse`, which works in place and would otherwise reorder the
  // bloc's state; the newest year comes first. The make picker hands back a name, which is looked
  // up among the same `makes` that supplied the items, so `find` has a match. Of two makes with
  // the same name, the first would be taken.
  return (
    <View>
      <Picker
        what="year"
        items={[...years].reverse()}
        chosen={year}
        onSelected={year => bloc.add(new ChooseYear(year))}
      />
      {year && (
        <Picker
          what="make"
          items={makes?.map(nameOf)}
          chosen={make && nameOf(make)}
          onSelected={name => bloc.add(new ChooseMake(makes!.find(make => nameOf(make) === name)!))}
        />
      )}
      {make && (
        <Picker what="model" items={models} chosen={model} onSelected={model => bloc.add(new ChooseModel(model))} />
      )}
    </View>
  );
}

interface PickerProps {
  what: string;
  /** None while they load. */
  items: readonly string[] | undefined;
  /**
   * Undefined before a choice and again after one was withdrawn.
   */
  chosen: string | undefined;
  onSelected(item: string): void;
}

/**
 * The key turns from 'chosen' to 'open' when a choice is withdrawn, which mounts a fresh selector.
 * Changing one year for another leaves the key, and so the selector, in place.
 */
const Picker = ({ what, items, chosen, onSelected }: PickerProps) =>
  items ? (
    <SearchableListSelector
      key={chosen === undefined ? 'open' : 'chosen'} // a choice that was taken back leaves the field too
      hintText={`Select a ${what}`}
      semanticLabel={`Select a ${what}`}
      items={items}
      initialValue={chosen}
      onSelected={onSelected}
      margin={20}
    />
  ) : (
    <View style={styles.loading}>
      <Copy text={`Loading vehicles ${what} list...`} color={VLColors.accessibleGray} />
      <LoadingBoxLayout height={20} colorName="blue" />
    </View>
  );

const styles = StyleSheet.create({ loading: { gap: 8, marginVertical: 12 } });
