import { useEffect, useEffectEvent } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener, useBlocState } from '../../../base/bloc_react';
import { usePageIsOpen } from '../../../base/place_in_stack';
import type { Placemark } from '../../../platform/phone/places';
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import { LoadingSpinner } from '../../../vostrell_ui/dialogs/spinner';
import { useEnclosingForm, useFieldValue } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { LinearProgress } from '../../../vostrell_ui/notices/linear_progress';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useTheme } from '../../../vostrell_ui/theme/theme';
import { matching } from '../validators';
import {
  AcquiredSuggestions,
  AcquiringPlacemark,
  AcquiringSuggestions,
  ClearSuggestions,
  GeolocationBloc,
  LocatedPlacemark,
  PlacemarkAcquisitionError,
  RequestPlacemark,
  RequestSuggestions,
  SetPlacemark,
  SuggestionAcquisitionError,
} from './geolocation_bloc';
import { addressPattern, dontKnow, fullAddress, withAddress } from './placemark';

const wholeAddress = matching(
  addressPattern,
  'Please enter Street, City, State Zip (e.g. 123 Street, Springfield, IL 62701)',
);

interface GeolocationTextFieldProps {
  name: string;
  labelText: string;
  hintText: string;
  helperText?: string;
  initialValue?: string;
  showCurrentLocation?: boolean;
  /** Offered as "Home" when it is known. */
  homeAddress?: string;
  /** One more address to offer, such as that of the incident. */
  customLocation?: { title: string; address: string };
  showDontKnow?: boolean;
}

/** What the text of a field stands for, unless it is one that the field offers itself. */
interface Meaning {
  text: string;
  /** None as long as the text was only typed. */
  place?: Placemark;
  /** The place of the device, whose address the customer may complete. */
  ofDevice?: Placemark;
  /** The text was looked up in vain, so there is nothing to choose from. */
  isUnknown?: boolean;
}

/**
 * A question for an address: typed and chosen from suggestions, the place where the device is, or a ready answer.
 * The text decides: one that the field offers itself needs no look-up, whoever wrote it.
 */
