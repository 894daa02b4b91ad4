/*
 * Offers a strip of days above a dropdown with the times of the selected day. The day is component
 * state and reaches the parent through onDaySelected; the time lives in the enclosing form as
 * appointmentTime. Pressing another day updates the state and empties the time at once, and an
 * effect then tells the parent. The strip tracks its own scroll position and widths to decide
 * which arrows to show.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { DateFormatter } from '../../../base/date_formatter';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { Icon } from '../../../vostrell_ui/icons';
import { DropdownPicker } from '../../../vostrell_ui/pickers/app_picker';
import { pressable } from '../../../vostrell_ui/pressable';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

interface ScheduleAppointmentProps {
  /** The bookable days, as the shop writes them. */
  days: readonly string[];
  /**
   * Keyed by the very texts in days, in the same spelling. A day without an entry simply offers no
   * times.
   */
  timesByDay: Readonly<Record<string, readonly string[]>>;
  /** Also called for the day that is selected at first. */
  onDaySelected(day: string): void;
}

/**
 * The time is held as it is shown, "1:30 p.m.", not as timesByDay has it, "1:30 PM".
 */
export interface AppointmentEntry {
  appointmentTime: string;
}

/** Lets the customer choose a day and a time; the form holds the time. */
export function ScheduleAppointment({ days, timesByDay, onDaySelected }: ScheduleAppointmentProps) {
  const form = useEnclosingForm<AppointmentEntry>();
  // days[0] counts on the first render alone, so the days should be known before this is mounted.
  // With no days it is undefined, and the parent is told nothing.
  const [selected, setSelected] = useState(days[0]);
  // Calls the latest onDaySelected without making it a dependency of the effect. As a dependency,
  // a parent that passes a new function on each render would be told of the same day again and
  // again.
  const tellDay = useEffectEvent(onDaySelected);
  useEffect(() => {
    if (selected !== undefined) tellDay(selected);
  }, [selected]);
  const select = (day: string) => {
    // Without this, a second press on the selected day would clear the time already chosen.
    if (day === selected) return;
    setSelected(day);
    // The chosen time belongs to the former day and may not be offered on the new one.
    form.setFieldValue('appointmentTime', '');
  };
  const times = (timesByDay[selected] ?? []).map(time => time.replaceAll('AM', 'a.m.').replaceAll('PM', 'p.m.'));
  return (
    <Label
      labelText="Online scheduling"
      helperText="To schedule your appointment, please select shop times listed below."
      forField="appointmentTime"
    >
      <DayStrip days={days} selected={selected} onSelect={select} />
      <DropdownPicker
        {...form.field('appointmentTime')}
        isRequired
        title="Available times"
        hintText="Select appointment time"
        options={times.map(value => ({ value }))}
      />
    </Label>
  );
}

interface DayStripProps {
  days: readonly string[];
  selected: string;
  onSelect(day: string): void;
}

function DayStrip({ days, selected, onSelect }: DayStripProps) {
  const strip = useRef<ScrollView>(null);
  // All three measures start at 0, so no arrow shows before the layout is known. With a width of
  // 360 and a content width of 600, offset 0 shows the later arrow, 100 shows both, and 240 just
  // the earlier one. The 1 subtracted below lets the end count as reached when a fraction is left
  // over.
  const [offset, setOffset] = useState(0);
  const [width, setWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  // Counts from the last offset that was reported, as scrollTo takes a position and not a
  // distance.
  const scrollBy = (distance: number) => strip.current?.scrollTo({ x: offset + distance, animated: true });
  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip}
        horizontal
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={event => setOffset(event.nativeEvent.contentOffset.x)}
        onLayout={event => setWidth(event.nativeEvent.layout.width)}
        onContentSizeChange={setContentWidth}
      >
        <View role="radiogroup" aria-label="Day" style={styles.days}>
          {days.map(day => (
            <Day key={day} day={day} isSelected={day === selected} onPress={() => onSelect(day)} />
          ))}
        </View>
      </ScrollView>
      {offset > 0 && <Arrow label="Earlier days" style={styles.earlier} onPress={() => scrollBy(-360)} />}
      {offset + width < contentWidth - 1 && (
        <Arrow label="Later days" style={styles.later} onPress={() => scrollBy(360)} />
      )}
    </View>
  );
}

function Day({ day, isSelected, onPress }: { day: string; isSelected: boolean; onPress(): void }) {
  // An empty object leaves Copy to its default color and weight.
  const look = isSelected ? ({ color: VLColors.white, fontWeight: '700' } as const) : {};
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      {...pressable(onPress)}
      style={[styles.day, isSelected && styles.selected]}
    >
      <Copy text={weekday(day)} {...look} />
      <Copy text={DateFormatter.toMMddDate(day)} {...look} />
    </Pressable>
  );
}

function weekday(day: string): string {
  const date = DateFormatter.parseToDate(day);
  // A day that cannot be parsed has no weekday, but can still be selected.
  if (!date) return '';
  // 0 and 1 pick a word from the list; any other distance, a negative one included, finds nothing
  // there and falls back to the weekday's name.
  return ['Today', 'Tomorrow'][DateFormatter.daysFromToday(date)] ?? DateFormatter.format(date, 'EEEE');
}

/**
 * The same forward icon serves both directions, since the style for earlier days mirrors it with a
 * scaleX of -1.
 */
const Arrow = ({ label, style, onPress }: { label: string; style: ViewStyle; onPress(): void }) => (
  <Pressable role="button" aria-label={label} hitSlop={7} onPress={onPress} style={[styles.arrow, style]}>
    <Icon name="forward" size={40} color={VLColors.neutralCool9} />
  </Pressable>
);

/**
 * The arrows are positioned absolutely, so they lie over the days and take no room from the strip
 * as they come and go.
 */
const styles = StyleSheet.create({
  strip: { paddingTop: 10, marginBottom: 15 },
  days: { flexDirection: 'row', flexGrow: 1, justifyContent: 'space-evenly', paddingBottom: 10 },
  day: {
    minWidth: 100,
    paddingHorizontal: 8,
    minHeight: 50,
    marginHorizontal: 10,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: VLColors.neutralCool,
  },
  selected: { backgroundColor: VLColors.teal },
  arrow: {
    position: 'absolute',
    top: 10,
    width: 30,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: VLColors.white,
    boxShadow: `0 0 8px 6px ${VLColors.white}`, // the days fade out beneath
  },
  earlier: { left: -15, transform: [{ scaleX: -1 }] },
  later: { right: -15 },
});
