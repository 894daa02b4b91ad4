/*
 * Lets the customer choose a day from a month grid in a dialog, between two limits. `Calendar`
 * holds the chosen day and hands it out only on OK; `Days` holds the month on show, which can be
 * turned without touching the choice. Choosing a day in another month changes the key of `Days`,
 * so it is mounted anew at that month.
 */
import { type Ref, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { DateFormatter } from '../../base/date_formatter';
import { onKeys } from '../../platform/accessibility/keys';
import { IconButton } from '../buttons/icon_button';
import { Icon } from '../icons';
import { chooseFromList } from '../selectors/list_dialog';
import { Copy } from '../text/text';
import { VLColors } from '../theme/colors';
import { useTheme } from '../theme/theme';
import { PickerDialog } from './picker_dialog';

interface CalendarProps {
  /** The day it opens at. */
  value: Date;
  minimumDate: Date;
  maximumDate: Date;
  /**
   * Called without a day when the customer cancels.
   */
  onDone(day?: Date): void;
}

const { daysLater, format } = DateFormatter;

export function Calendar({ value, onDone, ...range }: CalendarProps) {
  const [day, setDay] = useState(value);
  return (
    <PickerDialog
      title="Select date"
      chosen={<Copy text={format(day, 'yMMMMd')} color={VLColors.white} fontSize={24} />}
      onCancel={() => onDone()}
      onOk={() => onDone(day)}
    >
      <Days key={format(day, 'MMMM y')} {...range} day={day} onChoose={setDay} />
    </PickerDialog>
  );
}

interface DaysProps extends Omit<CalendarProps, 'value' | 'onDone'> {
  day: Date;
  onChoose(day: Date): void;
}

/** The days of one month, at first that of the chosen day. */
function Days({ day, minimumDate, maximumDate, onChoose }: DaysProps) {
  // Any day of the month on show, not a choice.
  const [month, setMonth] = useState(day);
  const chosen = useRef<View>(null);
  // Focus follows the choice, as after an arrow key. Turning the month does not run this, so the
  // focus stays on the button.
  useEffect(() => chosen.current?.focus(), [day]);

  /** Where the keyboard enters the month; the chosen day may lie in another. */
  const reached = format(day, 'MMMM y') === format(month, 'MMMM y') ? day : month;
  const allowed = (date: Date) => DateFormatter.nearest(date, minimumDate, maximumDate);
  // Starts from `reached` and is held within the limits, so a turn past the last allowed month
  // ends at the last allowed day.
  const turn = (months: number) => setMonth(allowed(monthsLater(reached, months)));
  const chooseYear = async () => {
    const first = minimumDate.getFullYear();
    // Both end years count: 2020 to 2024 gives 5 entries.
    const years = Array.from({ length: maximumDate.getFullYear() - first + 1 }, (_, index) => ({
      value: first + index,
    }));
    const selected = month.getFullYear();
    const year = await chooseFromList({ title: 'Year', options: years, selected });
    // The distance goes in months: from 2024 to 2021 it is -36. Without a year the month stays.
    if (year) turn(12 * (year - selected));
  };
  // Day 0 of the next month is the last of this one: 29 for February 2024.
  const daysInMonth = new Date(month.getFullYear(), month.getMonth() + 1, 0).getDate();
  // `getDay` counts from Sunday as 0, like the header row. A month that starts on a Wednesday gets
  // 3 blanks, as one spacer of 3/7 of the width.
  const blanks = new Date(month.getFullYear(), month.getMonth(), 1).getDay();
  const monthName = format(month, 'MMMM y');
  return (
    <>
      <View style={styles.bar}>
        <Pressable role="button" aria-label={`${monthName}, choose the year`} onPress={chooseYear} style={styles.month}>
          <Copy text={monthName} fontWeight="600" />
          <Icon name="dropDown" />
        </Pressable>
        <Turn label="Previous month" isBack onPress={() => turn(-1)} />
        <Turn label="Next month" onPress={() => turn(1)} />
      </View>
      <View
        style={styles.days}
        {...onKeys({
          // The keys move the choice itself, not just the focus. A step over the month's edge
          // brings up the neighbouring month through the new key.
          ArrowLeft: () => onChoose(allowed(daysLater(reached, -1))),
          ArrowRight: () => onChoose(allowed(daysLater(reached, 1))),
          ArrowUp: () => onChoose(allowed(daysLater(reached, -7))),
          ArrowDown: () => onChoose(allowed(daysLater(reached, 7))),
          PageUp: () => onChoose(allowed(monthsLater(reached, -1))),
          PageDown: () => onChoose(allowed(monthsLater(reached, 1))),
        })}
      >
        {[...'SMTWTFS'].map((weekday, index) => (
          <View key={index} style={styles.cell} aria-hidden>
            <Copy text={weekday} fontSize={12} color={VLColors.accessibleGray} />
          </View>
        ))}
        {blanks > 0 && <View style={{ width: `${(blanks * 100) / 7}%` }} />}
        {Array.from({ length: daysInMonth }, (_, index) => {
          const date = new Date(month.getFullYear(), month.getMonth(), index + 1);
          // Cells stand at local midnight, so `day` must too, or no cell is marked and focused.
          const isChosen = date.getTime() === day.getTime();
          return (
            <Day
              key={index}
              ref={isChosen ? chosen : undefined}
              date={date}
              isChosen={isChosen}
              isReached={date.getDate() === reached.getDate()}
              isAllowed={allowed(date) === date}
              onPress={() => onChoose(date)}
            />
          );
        })}
      </View>
    </>
  );
}

/** The same day of another month, or its last one. */
function monthsLater(date: Date, months: number): Date {
  // For 31 January 2024 and one month on, this is 29 February; 31 - 29 is capped at 0, so it
  // stays. From 15 January, 15 - 29 goes back 14 days to 15 February.
  const lastDay = new Date(date.getFullYear(), date.getMonth() + months + 1, 0);
  return daysLater(lastDay, Math.min(0, date.getDate() - lastDay.getDate()));
}

const Turn = ({ label, isBack, onPress }: { label: string; isBack?: boolean; onPress(): void }) => (
  <IconButton
    icon="forward"
    semanticLabel={label}
    size={28}
    style={isBack ? styles.turnedBack : undefined}
    onPressed={onPress}
  />
);

interface DayProps {
  ref?: Ref<View>;
  date: Date;
  isChosen: boolean;
  /**
   * True for one cell of the month, the only one that the Tab key stops at.
   */
  isReached: boolean;
  isAllowed: boolean;
  onPress(): void;
}

function Day({ ref, date, isChosen, isReached, isAllowed, onPress }: DayProps) {
  const { primary } = useTheme();
  const isToday = DateFormatter.daysFromToday(date) === 0;
  // The order decides: white on the filled circle comes first, and a day outside the limits is
  // grey even if it is today, though today's ring remains.
  const color = isChosen ? VLColors.white : !isAllowed ? VLColors.neutralCool3 : isToday ? primary : VLColors.black;
  return (
    <View style={styles.cell}>
      <Pressable
        ref={ref}
        role="button"
        aria-label={format(date, 'EEEE, yMMMMd')}
        aria-pressed={isChosen}
        disabled={!isAllowed}
        tabIndex={isReached ? 0 : -1}
        onPress={onPress}
        style={[styles.day, isChosen && { backgroundColor: primary }, isToday && { borderColor: primary }]}
      >
        <Copy text={String(date.getDate())} fontSize={14} color={color} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  month: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingLeft: 12 },
  turnedBack: { transform: [{ rotate: '180deg' }] },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: `${100 / 7}%`, height: 42, alignItems: 'center', justifyContent: 'center' },
  day: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: VLColors.transparent,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