export function GeolocationTextField(props: GeolocationTextFieldProps) {
  const { name, labelText, hintText, helperText, initialValue, homeAddress, customLocation } = props;
  const { primary } = useTheme();
  const form = useEnclosingForm();
  const geolocation = useBloc(GeolocationBloc);
  const state = useBlocState(geolocation);
  const isLocating = state instanceof AcquiringPlacemark;
  const meaningName = `${name}Meaning`; // the form keeps it with the text, as Back may keep the entries
  const known: Meaning | undefined = useFieldValue(meaningName);
  const text: string = useFieldValue(name)?.trimEnd() ?? '';
  const meaning = text && text === known?.text ? known : undefined;
  const isTyped = !!meaning && !meaning.place;
  const mustChoose = isTyped && !meaning.isUnknown;

  const setMeaning = (next?: Meaning) => {
    form.write(meaningName, next);
    if (next?.place) geolocation.add(new SetPlacemark(next.place));
    else geolocation.add(next ? new RequestSuggestions(next.text) : new ClearSuggestions());
  };
  const readyAnswers = ['', dontKnow, homeAddress, customLocation?.address];
  const onChanged = (entry: string | undefined) => {
    const text = entry?.trimEnd() ?? ''; // a phone's keyboard adds a blank after a word
    const isReadyAnswer = readyAnswers.includes(text);
    const ofDevice = isReadyAnswer ? undefined : meaning?.ofDevice; // another place, not more about this one
    const { placemark, suggestions } = geolocation.state;
    const place =
      (ofDevice && withAddress(ofDevice, text)) ??
      [placemark, ...suggestions].find(known => known && fullAddress(known) === text);
    setMeaning(isReadyAnswer && !place ? undefined : { text, place, ofDevice });
  };
  const write = (address: string) => form.setFieldValue(name, address);
  const choose = (place: Placemark, ofDevice?: Placemark) => {
    const text = fullAddress(place);
    form.write(name, text);
    setMeaning({ text, place, ofDevice });
  };
  useBlocListener(geolocation, found => {
    const foundNothing =
      found instanceof SuggestionAcquisitionError ||
      (found instanceof AcquiredSuggestions && found.suggestions.length === 0);
    if (found instanceof LocatedPlacemark) choose(found.placemark!, found.placemark);
    else if (foundNothing && isTyped) form.write(meaningName, { ...meaning, isUnknown: true });
  });
  /** Pages share the holder, so it may hold, or still look for, what belongs to another page. */
  const recall = useEffectEvent(() => {
    const { placemark, constructor } = geolocation.state;
    if (meaning?.place || mustChoose) setMeaning(meaning);
    else if (placemark || constructor === AcquiringPlacemark) geolocation.add(new ClearSuggestions());
  });
  const isOpen = usePageIsOpen();
  useEffect(() => {
    if (isOpen) recall();
  }, [isOpen]);

  useEffect(() => form.fieldDidChange(), [form, mustChoose, isLocating]);
  const validator = (address: string) => {
    if (props.showDontKnow && address.trimEnd() === dontKnow) return undefined;
    if (mustChoose) return 'Please enter a valid address and select from the provided suggestions';
    return wholeAddress(address);
  };

  return (
    <Label labelText={labelText} helperText={helperText}>
      <VLTextInput
        name={name}
        isRequired
        initialValue={initialValue}
        hintText={hintText}
        maxLength={1000}
        clearInput
        style={styles.address}
        validator={validator}
        pending={isLocating ? "We're still finding your location. Please wait, or enter the address" : undefined}
        onChanged={onChanged}
      />
      {isTyped && state instanceof AcquiringSuggestions && (
        <View style={styles.waiting}>
          <LoadingSpinner size="small" color={primary} />
        </View>
      )}
      {isTyped &&
        state.suggestions.map(place => (
          <Pressable
            key={fullAddress(place)}
            role="button"
            style={styles.suggestion}
            onPress={() => {
              choose(place);
              Keyboard.dismiss();
            }}
          >
            <Copy text={fullAddress(place)} />
          </Pressable>
        ))}
      <View style={styles.answers}>
        {props.showCurrentLocation && <CurrentLocation />}
        {homeAddress !== undefined && (
          <ReadyAnswer title="Home" text={homeAddress} onPress={() => write(homeAddress)} />
        )}
        {customLocation && (
          <ReadyAnswer
            title={customLocation.title}
            text={customLocation.address}
            onPress={() => write(customLocation.address)}
          />
        )}
        {props.showDontKnow && <ReadyAnswer title={dontKnow} onPress={() => write(dontKnow)} />}
      </View>
    </Label>
  );
}

function CurrentLocation() {
  const geolocation = useBloc(GeolocationBloc);
  const state = useBlocState(geolocation);
  if (state instanceof AcquiringPlacemark) {
    return (
      <View style={styles.answer}>
        <LinearProgress label="Finding your current location" />
      </View>
    );
  }
  const text =
    state instanceof PlacemarkAcquisitionError
      ? "We couldn't find your location. Tap to try again, or enter the address"
      : 'Tap to find your current location';
  const find = () => geolocation.add(new RequestPlacemark());
  return <ReadyAnswer title="Current Location" text={text} icon="currentLocation" onPress={find} />;
}

interface ReadyAnswerProps {
  title: string;
  text?: string;
  icon?: IconName;
  onPress(): void;
}

const ReadyAnswer = ({ title, text, icon, onPress }: ReadyAnswerProps) => (
  <FadingButton onPressed={onPress} style={styles.answer}>
    {icon && <Icon name={icon} />}
    <View style={styles.words}>
      <Copy text={title} />
      {text !== undefined && <Copy text={text} color={VLColors.neutralCool10} fontSize={14} />}
    </View>
  </FadingButton>
);

const styles = StyleSheet.create({
  address: { fontSize: 16 },
  waiting: { height: 50, padding: 10, alignItems: 'flex-start' },
  suggestion: {
    minHeight: 60,
    padding: 10,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: VLColors.neutralCool,
  },
  answers: { marginTop: 10 },
  answer: {
    minHeight: 70,
    paddingVertical: 10,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    backgroundColor: VLColors.neutralCool1,
    borderWidth: 1,
    borderColor: VLColors.neutralCool7,
    marginTop: -1,
  },
  words: { flex: 1, gap: 5 },
});
