/*
 * Turns typed text, a tapped suggestion or the position of the device into one look-up of a place,
 * and hands its promise to the parent without awaiting it. Typing goes through edit, which also
 * asks for suggestions; submitting, tapping a suggestion and the place button all end in search,
 * which closes the suggestions first. The suggestions live in a hook that the parent calls and
 * passes in, so that parent and bar can both close them. While the parent reports that it is busy,
 * no new look-up starts.
 */
import { useRef, useState } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { inTypeface } from '../../../../platform/screen/fonts';
import { IconButton } from '../../../../vostrell_ui/buttons/icon_button';
import { Icon } from '../../../../vostrell_ui/icons';
import { Copy } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { type SearchedPlace, placeOfDevice, placeOfText, suggestPlaces } from './searched_place';

const hint = 'Search by shop name, city or zip';

interface SearchBarProps {
  suggestions: ReturnType<typeof useSuggestions>;
  isBusy: boolean;
  /** Gets the look-up of the place while it is under way. */
  onSearch(place: Promise<SearchedPlace | undefined>): void;
}

/** Lies over the map: a text with suggestions, or the place where the device is. */
export function SearchBar({ suggestions, isBusy, onSearch }: SearchBarProps) {
  const [text, setText] = useState('');
  // Chooses the button beside the text: clear while the customer edits, place otherwise. A search
  // sets it back although the text stays, and focusing a text that is not empty sets it again.
  const [isEdited, setIsEdited] = useState(false);

  const edit = (typed: string) => {
    setText(typed);
    setIsEdited(typed !== '');
    void suggestions.suggestFor(typed);
  };
  // Takes a function instead of a promise, so that a call while busy returns before any look-up
  // has begun.
  const search = (lookUp: () => Promise<SearchedPlace | undefined>) => {
    if (isBusy) return;
    Keyboard.dismiss();
    setIsEdited(false);
    suggestions.close();
    onSearch(lookUp());
  };
  // Searches for the argument, not the state: after a tap on a suggestion, text still holds the
  // old value until the next render. Blank text starts no search.
  const searchText = (entered: string) => {
    setText(entered);
    if (entered.trim()) search(() => placeOfText(entered));
  };
  const searchHere = () =>
    search(async () => {
      // A failure to locate the device becomes undefined, so the parent treats it like a place
      // that was not found. The text changes only on success, and through setText rather than
      // edit, so no suggestions are fetched for it.
      const here = await placeOfDevice().catch(() => undefined);
      if (here) setText(here.text);
      return here;
    });

  return (
    <View style={styles.panel}>
      <View style={[styles.bar, isBusy && styles.busy]}>
        <TextInput
          role="searchbox"
          aria-label={hint}
          placeholder={hint}
          placeholderTextColor={VLColors.accessibleGray}
          returnKeyType="search"
          autoCorrect={false}
          readOnly={isBusy}
          value={text}
          onChangeText={edit}
          onFocus={() => setIsEdited(text !== '')}
          onSubmitEditing={() => searchText(text)}
          style={[styles.text, inTypeface({ fontSize: 15, fontWeight: '400' })]}
        />
        {isEdited ? (
          <IconButton icon="clear" semanticLabel="Clear search" onPressed={() => edit('')} />
        ) : (
          <IconButton icon="place" semanticLabel="Search near my current location" onPressed={searchHere} />
        )}
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.suggestions}>
        {suggestions.places.map((suggestion, index) => (
          <Pressable key={index} role="button" onPress={() => searchText(suggestion)} style={styles.suggestion}>
            <Icon name="place" size={20} color={VLColors.accessibleGray} />
            <Copy text={suggestion} fontSize={14} style={styles.description} />
            <Icon name="takeOver" size={20} color={VLColors.accessibleGray} />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/** Only the answer to the latest text counts. */
export function useSuggestions() {
  const [places, setPlaces] = useState<readonly string[]>([]);
  // A ref, because a call that resumes after its await must see the latest text, not the one of
  // its own render.
  const current = useRef('');
  const suggestFor = async (text: string) => {
    current.current = text;
    // Fewer than three characters, not counting spaces at the ends, ask nobody and empty the list.
    const found = text.trim().length < 3 ? [] : await suggestPlaces(text);
    // Undefined leaves the old suggestions in place. If 'corn' is typed while the answer for 'cor'
    // is under way, that answer is dropped.
    if (found && current.current === text) setPlaces(found);
  };
  // Closing counts as a new text that is too short: it empties the list and makes an answer still
  // under way stale.
  return { places, suggestFor, close: () => void suggestFor('') };
}

/**
 * The panel floats over the map and takes at most 90% of its height; longer suggestions scroll
 * inside it, and flexGrow 0 keeps a short list from stretching.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 10,
    left: 20,
    right: 20,
    maxHeight: '90%',
    borderRadius: 8,
    backgroundColor: VLColors.white,
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.3)',
  },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 45 },
  busy: { opacity: 0.3 },
  text: { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingLeft: 12, color: VLColors.black },
  suggestions: { flexGrow: 0 },
  suggestion: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderColor: VLColors.neutralCool1,
  },
  description: { flex: 1 },
});
