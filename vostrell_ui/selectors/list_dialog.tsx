/*
 * Shows a list of options in a dialog and resolves to the value of the one pressed. ListDialog
 * keeps the searched text, filters the options by their labels at each render and marks the
 * selected one. When it opens, an effect hands the selected option, or else the first, to readFrom
 * and, if there is no search, focuses it. A press on an option or on Close ends up in onDone,
 * which gives the answer.
 */
import { type ReactNode, type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ask } from '../../base/overlay';
import { listKeys, optionList } from '../../platform/accessibility/list_keys';
import { readFrom } from '../../platform/accessibility/screen_reader';
import { withRole } from '../../platform/accessibility/with_role';
import { IconButton } from '../buttons/icon_button';
import { dialogBox } from '../dialogs/adaptive_modal';
import { DialogScroll } from '../dialogs/dialog_scroll';
import { VLTextInput } from '../forms/text_input';
import { AboveKeyboard } from '../frame/above_keyboard';
import { pressable } from '../pressable';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';

export interface ListOption<T = string> {
  /**
   * Shouldn't be undefined, or choosing it looks the same as closing the list.
   */
  value: T;
  /** The value itself when left out. */
  label?: string;
  /** Stands in the list in place of the label. */
  child?: ReactNode;
}
export const labelOf = <T,>({ value, label = String(value) }: ListOption<T>) => label;

export interface Search {
  /** What was searched for when the list was last open. */
  text: string;
  /** Whether an entry has to start with the text, and not only to contain it. */
  fromStart: boolean;
  onChanged(text: string): void;
}

export interface OptionList<T> {
  /** For screen readers, where the list has no title. */
  semanticLabel?: string;
  title?: string;
  options: readonly ListOption<T>[];
  /**
   * Compared with ===, so an object has to be the very one in options.
   */
  selected?: T;
  search?: Search;
}

/** Lets the customer choose from a list at most half as high as the screen; undefined when it is closed without a choice. */
export const chooseFromList = <T,>(list: OptionList<T>): Promise<T | undefined> =>
  ask<T>(answer => <ListDialog {...list} onDone={answer} />, { dismissible: true, at: 'full' });

function ListDialog<T>({
  title,
  semanticLabel = title,
  options,
  selected,
  search,
  onDone,
}: OptionList<T> & { onDone(value?: T): void }) {
  const [searched, setSearched] = useState(search?.text ?? '');
  // An option with a child is still searched by its label, not by what the child shows.
  const shown = options.filter(option => matches(labelOf(option), searched, search?.fromStart));
  // findIndex gives -1 when the selected option is missing or filtered out; the first one shown
  // then takes its place.
  const start = Math.max(
    0,
    shown.findIndex(({ value }) => value === selected),
  );
  const firstOption = useRef<View>(null);
  // An effect event reads the current props without being a dependency, so the effect below can
  // run on opening and typing doesn't start it again. The ref is empty when no option is shown.
  const begin = useEffectEvent(() => {
    if (!search) firstOption.current?.focus();
    return readFrom(firstOption.current);
  });
  // Passes on what begin returns, so that React can run it as the cleanup when the dialog goes
  // away.
  useEffect(() => begin(), []);
  return (
    <AboveKeyboard pointerEvents="box-none" style={styles.layer}>
      <View
        role="dialog"
        aria-modal
        aria-label={semanticLabel}
        {...listKeys}
        style={[dialogBox, styles.dialog, search && styles.steady]}
      >
        {title !== undefined && (
          <View style={styles.title}>
            <Copy
              text={title}
              fontSize={20}
              fontWeight="600"
              maxFontSizeMultiplier={1.3} // the list needs the room
              role="heading"
              style={styles.titleText}
            />
            <IconButton icon="close" semanticLabel="Close" size={20} onPressed={() => onDone()} />
          </View>
        )}
        {search && (
          <View style={styles.search}>
            <VLTextInput
              hintText="Search"
              semanticLabel="Search"
              initialValue={search.text}
              autocorrect={false}
              clearInput
              buttonIcon={searched ? undefined : 'search'}
              iconSize={20}
              onChanged={(text = '') => {
                setSearched(text);
                // The state above is lost when the dialog closes; this lets the caller keep the
                // text for the next opening.
                search.onChanged(text);
              }}
            />
          </View>
        )}
        <DialogScroll {...optionList} aria-label={semanticLabel} keyboardShouldPersistTaps="handled">
          {shown.map((option, index) => (
            <Option
              key={index}
              ref={index === start ? firstOption : undefined}
              option={option}
              isSelected={option.value === selected}
              onChoose={() => onDone(option.value)}
            />
          ))}
        </DialogScroll>
      </View>
    </AboveKeyboard>
  );
}

function matches(text: string, searched: string, fromStart = false): boolean {
  // For "Dallas" and "la" the place is 3: contained, but not at the start. An empty search is
  // found at 0, so it keeps the whole list either way.
  const place = text.toUpperCase().indexOf(searched.toUpperCase());
  return fromStart ? place === 0 : place >= 0;
}

interface OptionProps {
  ref?: Ref<View>;
  option: ListOption<any>;
  isSelected: boolean;
  onChoose(): void;
}

/**
 * The space bar chooses too, through pressable. A pressed option looks the same as the selected
 * one; aria-selected tells them apart.
 */
const Option = ({ ref, option, isSelected, onChoose }: OptionProps) => (
  <Pressable
    ref={ref}
    {...withRole('option')}
    aria-selected={isSelected}
    {...pressable(onChoose)}
    style={({ pressed }) => [styles.option, (pressed || isSelected) && styles.marked]}
  >
    {option.child ?? <Copy text={labelOf(option)} />}
  </Pressable>
);

/**
 * Without a search a short list makes a lower dialog, and 50% is the limit.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dialog: { maxHeight: '50%' },
  /** Filtering doesn't make the dialog jump. */
  steady: { height: '50%' },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 24,
    paddingRight: 8,
    borderBottomWidth: 1,
    borderColor: VLColors.neutralCool2,
  },
  titleText: { flex: 1, paddingVertical: 12 },
  search: { paddingTop: 12, paddingHorizontal: 24 },
  option: { minHeight: 48, paddingVertical: 12, paddingHorizontal: 24, justifyContent: 'center' },
  marked: { backgroundColor: VLColors.neutralCool1 },
});
