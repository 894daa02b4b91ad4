/*
 * Draws one choice out of several as a single form field. The group registers the field and passes
 * its value and a setter down through a context, so the radios hold no choice of their own. A
 * press goes from the radio to the setter, from there to the field, and the new value comes back
 * down the same way. The grid between them just lays the options out in rows and draws the lines.
 */
import { type ReactNode, createContext, useContext } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import { announce } from '../../platform/screen_reader';
import { Icon, type IconName } from '../icons';
import { useMotion } from '../motion';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';
import { VLFieldError, type VLFormFieldProps, useVLFormField } from './form';

export interface VLRadioOption<T> {
  value: T;
  label?: string;
  /** What a screen reader says instead of the label. */
  semanticLabel?: string;
  icon?: IconName;
  /** Fills the circle when chosen. */
  color: string;
}

interface Group<T> {
  value: T | undefined;
  setGroupValue(value: T): void;
}
/**
 * A context object cannot be generic, so the value is `any` here and `useRadioGroup` puts `T` back
 * unchecked. Outside a group the hook yields undefined in spite of its type.
 */
const GroupContext = createContext<Group<any> | undefined>(undefined);
/** For choices that draw themselves inside a `VLRadioGroup`. */
export const useRadioGroup = <T,>(): Group<T> => useContext(GroupContext)!;

interface VLRadioGroupProps<T> extends VLFormFieldProps<T> {
  options?: readonly VLRadioOption<T>[];
  /** Without it up to three options stand in one row. */
  gridColumns?: number;
  /** Choices of another look, in place of the options. */
  children?: ReactNode;
}

/** One choice among a few. */
export function VLRadioGroup<T>({ options = [], gridColumns, children, ...props }: VLRadioGroupProps<T>) {
  const { value, errorText, errorId, view, accessibility, didChange } = useVLFormField<T>(props);
  const setGroupValue = (chosen: T) => {
    // Pressing the chosen option again reports no change. The comparison is by identity, so object
    // values must keep the same reference between renders.
    if (chosen !== value) didChange(chosen);
  };
  // Three options without `gridColumns` stand in one row without lines; four fall into three
  // columns and two rows. Passing `gridColumns` makes it a grid even for two options.
  const isRow = gridColumns === undefined && options.length < 4;
  return (
    <GroupContext value={{ value, setGroupValue }}>
      <View ref={view} {...accessibility} accessible={false} role="radiogroup" style={styles.group}>
        {children ?? (
          <Grid options={options} columns={isRow ? options.length : (gridColumns ?? 3)} hasDividers={!isRow} />
        )}
        {errorText ? <VLFieldError message={errorText} id={errorId} /> : null}
      </View>
    </GroupContext>
  );
}

interface GridProps<T> {
  options: readonly VLRadioOption<T>[];
  columns: number;
  hasDividers: boolean;
}

function Grid<T>({ options, columns, hasDividers }: GridProps<T>) {
  // Seven options in three columns give three rows, the last with one option. An empty list
  // without `gridColumns` gives 0 / 0, and `Array.from` takes NaN as length 0, so nothing is
  // drawn.
  const rows = Math.ceil(options.length / columns);
  const divided = hasDividers && rows > 1;
  return Array.from({ length: rows }, (_, row) => (
    <View key={row} style={styles.row}>
      {Array.from({ length: columns }, (_, column) => {
        // Counts along the rows: of five options in three columns, row 1 column 1 holds index 4.
        // Index 5 is past the end, but its empty cell still takes up its share of the width, so
        // the columns stay aligned.
        const index = row * columns + column;
        const line = divided && index < options.length;
        return (
          <View
            key={column}
            style={[
              styles.cell,
              line && column < columns - 1 && styles.lineAtEnd,
              line && row < rows - 1 && styles.lineBelow,
            ]}
          >
            {options[index] && <VLRadio {...options[index]} position={index + 1} count={options.length} />}
          </View>
        );
      })}
    </View>
  ));
}

interface VLRadioProps<T> extends VLRadioOption<T> {
  /**
   * Counts from one across the whole group, not within the row, because it is read out as "2 of
   * 5".
   */
  position: number;
  count: number;
}

function VLRadio<T>({ value, label, semanticLabel = label, icon, color, position, count }: VLRadioProps<T>) {
  const { primary, accent } = useTheme();
  const group = useRadioGroup<T>();
  const isChosen = group.value === value;
  // As long as nothing is chosen no option is dimmed; after that all but the chosen one are.
  const isDimmed = group.value !== undefined && !isChosen;
  // Scales the coloured disc inside the circle: at 0 it cannot be seen, at 1 it fills the circle.
  const fill = useMotion(isChosen ? 1 : 0, 150);
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      aria-label={semanticLabel}
      accessibilityHint={Platform.OS === 'web' ? undefined : `${position} of ${count}`}
      onPress={() => {
        group.setGroupValue(value);
        announce('selected');
      }}
      style={styles.radio}
    >
      <View style={[styles.circle, { borderColor: isChosen ? color : isDimmed ? VLColors.neutralCool1 : accent }]}>
        <Animated.View style={[styles.fill, { backgroundColor: color, transform: [{ scale: fill }] }]} />
        {icon && (
          <Icon name={icon} size={36} color={isChosen ? VLColors.white : isDimmed ? VLColors.neutralCool1 : primary} />
        )}
      </View>
      {label !== undefined && <Copy text={label} fontSize={14} style={styles.label} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  group: { paddingTop: 8 },
  row: { flexDirection: 'row' },
  cell: { flex: 1, paddingHorizontal: 15, paddingVertical: 20, borderColor: VLColors.neutralCool2 },
  lineAtEnd: { borderRightWidth: 1 },
  lineBelow: { borderBottomWidth: 1 },
  radio: { alignItems: 'center', gap: 15 },
  circle: {
    width: 60,
    height: 60,
    borderWidth: 1,
    borderRadius: 30,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  fill: { position: 'absolute', inset: 0, borderRadius: 30 },
  label: { textAlign: 'center' },
});
