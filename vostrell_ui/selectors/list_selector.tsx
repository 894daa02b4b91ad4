import { useRef } from 'react';
import type { TextStyle } from 'react-native';
import type { VLFormFieldProps } from '../forms/field';
import { Label } from '../forms/label';
import { type Search, chooseFromList } from './list_dialog';
import { PickField } from './pick_field';

interface ListSelectorProps extends VLFormFieldProps<string> {
  labelText?: string;
  /** The choices; the chosen text is the value. */
  items: readonly string[];
  onSelected?(item: string): void;
  hintText?: string;
  readOnly?: boolean;
  style?: TextStyle;
  buttonIconColor?: string;
  /** The space below. */
  margin?: number;
}

/** A captioned field that opens a list of texts. */
export const ListSelector = (selector: ListSelectorProps) => <CaptionedList {...selector} />;

interface SearchableListSelectorProps extends ListSelectorProps {
  /** "startswith" finds the items that start with the text, anything else those that contain it. */
  searchMode?: string;
}

/** The same with a search box, which still holds its text when the list is opened again. */
export function SearchableListSelector({ searchMode, ...selector }: SearchableListSelectorProps) {
  const searched = useRef('');
  const beginSearch = () => ({
    text: searched.current,
    fromStart: searchMode === 'startswith',
    onChanged(text: string) {
      searched.current = text;
    },
  });
  return <CaptionedList {...selector} beginSearch={beginSearch} />;
}

function CaptionedList({
  labelText,
  items,
  margin,
  buttonIconColor,
  beginSearch,
  ...field
}: ListSelectorProps & { beginSearch?(): Search }) {
  const options = items.map(value => ({ value }));
  const semanticLabel = labelText ?? field.semanticLabel ?? field.hintText;
  return (
    <Label labelText={labelText} margin={margin} isOptional={false}>
      <PickField
        {...field}
        options={options}
        iconColor={buttonIconColor}
        choose={selected => chooseFromList({ options, selected, semanticLabel, search: beginSearch?.() })}
      />
    </Label>
  );
}
